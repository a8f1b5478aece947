import { Layout } from "@/Engine/Layout/Layout";
import { Widget } from "@/Engine/Layout/Widget";
import type { Prefab } from "@/Engine/Prefab/Prefab";
import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import { Component, type ComponentClass } from "@/Engine/Scene/Component";
import type { Point, Size } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import { ListAxis, remainder } from "./ListAxis";
import { ScrollItemPool } from "./ScrollItemPool";
import type { ScrollLoopItem } from "./ScrollLoopItem";
import { ScrollLoopItemList } from "./ScrollLoopItemList";
import { ScrollView } from "./ScrollView";

type Update = (item: Node | Component | null, ...dataAndIndex: unknown[]) => void;
// biome-ignore lint/suspicious/noExplicitAny: the class of an entry may take what it likes
type DataType<Data> = abstract new (...args: any[]) => Data;

/**
 * Makes a list or grid of any length out of few nodes: as many as the view can show, and one line more.
 * The owner says how many entries there are, and fills an item whenever it has come to stand for another entry.
 * He is asked before the next picture is drawn, never within his own call.
 */
export class ScrollViewLayout extends Component {
	static needs = [ScrollView];

	/** Says which of the next two is copied. */
	@stored isPrefabItem = true;
	@stored prefabItem: Prefab | null = null;
	@stored nodeItem: Node | null = null;
	@stored LayoutType: "none" | "horizontal" | "vertical" | "grid" = "none";
	/** Of a grid. Horizontal: so many columns as there is room for, and ever more rows. */
	@stored axisDirection: "horizontal" | "vertical" = "horizontal";
	@stored PaddingLeft = 0;
	@stored PaddingRight = 0;
	@stored PaddingTop = 0;
	@stored PaddingBottom = 0;
	@stored SpacingX = 0;
	@stored SpacingY = 0;
	@stored HorizontalDirection: "leftToRight" | "rightToLeft" = "leftToRight";
	@stored VerticalDirection: "topToBottom" | "bottomToTop" = "topToBottom";
	/** After the last entry the first one follows again. */
	isLoop = false;

	private mScrollView: ScrollView | null = null;
	private mPool: ScrollItemPool | null = null;
	private mItemList: ScrollLoopItemList | null = null;
	private mIsInitSuccess = false;
	private mDataList: readonly unknown[] | null = null;
	private mDataCount = 0;
	private mColumns!: ListAxis;
	private mRows!: ListAxis;
	/** For which the nodes in use suffice. */
	private mViewSize: Size = { width: 0, height: 0 };
	/** As it was last scrolled. */
	private mOffset: Point | null = null;
	private mUpdateItemCb: Update | null = null;
	private mNeedItemCom: ComponentClass | null = null;
	private mUpdateItemWithData = false;
	private mUpdateDirty = false;

	override onLoad(): void {
		this.Init();
	}

	override onEnable(): void {
		this.node.on("scrolling", this.updateVisible, this);
	}

	override onDisable(): void {
		this.node.targetOff(this);
	}

	override onDestroy(): void {
		this.mPool?.Destroy();
	}

	override arrange(): void {
		const { width, height } = this.node;
		const hasNewSize = width !== this.mViewSize.width || height !== this.mViewSize.height;
		if (this.mIsInitSuccess && hasNewSize) this.layOut();
		if (this.mUpdateDirty) this.DoItemDirty();
	}

	// ---- for the owner

	/** The callback gets the item's node; or its component of a class; or that and the entry itself, when a kind of data is named too. */
	RegisterUpdateItemCb(update: (node: Node, index: number) => void): void;
	RegisterUpdateItemCb<Row extends Component>(
		row: ComponentClass<Row>,
		update: (row: Row, index: number) => void,
	): void;
	RegisterUpdateItemCb<Row extends Component, Data>(
		data: DataType<Data> | null,
		row: ComponentClass<Row>,
		update: (row: Row, data: Data, index: number) => void,
	): void;
	RegisterUpdateItemCb(...args: unknown[]): void {
		this.mUpdateItemCb = args.at(-1) as Update;
		if (args.length > 1) this.mNeedItemCom = args.at(-2) as ComponentClass;
		if (args.length > 2) this.mUpdateItemWithData = true;
	}

	/** Lays the list out anew and has every item filled again. It stays where it was scrolled to. */
	ResetData(data: number | readonly unknown[]): void {
		const count = Array.isArray(data) ? data.length : (data as number);
		const fault = this.faultOf(count);
		if (fault) {
			engine.platform.console.error(fault);
			return;
		}
		this.mDataList = Array.isArray(data) ? data : null;
		this.mDataCount = count;
		this.mIsInitSuccess = true;
		this.layOut();
	}

