/*
 * Draws one skill as a wide row: icon, name with level, description, and at the right end either
 * an upgrade button with its price or a lock. The level alone chooses between these two ends.
 * Places are counted from the row's edges, so a caller may change the width.
 */
import { Button } from "@/Components/Button/Button";
import { ColourButton, PRESS } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { ItemCell } from "@/Components/Pieces/ItemCell";
import { BodyLabel, TextLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { Panel } from "@/Components/Pieces/Panel";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { Layout } from "@/Engine/Layout/Layout";

export interface Skill {
	icon: string;
	quality: number;
	name: string;
	text: string;
	/** None while the worker isn't owned. */
	level?: number;
	token: number;
	price: number;
	/**
	 * Turns the price red and hides the button's red point; the button itself stays.
	 */
	isShort?: boolean;
}

/** What somebody of the staff is good at, and what the next level costs. */
export function SkillRow({ skill, width = 640, ...node }: NodeAttributes & { skill: Skill }) {
	const { icon, quality, name, text, level, token, price, isShort = false } = skill;
	// x runs from the row's middle, so `-right` is the left edge. At 640 wide the icon stands at
	// -256 and the button at 232.
	const right = width / 2;
	// The level label allows 27, the text size of the name, for each character: four full-width
	// characters put it at 142 - 320 + 108 = -70. A level of 0 counts as none and shows the lock.
	return (
		<Panel name="skill" width={width} height={132} {...node}>
			<ItemCell name="quality" quality={quality} size={96} icon={icon} x={64 - right} y={4}>
				<Button scale={PRESS} />
			</ItemCell>
			<node name="words" x={126 - right} y={36}>
				<BodyLabel name="name" text={name} size={27} anchorX={0} />
			</node>
			<BodyLabel
				name="lv"
				text={level ? `Lv.${level}` : ""}
				size={23}
				color={0xa0622c}
				anchorX={0}
				x={142 - right + 27 * name.length}
				y={35}
			/>
			<TextLabel name="des1" text={text} size={21} anchorX={0} align="left" x={126 - right} y={-16} />
			{level ? (
				<node name="btn" x={right - 88}>
					<node name="price" y={36}>
						<Layout resizes spacingX={4} />
						<Image name="gold" path={`Images/CommonIcon/Item/item_icon_${token}`} width={36} height={36} />
						<BodyLabel name="lb_gold" text={`${price}`} size={25} color={isShort ? 0xff3f68 : 0x4f2b1c} />
					</node>
					<ColourButton name="lvup" text={{ text: "升级", size: 28 }} width={140} height={70} y={-18}>
						<RedPoint scale={1.15} x={64} y={30} active={!isShort} />
					</ColourButton>
				</node>
			) : (
				<Image name="unlock" path="Mark/lock" scale={1.2} x={right - 70} y={4} />
			)}
		</Panel>
	);
}
