import { area, dot, INK, line, linear, PALETTE, place, radial, shaded, shadedRound } from "../Kit";
import type { Attack } from "./attacks";

interface Tool {
	drawing: () => string;
	/** Movement with which the tool is used in a fight. Default: "swing". */
	attack?: Attack;
	/** Angle of the tool while the arm hangs down, in degrees, clockwise. Default: -24. */
	lean?: number;
	/** True if the tool is drawn behind the body. */
	behind?: boolean;
}

const steel = () => linear("#ffffff", "#9fb2d6", { x: 1, y: 0 });

/** Weapons and other things that people carry. 0,0 is the hand. */
const WEAPONS = {
	sword: {
		drawing: () =>
			area("M4 -6L3.5 -48L0 -57L-3.5 -48L-4 -6Z", steel()) +
			line("M0 -50V-10", "#8ba0c8", 1) +
			line("M-7 -6h14", PALETTE.gold, 5) +
			line("M0 -2v8", PALETTE.darkWood, 5) +
			line("M0 9q5 5 2 12", PALETTE.red, 3),
	},
	sabre: {
		drawing: () =>
			area("M4 -6Q7 -34 1 -54Q-15 -46 -10 -24L-5 -6Z", steel()) +
			line("M-7 -6h14", PALETTE.gold, 5) +
			line("M0 -2v8", PALETTE.red, 5) +
			line("M0 9q5 5 2 11", PALETTE.gold, 3),
	},
	spear: {
		attack: "thrust",
		drawing: () =>
			line("M0 -58V18", PALETTE.darkWood, 4.6) +
			area("M0 -84L-8 -65L0 -55L8 -65Z", steel()) +
			area("M7 -57q-7 6 -14 0l2 14l5 -4l5 4Z", PALETTE.red),
	},
	staff: {
		attack: "cast",
		drawing: () =>
			line("M0 -50V19", PALETTE.wood, 5) +
			line("M10 -52Q15 -70 0 -71Q-13 -70 -10 -55", PALETTE.gold, 3.6) +
			dot(0, -58, 8.5, radial("#d6fffb", "#38a6e6")),
	},
	/** Monk's staff with rings. */
	ringStaff: {
		attack: "thrust",
		drawing: () =>
			line("M0 -54V19", PALETTE.darkWood, 5) +
			line("M0 -54Q-17 -62 0 -80Q17 -62 0 -54", PALETTE.gold, 4) +
			line("M-8 -58q-6 3 -3 8M8 -58q6 3 3 8", PALETTE.gold, 2.4),
	},
	fan: {
		attack: "cast",
		lean: -30,
		drawing: () =>
			area("M0 3L25 -25Q0 -46 -25 -25Z", shaded("#f7fbff", 0.2)) +
			line("M0 3L13 -33M0 3V-36M0 3L-13 -33", "#9db7d8", 1.5) +
			line("M21 -23Q0 -40 -21 -23", PALETTE.blue, 4),
	},
	hammer: {
		lean: -58,
		drawing: () =>
			line("M0 -34V9", PALETTE.darkWood, 5) +
			area(
				"M-17 -52Q-18 -56 -13 -56H13Q18 -56 17 -52V-36Q18 -32 13 -32H-13Q-18 -32 -17 -36Z",
				shaded("#99a0bc", 0.45),
			) +
			area("M-4 -56.5h8v25h-8Z", PALETTE.gold),
	},
	bow: {
		attack: "shoot",
		lean: -18,
		drawing: () =>
			line("M-1 -46Q-22 -12 -1 15", PALETTE.darkWood, 5) +
			line("M-1 -46V15", "#fff", 1.5) +
			line("M10 -11h-36", PALETTE.wood, 2.6) +
			area("M-25 -16l-11 5l11 5Z", "#b9c6de") +
			line("M10 -11l5 -4M10 -11l5 4", PALETTE.red, 2.6),
	},
	gourd: {
		attack: "cast",
		lean: -44,
		drawing: () =>
			dot(0, -10, 12, shadedRound(PALETTE.orange)) +
			dot(0, -26, 8, shadedRound(PALETTE.orange)) +
			line("M-7 -19q7 4 14 0", PALETTE.red, 3.6) +
			line("M0 -34v-4", PALETTE.darkWood, 5),
	},
	umbrella: {
		lean: 9,
		behind: true,
		drawing: () =>
			line("M0 -96V10", PALETTE.darkWood, 3.6) +
			area(
				"M45 -78Q34 -113 0 -115Q-34 -113 -45 -78Q-33 -85 -22 -78Q-11 -85 0 -78Q11 -85 22 -78Q33 -85 45 -78Z",
				shaded("#ff8aa8", 0.35),
			) +
			line("M0 -114Q20 -104 22 -79M0 -114Q-20 -104 -22 -79M0 -114V-79", "#fff", 1.8, 0.55) +
			line("M0 -115v-4", PALETTE.gold, 4),
	},
	flute: {
		attack: "cast",
		lean: -62,
		drawing: () =>
			area("M-2.7 -34h5.4v54h-5.4Z", linear("#b5ec9f", "#56a862", { x: 1, y: 0 })) +
			line("M0 -25v.1M0 -17v.1M0 -9v.1", INK, 2.4) +
			line("M0 20q-8 4 -6 14", PALETTE.red, 3),
	},
	/** Goods tied up in a cloth, on a stick over the shoulder. */
	bundle: {
		lean: 48,
		behind: true,
		drawing: () => line("M0 8V-76", PALETTE.darkWood, 4.6) + place(cloth(), { y: -34, turn: -30 }),
	},
	/** Large piece of gold. */
	ingot: {
		lean: 0,
		drawing: () =>
			area("M-24 -16Q-12 -10 0 -10Q12 -10 24 -16Q22 4 12 6H-12Q-22 4 -24 -16Z", shaded(PALETTE.gold, 0.5)) +
			area("M-13 -11Q-12 -24 0 -24Q12 -24 13 -11Q0 -7 -13 -11Z", shaded("#ffe27a", 0.4)) +
			line("M-17 -9Q-15 -2 -10 1", "#fff", 2.8, 0.8),
	},
	/** Lantern on a short stick. */
	lantern: {
		lean: 0,
		drawing: () =>
			line("M6 8L-26 -34", PALETTE.darkWood, 4) +
			place(
				area("M-9 3Q-14 12 -9 21H9Q14 12 9 3Z", radial("#ffe58a", "#f0533c", { y: 0.5, x: 0.5 })) +
					line("M-7 2h14M-7 22h14", PALETTE.gold, 3.4) +
					line("M0 24v7", PALETTE.red, 2.6),
				{ x: -26, y: -33 },
			),
	},
} satisfies Record<string, Tool>;

