import { Meter, type MeterAttributes } from "@/Components/Pieces/Meter";
import { Skeleton } from "@/Engine/Animation/Skeleton";
import { SkeletonPlayer } from "@/Engine/Animation/SkeletonPlayer";
import { asset } from "@/Engine/Prefab/references";

/** In a building's window: the way to its next level. It flashes when it is full. */
export function LevelMeter({ children, ...meter }: MeterAttributes) {
	return (
		<Meter name="InfoProgress" bind colour="blue" text={{ name: "LbInfoProgress", bind: true, size: 22 }} {...meter}>
			<node name="SpineProgress" bind active={false}>
				<SkeletonPlayer skeleton={asset(Skeleton, "Games/UI/bar_full")} />
			</node>
			{children}
		</Meter>
	);
}

/** The cry over a new level. Stands last in the window, above everything. */
export function LevelCheer() {
	return (
		<node name="SpineLevel" bind active={false} y={300}>
			<SkeletonPlayer skeleton={asset(Skeleton, "Games/UI/level_up")} />
		</node>
	);
}
