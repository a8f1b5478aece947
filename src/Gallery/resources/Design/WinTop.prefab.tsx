/*
 * Lays out the bar at the top of the screen: level and two counters at the left, money and
 * settings at the right. Each group carries its own Widget and so keeps to its edge independently
 * of the others, while the counters sit inside the head group and follow it. Two further groups
 * start inactive and share the space with what is visible at first. The amounts are sample texts.
 */
import { Button } from "@/Components/Button/Button";
import { PRESS } from "@/Components/Pieces/ColourButton";
import { CountPill } from "@/Components/Pieces/CountPill";
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel } from "@/Components/Pieces/labels";
import { Meter } from "@/Components/Pieces/Meter";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { SignButton } from "@/Components/Pieces/SignButton";
import { TapArea } from "@/Components/Pieces/TapArea";
import { Widget } from "@/Engine/Layout/Widget";

/** A purple plus opens an offer for an advertisement. */
function AdPlus({ name }: { name: string }) {
	// The offset is meant for a pill 166 wide: its half width is 83, so 68 puts the plus close to
	// the right end. A pill of another width needs another offset.
	return <SignButton name={name} bind sign="add_ad" scale={0.8} x={68} />;
}

/**
 * The name is used twice: "hero" names the tap area, and "herocount" names the label inside it.
 * Renaming a counter therefore renames both nodes.
 */
function Counter({ name, icon, count, ...node }: NodeAttributes & { icon: string; count: string }) {
	// The width of 130 stands before the spread, so a caller can change the tap area, but the pill
	// inside keeps its 122.
	return (
		<TapArea name={name} bind width={130} {...node}>
			<CountPill
				name="pill"
				width={122}
				icon={{ path: icon, width: 50, height: 50, x: -44 }}
				count={{ text: count, name: `${name}count`, bind: true, size: 24, x: 16 }}
			/>
		</TapArea>
	);
}

/** The jade tokens, which pay for the skills of the staff. */
const TOKENS = [126, 84, 37, 18];

/**
 * The group movenode has the same top and left distances as the head, so both would cover one
 * corner if they were active together. In the item group, the diamond pill ends at 57 + 83 = 140
 * of a half width of 235, which leaves room for the setting button in the same corner. Its tap
 * area ends at 40, before the middle of the plus at 68. The tokens stand at 160 * place - 240, so
 * -240, -80, 80 and 240, with the icons 21 to 24. This is centred for four tokens only.
 */
export default (
	<node name="WinTop">
		<node name="head" bind width={262} height={112}>
			<Widget top={8} left={8} />
			<node name="level" bind width={262} height={104}>
				<Button scale={PRESS} />
				<Image name="plate" path="Hud/plate" sliced width={224} height={76} x={28} y={2} />
				<BodyLabel name="Lv" bind text="Lv.15" size={25} anchorX={0} x={-33} y={19} />
				<BodyLabel name="zhiji" text="传奇庄主" size={20} anchorX={1} x={130} y={18} />
				<Meter
					colour="blue"
					fill={0.5}
					width={154}
					height={28}
					x={46}
					y={-13}
					text={{ text: "2/4", name: "exp", bind: true, size: 20 }}
					bar={{ name: "bar", bind: true }}
				/>
				<Image name="sky" path="Hud/head_ground" x={-82} y={2} />
				<Image name="ring" path="Hud/head_ring" x={-82} y={2} />
				<Image name="headicon" bind path="Hud/player" x={-82} y={6} />
				<RedPoint x={-50} y={36} scale={1.2} />
			</node>
			<node name="info" bind width={290} height={64}>
				<Widget top={82} left={0} />
				<Counter name="hero" icon="Hud/heroes" count="23/38" x={-70} />
				<Counter name="enemy" icon="Hud/monsters" count="3/5" x={66} />
			</node>
		</node>

		<node name="item" bind width={470} height={76}>
			<Widget top={8} right={0} />
			<CountPill
				name="goldpill"
				icon="Icon/coin"
				count={{ text: "36.8万", name: "gold", bind: true, size: 25, x: -4 }}
				width={166}
				x={-140}
			>
				<AdPlus name="goldad" />
			</CountPill>
			<CountPill
				name="diamondpill"
				icon="Icon/diamond"
				count={{ text: "1280", name: "diamond", bind: true, size: 25, x: -4 }}
				width={166}
				x={57}
			>
				<TapArea name="add_diamond" bind width={120} x={-20} />
				<AdPlus name="diamonad" />
			</CountPill>
		</node>
		<TapArea name="setting" bind>
			<Widget top={8} right={2} />
			<Image name="ground" path="Hud/round_small" scale={0.9}>
				<Image name="icon" path="Icon/setting" width={42} height={42} y={2} />
			</Image>
		</TapArea>
		<node name="movenode" bind active={false} width={270} height={76}>
			<Widget top={8} left={8} />
			<Image name="move" bind path="Hud/plate" sliced width={256} height={68}>
				<Button scale={PRESS} />
				<BodyLabel name="moveLv" bind text="Lv.15" size={26} x={-76} y={5} />
				<Meter
					colour="blue"
					fill={0.5}
					width={132}
					height={30}
					x={48}
					y={5}
					text={{ text: "2/4", name: "moveexp", bind: true, size: 21 }}
				/>
			</Image>
		</node>
		<node name="yupai" bind active={false} width={640} height={48}>
			<Widget top={80} horizontalCenter={0} />
			{TOKENS.map((count, place) => (
				<CountPill
					name="token"
					width={140}
					icon={{ path: `Images/CommonIcon/Item/item_icon_${21 + place}`, width: 46, height: 46 }}
					count={{ text: `${count}`, size: 24 }}
					x={160 * place - 240}
				/>
			))}
		</node>
	</node>
);
