import { Meter, type MeterAttributes } from "@/Components/Pieces/Meter";
import { Skeleton } from "@/Engine/Animation/Skeleton";
import { SkeletonPlayer } from "@/Engine/Animation/SkeletonPlayer";
import { asset } from "@/Engine/Prefab/references";

/** Experience bar in the window of a store or cave. Flashes when the building reaches a new level. */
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

/**
 * Animation for a new level. Must come after all visible nodes of the window, which would otherwise cover the
 * animation.
 */
export function LevelUpAnimation() {
	return (
		<node name="SpineLevel" bind active={false} y={300}>
			<SkeletonPlayer skeleton={asset(Skeleton, "Games/UI/level_up")} />
		</node>
	);
}
