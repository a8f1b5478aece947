import { EditBox } from "@/Engine/Controls/EditBox";
import type { PrefabCall } from "@/Engine/Controls/PrefabCall";
import { ref } from "@/Engine/Prefab/references";
import { Label } from "@/Engine/Text/Label";
import { Image, type ImageAttributes } from "./Image";
import { TextLabel } from "./labels";

interface EditLineAttributes extends Omit<ImageAttributes, "path" | "sliced"> {
	text?: string;
	/** Text that is shown while the line is empty. */
	hint?: string;
	box?: EditBox;
	/** Functions that are called when the player has finished typing. */
	ended?: PrefabCall[];
}

/** Text field with a single line. */
export function EditLine({ text = "", hint = "", box, ended = [], children, ...image }: EditLineAttributes) {
	const [label, placeholder] = [ref(Label), ref(Label)];
	return (
		<Image path="Window/well" sliced width={220} height={64} {...image}>
			<EditBox ref={box} label={label} placeholder={placeholder} text={text} ended={ended} />
			<TextLabel name="text" label={label} size={28} />
			<TextLabel name="hint" label={placeholder} text={hint} size={24} opacity={140} />
			{children}
		</Image>
	);
}
