import { ProgressBar } from "@/Engine/Pictures/ProgressBar";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { ref } from "@/Engine/Prefab/references";
import { Figure } from "./Figure";
import { Image } from "./Image";

const MOVES = ["idle", "move", "attack"];

export function HeroBody({ id }: { id: number }) {
	return <Figure name={`hero_${id}`} clips={MOVES.map((move) => `Games/Role/Hero/hero_${id}_${move}`)} />;
}

/** Qualities that each kind of monster can have. Each quality has its own animation clips. */
const QUALITIES = [1, 2, 3, 4];

export function MonsterBody({ kind }: { kind: number }) {
	const monsters = QUALITIES.map((quality) => (kind - 1) * QUALITIES.length + quality);
	const clips = monsters.flatMap((id) => MOVES.map((move) => `Games/Role/Monster/monster_${id}_${move}`));
	return <Figure name={`monster_${kind}`} clips={clips} />;
}

interface HealthBarAttributes {
	colour: "green" | "red";
	bar: ProgressBar;
	y: number;
}

/** Health bar above the head of a fighting hero or monster. */
export function HealthBar({ colour, bar, y }: HealthBarAttributes) {
	const fill = ref(Sprite);
	return (
		<Image name="Hp" active={false} path="Bar/trough" sliced width={110} height={24} scale={0.7} y={y}>
			<ProgressBar ref={bar} bar={fill} fill={1} />
			<Image name="fill" path={`Bar/${colour}`} sliced sprite={fill} width={104} height={18} />
		</Image>
	);
}
