/*
 * Describes the scrolling town map: ground tiles, scenery, the arena with its buttons, and a stack
 * of layers, some of which start empty. Positions come from the layout file in the art folder, so
 * the map and its pictures share one set of numbers. References are created first, then attached
 * to nodes in the tree and also handed to the GameContainer component, which receives the layers
 * through them.
 */
import { Button } from "@/Components/Button/Button";
import { PRESS } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { TitleLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { TEnumGuideNodeKey } from "@/Datas/TableConfig";
import { ScrollArea } from "@/Engine/Controls/ScrollArea";
import { Widget } from "@/Engine/Layout/Widget";
import { ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { Shapes } from "@/Engine/Shapes/Shapes";
import { Label } from "@/Engine/Text/Label";
import GameContainer from "@/Logics/Games/MainScene/Container/GameContainer";
import { GuideComponent_RectPoint } from "@/Logics/Managers/GuideManager/Component/GuideComponent_RectPoint";
import layout from "../../../../art/Map/layout.json";

const { map, arena, ground, scenery } = layout;
const [arenaX, arenaY] = arena.centre;

/**
 * These are handles, not nodes. They let ScrollArea and GameContainer refer to the content node
 * although it comes later in the tree.
 */
const content = ref(Node);
const monsterCount = ref(Label);
const monsterCountButton = ref(Button);
const arenaButton = ref(Button);
const ways = ref(Shapes);
/**
 * Each key is both the name of a node and a property of GameContainer, because the whole object is
 * spread into it. Renaming a key therefore needs the same change there. A new key also needs a
 * node in the tree that takes its reference.
 */
const layers = {
	MapNode: ref(Node),
	BuildingBottomEffectNode: ref(Node),
	BuildingNode: ref(Node),
	NpcNode: ref(Node),
	RoleNode: ref(Node),
	BuildingMaskNode: ref(Node),
	BuildingTopEffectNode: ref(Node),
	BuildingNameNode: ref(Node),
	RolePartNode: ref(Node),
	EffectNode: ref(Node),
	MapMonsterArenaNode: ref(Node),
};

/** Layer of the town map. Its origin is the point 0,0 of the map's coordinates. */
function Layer({ name, children }: NodeAttributes & { name: keyof typeof layers }) {
	// The content node has its origin at the top left, with y pointing up. Moving a layer down by
	// `map.above` puts the map's zero line in place. If `above` were 500 and `below` 300, the
	// content would be 800 high and y 0 would be 500 under its top.
	return (
		<node name={name} ref={layers[name]} y={-map.above}>
			{children}
		</node>
	);
}

/**
 * Scenery on the map, such as trees and lanterns. With `onGround`, shows the scenery that is in the same layer as the
 * ground tiles. This scenery always gets the order 0, because a negative order would put it behind the tiles.
 */
function Scenery({ onGround }: { onGround: boolean }) {
	// The comparison is strict, so a thing without an `onGround` value would appear in neither
	// layer.
	return scenery
		.filter((thing) => thing.onGround === onGround)
		.map(({ picture, x, y, order, mirrored }) => (
			<Image
				name="scenery"
				path={picture}
				anchorY={0}
				x={x}
				y={y}
				order={onGround ? 0 : order}
				scaleX={mirrored ? -1 : 1}
			/>
		));
}

/**
 * The order of the layers is the order of drawing, so names come over roles and roles over
 * buildings. MapMonsterArenaNode does not use Layer, because its origin is the centre of the
 * arena, and so it subtracts `map.above` itself. The Graphics node has no such shift: its origin
 * is the top left corner of the content.
 */
export default (
	<node name="GameContainer" anchorX={0} anchorY={1}>
		<Widget top={0} bottom={0} left={0} right={0} />
		{/* With a smaller range, a tap with an unsteady finger would only scroll the map. */}
		<ScrollArea content={content} horizontal elastic={false} tapRange={24} />
		<GameContainer
			ScrollViewContainer={content}
			MonsterCount={monsterCount}
			MonsterCountButton={monsterCountButton}
			ArenaButton={arenaButton}
			Graphics={ways}
			{...layers}
		/>
		<node
			name="ScrollViewContainer"
			ref={content}
			anchorX={0}
			anchorY={1}
			width={map.width}
			height={map.above + map.below}
		>
			<Layer name="MapNode">
				{ground.map(({ picture, x, y }) => (
					<Image name="ground" path={picture} anchor={0} x={x} y={y} />
				))}
				<Scenery onGround />
			</Layer>
			<Layer name="BuildingBottomEffectNode">
				<node name="arena" x={arenaX} y={arenaY + 40} width={400} height={440}>
					<Button ref={arenaButton} />
				</node>
			</Layer>
			<Layer name="BuildingNode" />
			<Layer name="NpcNode" />
			<Layer name="RoleNode">
				<Scenery onGround={false} />
			</Layer>
			<Layer name="BuildingMaskNode" />
			<Layer name="BuildingTopEffectNode" />
			<Layer name="BuildingNameNode">
				<Image name="arenaName" path="Images/Map/Name/arena" x={arenaX} y={arenaY + 211} />
				<Image
					name="MonsterCountButton"
					path="Tip/name_plate"
					sliced
					width={104}
					height={44}
					x={arenaX}
					y={arenaY + 168}
				>
					<Button ref={monsterCountButton} scale={PRESS} />
					<GuideComponent_RectPoint GuideNodeKey={TEnumGuideNodeKey.eGameScene_DouSouChangRuKou} />
					<TitleLabel name="MonsterCount" label={monsterCount} text="0/0" size={24} y={2} />
				</Image>
			</Layer>
			<Layer name="RolePartNode" />
			<Layer name="EffectNode" />
			<node
				name="MapMonsterArenaNode"
				ref={layers.MapMonsterArenaNode}
				x={arenaX}
				y={arenaY - map.above}
				width={2 * arena.radius}
				height={2 * arena.radius}
			>
				<GuideComponent_RectPoint GuideNodeKey={TEnumGuideNodeKey.eGameScene_DouSouChang} />
			</node>
			<node name="Graphics">
				<Shapes ref={ways} lineWidth={4} strokeColor={0xff3f68} />
			</node>
		</node>
	</node>
);
