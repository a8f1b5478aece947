/*
 * Scatters plants by trial: each of 5200 attempts draws a position, lets `plantFor` choose a plant
 * from the region, and keeps it only if `hasRoom` agrees. Accepted plants join the obstacles for
 * later attempts, so earlier ones have priority.
 */
import { random } from "../Kit/random";
import { CHOSEN_PROPS, type Prop } from "./ChosenProps";
import { hidesStreet, isBuilt, isField, isFree, isStreet } from "./FreeGround";
import { MAP } from "./MapFrame";
import { distance, type Point } from "./Polyline";
import type { PropName } from "./PropSizes";
import { isWater } from "./Water";

/**
 * Returns plants and rocks at random positions. Trees stand only where they would not hide a street, a building or a
 * field.
 */
export function randomPlants(): Prop[] {
	const chance = random(77);
	const props: Prop[] = [];
	for (let i = 0; i < 5200; i++) {
		const foot: Point = [Math.round(chance() * MAP.width), Math.round(chance() * 1580 - MAP.below)];
		const name = plantFor(foot, chance());
		if (!hasRoom(foot, name, [...CHOSEN_PROPS, ...props])) continue;
		// This number is drawn only for accepted plants. A changed rule in `hasRoom` therefore
		// shifts the numbers of all later attempts, not just one plant.
		props.push({ name, foot, mirrored: chance() < 0.5 });
	}
	return props;
}

const BUSHES: PropName[] = ["berryBush", "roseBush", "flowerBush", "rock"];

/**
 * Names from `CHOSEN_PROPS` that are not listed here, such as a bench, get the spacing and ground
 * rules of trees.
 */
const isLow = (name: PropName) => BUSHES.includes(name) || name === "reeds";

function hasRoom(foot: Point, name: PropName, others: Prop[]): boolean {
	if (others.some((other) => distance(foot, other.foot) < spaceBetween(name, other.name))) return false;
	if (name === "reeds") return isShore(foot) && !isStreet(foot, 60);
	if (isLow(name)) return isFree(foot, 14);
	return isFree(foot, 20) && !hidesSomething(foot);
}

/**
 * A narrow band along the bank: where the river is 76 wide, about 32 to 46 units from its middle.
 */
const isShore = (spot: Point) => isWater(spot, 8) && !isWater(spot, -6);

/** Returns whether a tree at this position would hide a street, a building or a field. */
function hidesSomething([x, y]: Point): boolean {
	// Three points stand for the crown: its left, right and top.
	const crown: Point[] = [
		[x - 30, y + 50],
		[x + 30, y + 50],
		[x, y + 88],
	];
	return hidesStreet([x, y], [64, 84]) || crown.some((spot) => isBuilt(spot, -4) || isField(spot, -4));
}

function spaceBetween(name: PropName, other: PropName): number {
	if (isLow(name) && isLow(other)) return 92;
	return isLow(name) || isLow(other) ? 50 : 76;
}

function plantFor([x, y]: Point, chance: number): PropName {
	if (chance < 0.06) return "reeds";
	// The number that selected bushes also selects which one: 0.1234 gives 123, and 123 % 4 = 3 is
	// "rock".
	if (chance < 0.2) return BUSHES[Math.floor(chance * 1000) % BUSHES.length] as PropName;

	const pick = (...names: PropName[]) => names[Math.floor(chance * 997) % names.length] as PropName;
	// Repeated names raise the odds, so two in three are pines. This check precedes the one for x,
	// so the north-east corner gets no bamboo.
	if (y > 940 || y < -470) return pick("pine", "pine", "leafTree");
	if (x > 1100 && y > 420) return pick("bamboo", "mapleTree", "leafTree");
	if (x < 420) return pick("blossomTree", "leafTree", "limeTree", "pine");
	return pick("blossomTree", "appleTree", "leafTree", "limeTree", "mapleTree");
}
