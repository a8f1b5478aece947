import { Image, type ImageAttributes } from "@/Components/Pieces/Image";
import { partsOf } from "@/Engine/Prefab/references";
import { LevelIconComponent } from "@/Logics/Components/LevelIconComponent";

/** Portrait for a player level. `ShowIcon` of the `LevelIconComponent` sets the level. */
export function TitleIcon({ children, ...image }: Omit<ImageAttributes, "path" | "sprite">) {
	const parts = partsOf(LevelIconComponent);
	return (
		<Image {...image} sprite={parts.sp_icon}>
			<LevelIconComponent parts={parts} />
			<Image name="step" sprite={parts.sp_lv} scale={0.92} y={-53} />
			{children}
		</Image>
	);
}
