import { batWing, crabClaw, crystals, feather, peacockFeather } from "./Objects/trophies";
import { drawn, fromSet, shaped, type Thing } from "./Thing";

/** Spoils of the 16 kinds of monsters, in the order of their item ids. The first id is 1001. */
export const SPOILS: readonly Thing[] = [
	shaped("dragon-scales", "#39b5a0"),
	fromSet("droplet"),
	drawn(() => crabClaw("#f0764a")),
	shaped("pearl", "#d9a8e8"),
	shaped("turtle-shell", "#7fb04e"),
	fromSet("spiral-shell"),
	drawn(() => crystals("#a07ae0")),
	shaped("fangs", "#f2e2c0"),
	fromSet("fire"),
	shaped("fire-gem", "#f0603c"),
	drawn(() => batWing("#9a5fc0")),
	shaped("horns", "#f0b23a"),
	drawn(() => feather("#e8483c")),
	shaped("egg", "#ee5f6c"),
	drawn(peacockFeather),
	shaped("claw", "#f08a3c"),
];
