/*
 * Pairs each cave with a plan of colours and decorations, and turns the plans into pictures that
 * `caveScene` draws on request.
 */
import type { Art } from "../../Kit";
import { CAVES } from "../Sights/caves";
import { birdNests, feathers, fireBowls, lavaFalls, mushrooms, pearls, waterfall, wetStones } from "./decorations";
import { caveScene, SCENE_SIZE, type ScenePlan } from "./scene";

/**
 * The keys become file names, such as "Images/Map/Scene/dragon_cave". `far` and `near` are passed
 * uncalled, because `caveScene` must run them between its own layers. A plan without `rock` gets
 * the default stone colour.
 */
const SCENES: Record<string, ScenePlan> = {
	dragon_cave: { colour: CAVES.dragon.colour, far: waterfall, near: pearls },
	turtle_cave: { colour: "#6fae5a", rock: "#4c6a52", far: wetStones, near: mushrooms },
	flame_cave: { colour: CAVES.flame.colour, far: lavaFalls, near: fireBowls },
	bird_cave: { colour: CAVES.bird.colour, far: feathers, near: birdNests },
};

export default {
	group: "CaveScenes",
	pictures: Object.fromEntries(
		Object.entries(SCENES).map(([name, plan]) => [
			`Images/Map/Scene/${name}`,
			{ size: SCENE_SIZE, draw: () => caveScene(plan) },
		]),
	),
} satisfies Art;
