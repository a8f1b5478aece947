import {
	area,
	clipped,
	darker,
	dot,
	line,
	linear,
	outlined,
	oval,
	PALETTE,
	place,
	radial,
	random,
	shaded,
	shadow,
	text,
	times,
} from "../../Kit";
import { iconSign, lantern, pillar, smallFlags } from "../Parts";

/** Middle and radii of the sandy field, in design units. 0,0 is the middle of the arena's entrance. */
const FIELD = { y: -162, rx: 166, ry: 114 };
const RIM = { y: -180, rx: 200, ry: 150 };
const WALL = 34;

/** Draws the arena. 0,0 is the middle of the entrance. */
export function arena(): string {
	return (
		shadow({ y: -20, rx: 214, ry: 40 }) +
		outlined(outerWall() + seatRows() + guests() + field() + gateway() + flags() + nameBoardOnPosts(), 2.2)
	);
}

function outerWall(): string {
	const { rx, ry, y } = RIM;
	const stone = linear("#ffe3ad", "#d99a62", { x: 1, y: 0, middle: "#f7cf92" });
	const wall = area(`M${-rx} ${y}V${y + WALL}A${rx} ${ry} 0 0 0 ${rx} ${y + WALL}V${y}Z`, stone);
	return wall + times(10, arch) + flagsOnWall();
}

/** Draws a small arch in the outer wall. Arches near the ends of the wall are narrower. */
function arch(index: number): string {
	const angle = Math.PI * (0.1 + 0.8 * (index / 9));
	const x = -RIM.rx * Math.cos(angle);
	const y = RIM.y + WALL + RIM.ry * Math.sin(angle) - 3;
	const width = 9 * (0.4 + 0.6 * Math.sin(angle));
	const opening = `M${x - width} ${y}v-12q0 -10 ${width} -10t${width} 10v12Z`;
	return area(opening, linear("#5a2b4a", "#a85a48")) + line(opening, "#fff0c4", 2.2);
}

function flagsOnWall(): string {
	return times(11, (flag) => {
		const angle = Math.PI * (0.07 + 0.86 * (flag / 10));
		const [x, y] = [-RIM.rx * Math.cos(angle), RIM.y + RIM.ry * Math.sin(angle) + 2];
		return area(`M${x - 10} ${y}q10 14 20 0Z`, flag % 2 ? PALETTE.gold : PALETTE.red);
	});
}

function seatRows(): string {
	const step = (shrink: number, paint: string) =>
		oval(0, RIM.y + shrink * 0.4, [RIM.rx - shrink, RIM.ry - shrink * 0.94], paint);
	return step(0, linear("#fff0c8", "#eec48a")) + step(8, "#c98554") + step(17, "#e0a56a") + step(25, "#b06f45");
}

/** Draws two rows of guests. There are no guests at the front, because the entrance is there. */
function guests(): string {
	const chance = random(5);
	const coats = [PALETTE.red, PALETTE.blue, PALETTE.gold, PALETTE.green, PALETTE.purple, PALETTE.pink];
	const hair = ["#5b3426", "#3a2f4a", "#a8652c", "#d9d4e2"];
	const pick = (list: string[]) => list[Math.floor(chance() * list.length)];
	const row = (shrink: number, count: number) =>
		times(count, (guest) => {
			const angle = Math.PI * (0.86 + (1.28 * (guest + chance() * 0.3)) / count);
			const x = (RIM.rx - shrink) * Math.cos(angle);
			const y = RIM.y + shrink * 0.4 + (RIM.ry - shrink * 0.94) * Math.sin(angle);
			return (
				dot(x, y - 1, 5, pick(coats)) + dot(x, y - 8, 4.6, PALETTE.skin) + oval(x, y - 10.5, [4.6, 2.8], pick(hair))
			);
		});
	return row(13, 44) + row(24, 38);
}