	/** The entry comes to stand at the view's upper left, or in its middle. */
	ScrollToIndex(index: number, isCenter = false, seconds = 0): void {
		if (!this.canScroll() || this.mDataCount === 0) return;

		const { mColumns, mRows } = this;
		const [across] = this.axes;
		const entry = remainder(index, this.mDataCount);
		const line = Math.floor(entry / across.lines);
		const place = entry - line * across.lines;
		const [column, row] = this.growsDown ? [place, line] : [line, place];
		const isFromLeft = this.HorizontalDirection === "leftToRight";
		const isFromTop = this.VerticalDirection === "topToBottom";
		const { left, top } = this.paddings;
		const offsetOf = ({ pitch, measures }: ListAxis, line: number, padding: number) => {
			const offset = line * pitch + padding - measures.spacing / 2;
			return isCenter ? offset + (measures.spacing - measures.view + measures.item) / 2 : offset;
		};
		const x = offsetOf(mColumns, isFromLeft ? column : mColumns.lines - column - 1, left);
		const y = offsetOf(mRows, isFromTop ? row : mRows.lines - row - 1, top);
		this.ScrollToOffset({ x, y }, seconds);
	}

	/** From the content's upper left corner, to the right and down. */
	ScrollToOffset({ x, y }: Point, seconds = 0): void {
		if (!this.canScroll()) return;

		this.ScrollView.scrollToOffset(x, y, seconds);
		if (seconds <= 0) this.updateVisible();
	}

	/** 0 is the left end and the bottom end, 1 the right and the top. */
	ScrollTo({ x, y }: Point, seconds = 0): void {
		if (!this.canScroll()) return;

		this.ScrollView.scrollToRelative(x, y, seconds);
		if (seconds <= 0) this.updateVisible();
	}

	StopScroll(): void {
		this.ScrollView.stopScroll();
	}

	// ---- laying out

	private get ScrollView(): ScrollView {
		this.mScrollView ??= this.node.getComponent(ScrollView) as ScrollView;
		return this.mScrollView;
	}

	private get content(): Node | null {
		return this.ScrollView.content;
	}

	/** By rows; otherwise by columns. */
	private get growsDown(): boolean {
		return this.LayoutType === "grid" ? this.axisDirection === "horizontal" : this.LayoutType === "vertical";
	}

	/** The direction of a line of entries, then the one in which the list grows. */
	private get axes(): [across: ListAxis, along: ListAxis] {
		return this.growsDown ? [this.mColumns, this.mRows] : [this.mRows, this.mColumns];
	}

	private get paddings() {
		const { isLoop, SpacingX, SpacingY, PaddingLeft, PaddingRight, PaddingTop, PaddingBottom } = this;
		if (isLoop) return { left: SpacingX / 2, right: SpacingX / 2, top: SpacingY / 2, bottom: SpacingY / 2 };
		return { left: PaddingLeft, right: PaddingRight, top: PaddingTop, bottom: PaddingBottom };
	}

	/** Why so many entries cannot be shown. */
	private faultOf(count: number): string | null {
		if (!Number.isFinite(count)) return "传入的数据列表错误";
		if (count < 0) return "数据数量不能为负数";
		if (this.LayoutType === "none") return "设置的是不需要排布，则不进行排布";
		if (!this.Init()) return "无法获取Item, 初始化失败";
		return this.content ? null : "没有指定移动的容器";
	}

	private canScroll(): boolean {
		if (!this.mIsInitSuccess) engine.platform.console.error("必须先重置完才能滑动");
		return this.mIsInitSuccess;
	}

	private Init(): boolean {
		if (this.mPool) return true;

		const template = this.isPrefabItem ? this.prefabItem?.instantiate() : this.nodeItem;
		if (!template) return false;

		this.mPool = new ScrollItemPool(template, () => {
			this.mUpdateDirty = true;
		});
		if (this.content) this.keepPlace(this.content);
		return true;
	}

	private layOut(): void {
		const content = this.content as Node;
		this.DisenableComponent(content);
		this.mViewSize = { width: this.node.width, height: this.node.height };
		this.ResetGrid(content);
		this.ResetContentSize(content);
		this.ResetItemList(content);
		this.keepPlace(content);
		this.UpdateScrollGridOffset();
		this.UpdateAllItemGridInfo(true);
	}

	/** Only this component places and sizes. */
	private DisenableComponent(content: Node): void {
		for (const other of [...content.getComponents(Layout), ...content.getComponents(Widget)]) other.enabled = false;
	}

	/** The same row stays first when the view has another size, and no gap opens when there are fewer entries. */
	private keepPlace(content: Node): void {
		const { ScrollView, mOffset } = this;
		if (ScrollView.isScrolling) return;

		if (mOffset) ScrollView.scrollToOffset(-mOffset.x, mOffset.y);
		else ScrollView.scrollToRelative(content.anchorX, content.anchorY);
	}

