/*
 * Lays out the dialogue of the guide: a speech bubble near the bottom of the screen with a speaker
 * on the left and one on the right.
 */
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import { RichWords } from "@/Components/Pieces/RichWords";
import { Widget } from "@/Components/Widget/Widget";
import { partsOf } from "@/Engine/Prefab/references";
import { WinGuideDialog_Role } from "@/Logics/Windows/Item/WinGuideDialog_Role";

/** Character who speaks, with a name plate. Stands on the upper edge of the speech bubble. */
function Role({ name, x }: { name: string; x: number }) {
	// Made on each call, so the left and the right speaker have separate parts and can change
	// independently.
	const role = partsOf(WinGuideDialog_Role);
	return (
		<node name={name} bind x={x} y={104}>
			<WinGuideDialog_Role parts={role} />
			<node name="Role" ref={role.Node_Role} scale={1.16} />
			<Image name="NameBg" sprite={role.Sprite_NameBg} path="Tip/name_plate" sliced width={150} height={52} y={-8}>
				<TitleLabel name="Name" label={role.Label_Name} size={29} y={3} />
			</Image>
		</node>
	);
}

/**
 * The tip is anchored on its right edge at x 318, so longer text grows to the left and stays
 * inside the bubble, whose half width is 353.
 */
export default (
	<node name="WinGuideDialog">
		<Image name="DialogContent" bind path="Tip/talk" sliced width={706} height={214}>
			<Widget bottom={420} horizontalCenter={0} />
			<Role name="RoleLeft" x={-226} />
			<Role name="RoleRight" x={226} />
			<RichWords name="Content" bind onPaper size={32} width={620} fit="wrap" y={4} />
			<BodyLabel name="Tip" bind size={23} color={0xa0622c} anchorX={1} x={318} y={-68} />
		</Image>
	</node>
);