function field(): string {
	const { y, rx, ry } = FIELD;
	const sand = radial("#fff2c2", "#eebf76", { x: 0.5, y: 0.42, radius: 0.62 });
	const floor = `<ellipse cy="${y}" rx="${rx}" ry="${ry}" fill="${sand}"/>`;
	const ring = `<ellipse cy="${y}" rx="${rx * 0.62}" ry="${ry * 0.62}" fill="none" stroke="#e0ab62" stroke-width="5" stroke-dasharray="26 9" opacity=".7"/>`;
	return oval(0, y - 3, [rx + 7, ry + 7], "#7c4630") + floor + clipped(shade() + ring + pebbles(), floor);
}

/** Draws the shadow of the seats on the sand. */
const shade = () =>
	`<ellipse cx="-6" cy="${FIELD.y - 6}" rx="${FIELD.rx + 6}" ry="${FIELD.ry + 8}" fill="none" stroke="#b9773f" stroke-width="22" opacity=".28"/>`;

function pebbles(): string {
	const chance = random(21);
	return times(46, () => {
		const [turn, distance] = [chance() * Math.PI * 2, Math.sqrt(chance()) * 0.94];
		const spot: [number, number] = [2 + chance() * 5, 1.5 + chance() * 2.5];
		const paint = chance() < 0.5 ? "#fff8dc" : "#dda45e";
		return oval(FIELD.rx * distance * Math.cos(turn), FIELD.y + FIELD.ry * distance * Math.sin(turn), spot, paint);
	});
}

/** Draws the entrance: two posts, and between them sand that reaches the street. */
function gateway(): string {
	const ramp = area("M-33 -56Q0 -48 33 -56L42 14Q0 22 -42 14Z", linear("#f3cb84", "#f6dfac"));
	const post = (x: number) =>
		pillar({ x, y: 12, height: 66, width: 13 }) +
		`<rect x="${x - 10}" y="4" width="20" height="12" rx="3" fill="${shaded(PALETTE.stone)}"/>` +
		`<rect x="${x - 10}" y="-58" width="20" height="8" rx="3" fill="${shaded(PALETTE.gold)}"/>`;
	return ramp + post(-46) + post(46) + lantern({ x: -46, y: -46 }) + lantern({ x: 46, y: -46 });
}

function flags(): string {
	const flag = (paint: string) =>
		line("M0 0V-54", PALETTE.darkWood, 5) + area("M2 -54h36l-9 11 9 11H2Z", shaded(paint));
	const right = (x: number, y: number, paint: string) => place(flag(paint), { x, y });
	const left = (x: number, y: number, paint: string) => place(flag(paint), { x, y, mirrored: true });
	return left(-188, -222, PALETTE.red) + right(188, -222, PALETTE.red);
}

/** Draws the board with the arena's name on two posts, with small flags on both sides. */
function nameBoardOnPosts(): string {
	const posts = line("M-50 -304V-366M50 -304V-366", PALETTE.darkWood, 9);
	const strings =
		smallFlags({ from: [-160, -276], to: [-66, -368], count: 7 }) +
		smallFlags({ from: [66, -368], to: [160, -276], count: 7 });
	return strings + posts + place(nameBoard(), { y: -373 });
}

/** Draws the board with the arena's name around 0,0. */
function nameBoard(): string {
	const board = `<rect x="-62" y="-19" width="124" height="38" rx="9" fill="${shaded(PALETTE.wood)}"/>`;
	const frame = `<rect x="-57" y="-14" width="114" height="28" rx="6" fill="none" stroke="${darker(PALETTE.wood, 0.3)}" stroke-width="2" opacity=".5"/>`;
	const name = text("斗兽场", { x: 12, y: 8, size: 24, strokeWidth: 4 });
	return board + frame + name + iconSign("crossed-swords", { x: -56, radius: 21 });
}

/**
 * Draws the board with the arena's name as a separate picture. The map shows this picture in front of the people who
 * walk behind the arena. Otherwise they would cover the name.
 */
export function arenaName(): string {
	return outlined(nameBoard(), 2.2);
}