	/** Counts columns and rows. */
	private ResetGrid(content: Node): void {
		const { width, height } = (this.mPool as ScrollItemPool).OriginItem;
		const { left, right, top, bottom } = this.paddings;
		const [startX, endX] = this.HorizontalDirection === "leftToRight" ? [left, right] : [right, left];
		const [startY, endY] = this.VerticalDirection === "topToBottom" ? [top, bottom] : [bottom, top];
		const { SpacingX, SpacingY, node, growsDown } = this;
		this.mColumns = new ListAxis({ item: width, spacing: SpacingX, start: startX, end: endX, view: node.width });
		this.mRows = new ListAxis({ item: height, spacing: SpacingY, start: startY, end: endY, view: node.height });

		const [across, along] = this.axes;
		if (this.LayoutType === "grid") across.lines = across.linesWithin(growsDown ? content.width : content.height);
		across.block = Math.min(across.visibleLines, across.lines);
		along.lines = Math.ceil(this.mDataCount / across.lines);
		along.block = along.visibleLines;
	}

	private ResetContentSize(content: Node): void {
		const [, along] = this.axes;
		const length = along.length * (this.isLoop ? 2 : 1);
		if (this.growsDown) content.height = length;
		else content.width = length;
	}

	/** Takes as many items into use as the view needs and there are entries for. */
	private ResetItemList(content: Node): void {
		const [across, along] = this.axes;
		const inLastLine = Math.min(this.mDataCount - (along.lines - 1) * across.lines, across.block);
		const count = Math.min(along.block * across.block, (along.lines - 1) * across.block + inLastLine);
		this.mItemList ??= new ScrollLoopItemList(content);
		this.mItemList.SetLength(count, this.mPool as ScrollItemPool);
	}

	/** The content has moved. */
	private updateVisible(): void {
		if (!this.mIsInitSuccess) return;

		this.UpdateScrollGridOffset();
		this.UpdateAllItemGridInfo(false);
	}

	private UpdateScrollGridOffset(): void {
		this.mOffset = this.ScrollView.offset;
		const { x, y } = this.mOffset;
		const { width, height } = this.content as Node;
		const isFromLeft = this.HorizontalDirection === "leftToRight";
		const isFromTop = this.VerticalDirection === "topToBottom";
		this.mColumns.scrollTo(isFromLeft ? -x : width - this.node.width + x, this.isLoop && !this.growsDown);
		this.mRows.scrollTo(isFromTop ? y : height - this.node.height - y, this.isLoop && this.growsDown);
	}

	private UpdateAllItemGridInfo(isForced: boolean): void {
		for (const item of this.mItemList?.Items ?? []) this.UpdateItemGridInfo(item, isForced);
	}

	/** Items that go on showing the same entry stay as they are. */
	private UpdateItemGridInfo(item: ScrollLoopItem, isForced: boolean): void {
		const [across, along] = this.axes;
		const place = across.lineOf(item.Index % across.block);
		let line = along.lineOf(Math.floor(item.Index / across.block));
		// In the last line some places may have no entry: their items wait above the view.
		if (!this.isLoop && line * across.lines + place >= this.mDataCount) line -= along.block;

		const index = remainder(line * across.lines + place, this.mDataCount);
		if (!isForced && index === item.DataIndex) return;

		item.SetGridInfo(index, this.growsDown ? this.placeOf(place, line) : this.placeOf(line, place));
		this.mUpdateDirty = true;
	}

	/** Where an item stands in the content. */
	private placeOf(column: number, row: number): Point {
		const content = this.content as Node;
		const item = (this.mPool as ScrollItemPool).OriginItem;
		const isFromLeft = this.HorizontalDirection === "leftToRight";
		const isFromTop = this.VerticalDirection === "topToBottom";
		const fromLeft = (node: Node) => (isFromLeft ? -node.anchorX : 1 - node.anchorX) * node.width;
		const fromTop = (node: Node) => (isFromTop ? 1 - node.anchorY : -node.anchorY) * node.height;
		const x = this.LayoutType === "vertical" ? 0 : fromLeft(content) - fromLeft(item);
		const y = this.LayoutType === "horizontal" ? 0 : fromTop(content) - fromTop(item);
		return {
			x: x + this.mColumns.distanceOf(column) * (isFromLeft ? 1 : -1),
			y: y + this.mRows.distanceOf(row) * (isFromTop ? -1 : 1),
		};
	}

	/** Has the owner fill the items that have come to show something else. */
	private DoItemDirty(): void {
		this.mUpdateDirty = false;
		for (const item of [...(this.mItemList?.Items ?? [])]) {
			item.DoDirty(this.mNeedItemCom, ({ Node, Com, DataIndex }) => {
				const shown = this.mNeedItemCom ? Com : Node;
				if (this.mUpdateItemWithData) this.mUpdateItemCb?.(Com, this.mDataList?.[DataIndex], DataIndex);
				else this.mUpdateItemCb?.(shown ?? Node, DataIndex);
			});
		}
	}
}
