import { define } from "../Kit/definitions";

/**
 * Returns a golden light around a drawing, and a weak golden shine over it. The result doesn't contain the drawing
 * itself. Soft shadows in the drawing get no light.
 */
export function goldenLight(markup: string): string {
	const filter = define(
		(id) => `<filter id="${id}" x="-20%" y="-20%" width="140%" height="140%" color-interpolation-filters="sRGB">
			<feComponentTransfer in="SourceAlpha" result="body"><feFuncA type="linear" slope="4" intercept="-2"/></feComponentTransfer>
			<feGaussianBlur in="body" stdDeviation="5"/>
			<feComponentTransfer result="halo"><feFuncA type="linear" slope="2.4"/></feComponentTransfer>
			<feFlood flood-color="#ffe45c"/><feComposite in2="halo" operator="in"/>
			<feComposite in2="body" operator="out" result="rim"/>
			<feFlood flood-color="#fff6c0" flood-opacity=".3"/><feComposite in2="body" operator="in" result="sheen"/>
			<feMerge><feMergeNode in="rim"/><feMergeNode in="sheen"/></feMerge>
		</filter>`,
	);
	return `<g filter="url(#${filter})">${markup}</g>`;
}