export type Weapon = keyof typeof WEAPONS;

/**
 * Draws a tool. The hand that holds the tool is at 0,0. `turn` is a rotation in degrees that is added to the tool's
 * usual angle.
 */
export function drawWeapon(weapon: Weapon, turn: number): string {
	const { drawing, lean = -24 }: Tool = WEAPONS[weapon];
	return place(drawing(), { turn: lean + turn });
}

export const attackOf = (weapon: Weapon): Attack => (WEAPONS[weapon] as Tool).attack ?? "swing";

export const isHeldBehind = (weapon: Weapon) => (WEAPONS[weapon] as Tool).behind === true;

/** Draws goods that are tied up in a cloth. 0,0 is below the cloth. */
function cloth(): string {
	return (
		area("M-6 -62Q-16 -76 -5 -74Q0 -82 6 -74Q16 -76 7 -62Z", shaded("#d9534a")) +
		area("M0 -66Q30 -62 26 -38Q20 -20 0 -22Q-22 -20 -26 -40Q-28 -62 0 -66Z", shaded("#d9534a", 0.4)) +
		dot(-10, -48, 3.4, PALETTE.gold) +
		dot(8, -38, 3.4, PALETTE.gold) +
		dot(11, -54, 3.4, PALETTE.gold)
	);
}
