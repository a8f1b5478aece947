import { area, clipped, dot, each, halo, icon, line, linear, oval, type Picture, place, random, times } from "../Kit";
import { landscape } from "../Story/Panel";
import { cloud, skyLantern } from "../Town/Scenery/clouds";
import { box, inset } from "../UI/box";

export interface Scene {
	width: number;
	height: number;
	/** Height of the scene's point 0,0 above the lower edge of the picture. */
	floor?: number;
	/** Draws the scene. 0,0 is the middle of the floor. */
	scene: () => string;
}

/** Returns the picture of a scene with a frame around it. */
export function scenePicture({ width, height, floor = 46, scene }: Scene): Picture {
	const edge = { x: 3, y: 3, width: width - 6, height: height - 6, radius: 20 };
	const draw = () =>
		clipped(place(scene(), { x: width / 2, y: height - floor }), box(edge, "#fff", { lineWidth: 0 })) +
		box(inset(edge, 4), "none", { line: "#ffe2a8", lineWidth: 3, opacity: 0.75 }) +
		box(edge, "none", { lineWidth: 4.5 });
	return { size: [width, height], draw };
}

const EVENING: [string, string] = ["#4a3a94", "#f0a07c"];
const EVENING_GRASS: [string, string] = ["#7fa06c", "#55806a"];

/** Draws the sky and the grass in the evening. 0,0 is the middle of the floor. */
export function evening(): string {
	return landscape(EVENING, EVENING_GRASS);
}

export function morning(): string {
	const clouds = each(
		[
			[-230, -190, 0.6],
			[210, -210, 0.75],
			[20, -236, 0.45],
		],
		([x, y, scale]) => place(cloud(), { x, y, scale }),
	);
	return landscape(["#86d3f7", "#effbe8"], ["#b4e070", "#86c957"]) + clouds;
}

export function moon(x: number, y: number, radius: number): string {
	const light = oval(x, y, [radius * 2.6, radius * 2.6], halo("#fff0c4", 0.7));
	return (
		light + dot(x, y, radius, linear("#fffdf0", "#ffe2a0")) + dot(x - radius * 0.3, y + 6, radius * 0.16, "#f6d48c")
	);
}

export function skyLanterns(places: [x: number, y: number, scale: number][]): string {
	return each(places, ([x, y, scale]) => place(skyLantern(), { x, y, scale }));
}

/** Draws the road in the foreground of a scene. */
export function road(width: number, depth: number): string {
	const chance = random(width);
	const stones = times(14, () => {
		const [x, y] = [(chance() * 2 - 1) * width * 0.42, -6 + chance() * (depth - 8)];
		return oval(Math.round(x), Math.round(y), [13, 4.5], "#c98f5e");
	});
	return `${oval(0, depth * 0.5, [width / 2, depth * 0.72], linear("#f6d9a4", "#dba56c"))}<g opacity=".45">${stones}</g>`;
}

/** Draws a heap of coins. The heap lies on 0,0. */
export function coinHeap(count: number, { width, height }: { width: number; height: number }): string {
	const chance = random(count);
	const spots = Array.from({ length: count }, (_, index) => {
		const across = (((index * 0.618) % 1) * 2 - 1) * 0.96;
		return { x: (across * width) / 2, y: -chance() * height * (1 - across ** 2), turn: chance() * 60 - 30 };
	}).sort((one, other) => one.y - other.y);
	const mound = `M${-width / 2} 6Q${-width / 4} ${-height * 1.1} 0 ${-height}Q${width / 4} ${-height * 1.1} ${width / 2} 6Z`;
	const coin = icon("coin", { size: 34, outline: 1.5 });
	return area(mound, "#f2b236") + each(spots, ({ x, y, turn }) => place(coin, { x, y: y - 8, turn }));
}

/** Draws a rope across a scene. Both ends are at `y`. The middle hangs `sag` units lower. */
export function rope(width: number, y: number, sag: number): string {
	return line(`M${-width / 2} ${y}Q0 ${y + sag * 2} ${width / 2} ${y}`, "#6d3d28", 5);
}
