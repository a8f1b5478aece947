import { area, darker, dot, lighter, line, linear, PALETTE, shaded, shadedRound } from "../Kit";
import type { Person } from "./Person";

/** Draws a person's robe and belt, and the armour or apron if the person wears one. */
export function drawBody({ robe, trim, belt = PALETTE.darkWood, armour, apron }: Person): string {
	return [
		area(
			"M13 -45Q20 -24 21 -11Q0 -4 -21 -11Q-20 -24 -13 -45Q0 -50 13 -45Z",
			linear(lighter(robe, 0.3), darker(robe, 0.25), { middle: robe }),
		),
		area("M20.5 -14Q0 -7 -20.5 -14L-21 -10Q0 -3 21 -10Z", trim),
		area("M-14 -45Q0 -34 15 -45Q0 -51 -14 -45Z", darker(robe, 0.45), 0.55), // shadow of the head
		line("M9 -45L-4 -30L-12 -44", trim, 4.4),
		line("M-4 -28L-2 -9", darker(robe, 0.4), 1.6, 0.5),
		armour ? drawArmour() : "",
		apron ? drawApron(apron) : "",
		area("M18 -29Q0 -23 -18 -29L-18.5 -23Q0 -17 18.5 -23Z", belt),
		dot(-3, -23.5, 3.8, PALETTE.gold),
	].join("");
}

function drawArmour(): string {
	return area("M13 -45Q0 -37 -13 -45L-16 -29Q0 -23 16 -29Z", shaded("#aeb6cf", 0.45)) + dot(-1, -35, 3.6, PALETTE.gold);
}

function drawApron(colour: string): string {
	return (
		line("M9 -40L12 -45M-12 -40L-12 -45", colour, 3) +
		area("M10 -41H-13L-16 -11Q-2 -6 12 -11Z", shaded(colour, 0.2)) +
		line("M-9 -17q7 3 14 0", darker(colour, 0.2), 1.8)
	);
}

/** Draws an arm with its sleeve. The near arm is in front of the body, the far arm behind it. */
export function drawSleeve({ robe, trim, skin = PALETTE.skin }: Person, arm: "near" | "far"): string {
	if (arm === "near") {
		return (
			area("M-9 -44Q-19 -46 -19 -38L-27 -20Q-18 -14 -9 -19L-8 -37Q-6 -42 -9 -44Z", shaded(robe)) +
			line("M-8.5 -43Q-6.5 -40 -7.5 -36L-8.5 -20", darker(robe, 0.5), 1.6, 0.55) +
			line("M-26 -20.5Q-18 -15.5 -10 -19.5", trim, 3.4) +
			dot(-18, -13.5, 5.6, shadedRound(skin, 0.3))
		);
	}
	return (
		area("M17 -44Q7 -46 7 -38L9 -20Q18 -14 27 -19L18 -37Q20 -42 17 -44Z", shaded(darker(robe, 0.18))) +
		line("M10 -20.5Q18 -15.5 26 -20", trim, 3.4) +
		dot(18, -13.5, 5.6, shadedRound(skin, 0.3))
	);
}

/** Draws a leg with its middle at `x`. The toe points to the left. */
export function drawLeg({ boots = PALETTE.black }: Person, x: number): string {
	return area(`M${x + 6} -18h-12v13q-4 4 -1 6h11q3 0 2 -6Z`, shaded(boots, 0.35));
}

export function drawCape(colour: string): string {
	return (
		area("M12 -44Q34 -24 33 -8Q18 -12 6 -8L-8 -44Z", shaded(colour)) +
		line("M28 -14q-8 -2 -14 0", lighter(colour, 0.4), 2)
	);
}
