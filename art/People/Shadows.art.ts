import { type Art, inFolder } from "../Kit";
import { define } from "../Kit/definitions";
import { heroPerson } from "./heroes";
import { drawFullBody, drawPortrait, FULL_BODY, HEAD_SIZE } from "./portraits";
import { TOWNSFOLK } from "./townsfolk";

const BROWN = "#a98a62";

/** Silhouettes for a staff seat without a worker and for a customer seat that is still locked. */
export default {
	group: "UI",
	pictures: inFolder("Images/UI/Cell", {
		worker_missing: { size: [HEAD_SIZE, HEAD_SIZE], draw: () => shadowOf(drawPortrait(TOWNSFOLK.player)) },
		hero_missing: { ...FULL_BODY, draw: () => shadowOf(drawFullBody({ ...heroPerson(1), weapon: undefined })) },
	}),
} satisfies Art;

/** Draws the silhouette of a figure. */
function shadowOf(figure: string): string {
	const filter = define(
		(id) =>
			`<filter id="${id}"><feFlood flood-color="${BROWN}"/><feComposite in2="SourceAlpha" operator="in"/></filter>`,
	);
	return `<g filter="url(#${filter})" opacity=".55">${figure}</g>`;
}
