/*
 * Lays out the settings window: volume bars, push switches, support and language buttons, links to
 * legal pages, and a page that opens over them. Small local components draw the repeated parts and
 * pass the remaining node attributes on to their outer node, which is how the main tree places
 * them. Several build node names from a kind or a table entry, so those strings are part of the
 * contract with the code that uses the bound nodes. Vertical positions are measured down from the
 * top edge of the frame.
 */
import { Button } from "@/Components/Button/Button";
import { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { AGE_NOTICE } from "@/Components/Pieces/ageNotice";
import { CloseArea } from "@/Components/Pieces/CloseArea";
import { Caption, ColourButton, PRESS } from "@/Components/Pieces/ColourButton";
import { Image, picture } from "@/Components/Pieces/Image";
import { BodyLabel, TextLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { Panel } from "@/Components/Pieces/Panel";
import { SlideBar } from "@/Components/Pieces/SlideBar";
import { SymbolButton } from "@/Components/Pieces/SymbolButton";
import { TapArea } from "@/Components/Pieces/TapArea";
import { WindowFrame } from "@/Components/Pieces/WindowFrame";
import { WindowCommonAction } from "@/Core/BaseFrameWork/UI/Window/WindowCommonAction";
import { WebView } from "@/Engine/Controls/WebView";
import { Layout } from "@/Engine/Layout/Layout";
import { Widget } from "@/Engine/Layout/Widget";
import { InputBlocker } from "@/Engine/Touch/InputBlocker";
import { ThumbArea } from "@/Engine/Touch/ThumbArea";

/**
 * Height of the frame. The shade of the inner page is derived from it too: 936 - 66 = 870.
 */
const HEIGHT = 936;
/**
 * Upper edge of the frame, 468, since positions count from its centre. The rows subtract from it,
 * so they keep their distance from the top if HEIGHT changes.
 */
const TOP = HEIGHT / 2;
/**
 * Width of one of the two columns. Centred at -164 and 164, they span -322 to -6 and 6 to 322,
 * which leaves a gap of 12 and gives the 644 of the volumes panel.
 */
const HALF = 316;

/**
 * The kind picks the icon and also forms the bound names, so "music" gives Icon/music, music_bar
 * and music_num. Renaming a kind therefore changes the picture path and both names at once.
 */
function Volume({ kind, ...node }: NodeAttributes & { kind: "music" | "sound" }) {
	return (
		<node {...node}>
			<Image name="icon" path={`Icon/${kind}`} width={56} height={56} x={-274} />
			<SlideBar name={`${kind}_bar`} bind width={390} x={-26} />
			<BodyLabel name={`${kind}_num`} bind text="100%" size={28} x={252} />
		</node>
	);
}

/**
 * Takes the node attributes as well, so the caller can place the card.
 */
interface Push extends NodeAttributes {
	/**
	 * Names the bound switch as it stands, and its text with a suffix: "box" gives box and
	 * box_state.
	 */
	kind: "box" | "power";
	/**
	 * Picture path without the Icon/ prefix being added, because the power card uses an item
	 * picture from another folder.
	 */
	icon: string;
	title: string;
	/**
	 * Line breaks are written into the string by the caller.
	 */
	words: string;
}

/** Card that turns one kind of push notification on and off. */
function PushCard({ kind, icon, title, words, ...node }: Push) {
	// The spread comes after name, width and height, so a caller may override them. In the switch,
	// names and pictures pair up by position: "open" goes with switch_on and "close" with
	// switch_off. The starting text, path and _state all say open and should be changed together.
	return (
		<Panel name="push" width={HALF} height={208} {...node}>
			<Image name="icon" path={icon} width={56} height={56} x={-112} y={72} />
			<BodyLabel name="title" text={title} size={29} anchorX={0} x={-72} y={72} />
			<TextLabel name="words" text={words} size={20} align="left" anchorX={0} anchorY={1} x={-138} y={42} />
			<BodyLabel name="now" text="当前状态：" size={21} anchorX={0} x={-142} y={-70} />
			<BodyLabel name={`${kind}_state`} bind text="打开" size={23} anchorX={0} x={-40} y={-70} />
			<Image name={kind} bind path="Toggle/switch_on" x={92} y={-68}>
				<Button scale={PRESS} />
				<ThumbArea />
				<StateSpriteFrame
					arr_name={["open", "close"]}
					arr_frame={[picture("Toggle/switch_on"), picture("Toggle/switch_off")]}
					_state="open"
				/>
			</Image>
		</Panel>
	);
}

/**
 * Icon and caption sit in a node with a Layout, so a longer caption needs no new x positions. The
 * other attributes, among them name and bind, land on the button itself.
 */
function IconButton({ icon, text, ...node }: NodeAttributes & { icon: string; text: string }) {
	return (
		<ColourButton colour="blue" width={HALF} height={84} {...node}>
			<node name="words" y={3}>
				<Layout resizes spacingX={10} />
				<Image name="icon" path={icon} width={50} height={50} />
				<Caption colour="blue" name="caption" text={text} size={32} y={0} />
			</node>
		</ColourButton>
	);
}

/**
 * Order decides the place: even indexes go left, odd ones right, with a new row after two entries.
 * The name becomes the name of the bound row.
 */
const PAGES = [
	{ name: "yinsi", text: "隐私政策" },
	{ name: "yonghu", text: "用户协议" },
	{ name: "Sdk", text: "第三方SDK列表" },
	{ name: "quanxian", text: "系统权限" },
	{ name: "qingdan", text: "个人信息搜集清单" },
	{ name: "xinxi", text: "个人信息查询" },
	{ name: "nianling", text: "适龄提示" },
];

/**
 * The ground is HALF wide, so its edges are at -158 and 158. The text is anchored left at -142 and
 * the link words right at 144, which lets both grow inwards.
 */
function PageRow({ text, ...node }: NodeAttributes & { text: string }) {
	return (
		<TapArea bind width={HALF} {...node}>
			<Panel name="ground" look="well" width={HALF} height={66} />
			<BodyLabel name="text" text={text} size={22} anchorX={0} x={-142} />
			<BodyLabel name="go" text="前往>>" size={20} color={0x2f6fc0} anchorX={1} x={144} />
		</TapArea>
	);
}

/**
 * One boxed heading with its text. At 140 high, two of them at y 74 and -84 leave a gap of 18.
 */
function Fact({ head, text, ...node }: NodeAttributes & { head: string; text: string }) {
	return (
		<Panel name="fact" look="well" width={540} height={140} {...node}>
			<BodyLabel name="head" text={head} size={25} color={0xa0622c} y={30} />
			<TextLabel name="text" text={text} size={27} y={-22} />
		</Panel>
	);
}

/** Page that opens on top of the settings. Shows a web page, or a text such as the age notice. */
function Page() {
	// The whole page starts inactive. The web view, both fact nodes and the age text occupy the
	// same area of the sheet, so only the one that is wanted should be active. InputBlocker on the
	// shade keeps touches from the settings beneath.
	return (
		<node name="web" bind active={false}>
			<Panel name="shade" look="shade" width={662} height={HEIGHT - 66} y={4}>
				<InputBlocker />
			</Panel>
			<Image name="sheet" bind path="Window/dialog" sliced width={620} height={470}>
				<BodyLabel name="tips" bind size={34}>
					<Widget top={34} />
				</BodyLabel>
				<node name="url" bind width={556} height={690} y={-32}>
					<WebView />
				</node>
				<node name="player1" bind>
					<Fact head="实名认证" text="已认证" y={-8} />
				</node>
				<node name="player2" bind>
					<Fact head="收集场景" text="实名认证" y={74} />
					<Fact head="可能收集的个人信息" text="身份证姓名、身份证号码" y={-84} />
				</node>
				<TextLabel name="age" bind text={AGE_NOTICE} size={26} width={530} fit="wrap" align="left" y={-24} />
				<SymbolButton name="close_web" bind symbol="close" scale={1.1}>
					<Widget top={-22} right={-24} />
				</SymbolButton>
			</Image>
		</node>
	);
}

/**
 * Seven pages fill rows at y -122, -202, -282 and -362. The last, index 6, goes left, and the quit
 * button at 164, -364 takes the free place beside it, so an eighth page would land on that button.
 * Page comes last among the frame's children so that it lies over the rest.
 */
export default (
	<node name="WinSetting">
		<WindowCommonAction />
		<CloseArea />
		<Image name="cat" path="Images/Map/Scenery/cat" scale={1.7} x={258} y={TOP - 10} />
		<WindowFrame title="设置" close="" width={710} height={HEIGHT} y={-44}>
			<Panel name="volumes" width={644} height={150} y={TOP - 148}>
				<Volume kind="music" y={36} />
				<Volume kind="sound" y={-32} />
			</Panel>
			<PushCard
				kind="box"
				icon="Icon/chest"
				title="宝箱推送"
				words={"宝箱可开启或有宝箱\n可解锁时，系统自动\n推送消息！"}
				x={-164}
				y={TOP - 340}
			/>
			<PushCard
				kind="power"
				icon="Images/CommonIcon/Item/item_icon_3"
				title="体力推送"
				words={"体力恢复满时，\n系统自动推送消息！"}
				x={164}
				y={TOP - 340}
			/>
			<IconButton name="kefu" bind icon="Icon/phone" text="联系客服" x={-164} y={TOP - 500} />
			<IconButton name="yuyan" bind icon="Icon/language" text="语言切换" x={164} y={TOP - 500} />
			{PAGES.map(({ name, text }, index) => (
				<PageRow name={name} text={text} x={index % 2 ? 164 : -164} y={TOP - 590 - 80 * Math.floor(index / 2)} />
			))}
			<ColourButton
				name="quit"
				bind
				colour="blue"
				text={{ text: "退出游戏", size: 28 }}
				width={HALF}
				height={76}
				x={164}
				y={TOP - 832}
			/>
			<TextLabel name="uid" bind size={20} y={42 - TOP} />
			<Page />
		</WindowFrame>
	</node>
);
