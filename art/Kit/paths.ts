/** Fills the area inside an SVG path. */
export function area(path: string, paint: string, opacity = 1): string {
	return `<path d="${path}" fill="${paint}"${opacity < 1 ? ` opacity="${opacity}"` : ""}/>`;
}

/** Draws a line with round ends along an SVG path. */
export function line(path: string, paint: string, width: number, opacity = 1): string {
	const style = `stroke="${paint}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"`;
	return `<path d="${path}" fill="none" ${style}${opacity < 1 ? ` opacity="${opacity}"` : ""}/>`;
}

export function dot(x: number, y: number, radius: number, paint: string): string {
	return `<circle cx="${x}" cy="${y}" r="${radius}" fill="${paint}"/>`;
}

export function oval(x: number, y: number, [rx, ry]: [number, number], paint: string): string {
	return `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${paint}"/>`;
}
