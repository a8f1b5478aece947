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
// biome-ignore lint/suspicious/noExplicitAny: the constructor of an entry's class can have any parameters
type DataType<Data> = abstract new (...args: any[]) => Data;

/**
 * List or grid of any length that needs only a few nodes. After scrolling, a callback fills the nodes with their new
 * entries.
 */
export class ScrollViewLayout extends Component {
	static needs = [ScrollView];

	/** Selects the template of the items: `prefabItem` if true, `nodeItem` if false. */
	@stored isPrefabItem = true;
	@stored prefabItem: Prefab | null = null;
	@stored nodeItem: Node | null = null;
	@stored LayoutType: "none" | "horizontal" | "vertical" | "grid" = "none";
	/** Only for grids. "horizontal" fills the grid row by row, "vertical" fills it column by column. */
	@stored axisDirection: "horizontal" | "vertical" = "horizontal";
	@stored PaddingLeft = 0;
	@stored PaddingRight = 0;
	@stored PaddingTop = 0;
	@stored PaddingBottom = 0;
	@stored SpacingX = 0;
	@stored SpacingY = 0;
	@stored HorizontalDirection: "leftToRight" | "rightToLeft" = "leftToRight";
	@stored VerticalDirection: "topToBottom" | "bottomToTop" = "topToBottom";
	/** True if the first entry follows again after the last entry. */
	isLoop = false;

	private mScrollView: ScrollView | null = null;
	private mPool: ScrollItemPool | null = null;
	private mItemList: ScrollLoopItemList | null = null;
	private mIsInitSuccess = false;
	private mDataList: readonly unknown[] | null = null;
	private mDataCount = 0;
	private mColumns!: ListAxis;
	private mRows!: ListAxis;
	/** Size of the view when the list was last laid out. */
	private mViewSize: Size = { width: 0, height: 0 };
	/** Latest known scroll position. Null until the first layout. */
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

	// ---- methods for the user of the list

	/**
	 * Sets the callback that fills an item. With `row`, the callback gets the item's component of this class instead of
	 * the item's node.
	 */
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

	/**
	 * Sets the entries of the list, or only their number. Fills all items again. Keeps the scroll position if possible.
	 */
	ResetData(data: number | readonly unknown[]): void {
		const count = Array.isArray(data) ? data.length : (data as number);
		const error = this.errorFor(count);
		if (error) {
			engine.platform.console.error(error);
			return;
		}
		this.mDataList = Array.isArray(data) ? data : null;
		this.mDataCount = count;
		this.mIsInitSuccess = true;
		this.layOut();
	}

	/** Scrolls an entry to the upper left of the view, or to the centre if `isCenter` is true. */
	ScrollToIndex(index: number, isCenter = false, seconds = 0): void {
		if (!this.canScroll() || this.mDataCount === 0) return;

		const { mColumns, mRows } = this;
		const [across] = this.axes;
		const entry = remainder(index, this.mDataCount);
		const line = Math.floor(entry / across.lines);
		const indexInLine = entry - line * across.lines;
		const [column, row] = this.growsByRows ? [indexInLine, line] : [line, indexInLine];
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

	/** Scrolls to a point of the content, measured from the upper left corner to the right and down. */
	ScrollToOffset({ x, y }: Point, seconds = 0): void {
		if (!this.canScroll()) return;

		this.ScrollView.scrollToOffset(x, y, seconds);
		if (seconds <= 0) this.updateVisible();
	}

	/** Scrolls to a relative position. 0 is the left or bottom end, 1 is the right or top end. */
	ScrollTo({ x, y }: Point, seconds = 0): void {
		if (!this.canScroll()) return;

		this.ScrollView.scrollToRelative(x, y, seconds);
		if (seconds <= 0) this.updateVisible();
	}

	StopScroll(): void {
		this.ScrollView.stopScroll();
	}

	// ---- internal

	private get ScrollView(): ScrollView {
		this.mScrollView ??= this.node.getComponent(ScrollView) as ScrollView;
		return this.mScrollView;
	}

	private get content(): Node | null {
		return this.ScrollView.content;
	}

	/** True if the list grows row by row, false if it grows column by column. */
	private get growsByRows(): boolean {
		return this.LayoutType === "grid" ? this.axisDirection === "horizontal" : this.LayoutType === "vertical";
	}

	/** Both axes of the list. The list grows along the second axis. */
	private get axes(): [across: ListAxis, along: ListAxis] {
		return this.growsByRows ? [this.mColumns, this.mRows] : [this.mRows, this.mColumns];
	}

	private get paddings() {
		const { isLoop, SpacingX, SpacingY, PaddingLeft, PaddingRight, PaddingTop, PaddingBottom } = this;
		if (isLoop) return { left: SpacingX / 2, right: SpacingX / 2, top: SpacingY / 2, bottom: SpacingY / 2 };
		return { left: PaddingLeft, right: PaddingRight, top: PaddingTop, bottom: PaddingBottom };
	}

	/** Returns why the list cannot show this number of entries. Returns null if there is no problem. */
	private errorFor(count: number): string | null {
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
		if (this.content) this.restoreScroll(this.content);
		return true;
	}

	private layOut(): void {
		const content = this.content as Node;
		this.DisenableComponent(content);
		this.mViewSize = { width: this.node.width, height: this.node.height };
		this.ResetGrid(content);
		this.ResetContentSize(content);
		this.ResetItemList(content);
		this.restoreScroll(content);
		this.UpdateScrollGridOffset();
		this.UpdateAllItemGridInfo(true);
	}

	/** Switches off the content's layouts and widgets. Otherwise they would move the items and resize the content. */
	private DisenableComponent(content: Node): void {
		for (const other of [...content.getComponents(Layout), ...content.getComponents(Widget)]) other.enabled = false;
	}

	/**
	 * Scrolls back to the latest known position, or to the content's anchor point if there is none yet. Does nothing
	 * while the list is scrolling.
	 */
	private restoreScroll(content: Node): void {
		const { ScrollView, mOffset } = this;
		if (ScrollView.isScrolling) return;

		if (mOffset) ScrollView.scrollToOffset(-mOffset.x, mOffset.y);
		else ScrollView.scrollToRelative(content.anchorX, content.anchorY);
	}

	/** Calculates the numbers of columns and rows. */
	private ResetGrid(content: Node): void {
		const { width, height } = (this.mPool as ScrollItemPool).OriginItem;
		const { left, right, top, bottom } = this.paddings;
		const [startX, endX] = this.HorizontalDirection === "leftToRight" ? [left, right] : [right, left];
		const [startY, endY] = this.VerticalDirection === "topToBottom" ? [top, bottom] : [bottom, top];
		const { SpacingX, SpacingY, node, growsByRows } = this;
		this.mColumns = new ListAxis({ item: width, spacing: SpacingX, start: startX, end: endX, view: node.width });
		this.mRows = new ListAxis({ item: height, spacing: SpacingY, start: startY, end: endY, view: node.height });

		const [across, along] = this.axes;
		if (this.LayoutType === "grid") across.lines = across.linesWithin(growsByRows ? content.width : content.height);
		across.nodeLines = Math.min(across.visibleLines, across.lines);
		along.lines = Math.ceil(this.mDataCount / across.lines);
		along.nodeLines = along.visibleLines;
	}

	private ResetContentSize(content: Node): void {
		const [, along] = this.axes;
		const length = along.length * (this.isLoop ? 2 : 1);
		if (this.growsByRows) content.height = length;
		else content.width = length;
	}

	/** Sets how many nodes the list uses: enough to fill the view, but never more than the list has entries. */
	private ResetItemList(content: Node): void {
		const [across, along] = this.axes;
		const inLastLine = Math.min(this.mDataCount - (along.lines - 1) * across.lines, across.nodeLines);
		const count = Math.min(along.nodeLines * across.nodeLines, (along.lines - 1) * across.nodeLines + inLastLine);
		this.mItemList ??= new ScrollLoopItemList(content);
		this.mItemList.SetLength(count, this.mPool as ScrollItemPool);
	}

	/** Updates the items after the content has moved. */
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
		this.mColumns.scrollTo(isFromLeft ? -x : width - this.node.width + x, this.isLoop && !this.growsByRows);
		this.mRows.scrollTo(isFromTop ? y : height - this.node.height - y, this.isLoop && this.growsByRows);
	}

	private UpdateAllItemGridInfo(isForced: boolean): void {
		for (const item of this.mItemList?.Items ?? []) this.UpdateItemGridInfo(item, isForced);
	}

	/** Gives an item its entry and position. Without `isForced`, skips an item that already shows the right entry. */
	private UpdateItemGridInfo(item: ScrollLoopItem, isForced: boolean): void {
		const [across, along] = this.axes;
		const indexInLine = across.lineAt(item.Index % across.nodeLines);
		let line = along.lineAt(Math.floor(item.Index / across.nodeLines));
		// If the last line is incomplete, its unused items show an earlier line, which is outside the view.
		if (!this.isLoop && line * across.lines + indexInLine >= this.mDataCount) line -= along.nodeLines;

		const index = remainder(line * across.lines + indexInLine, this.mDataCount);
		if (!isForced && index === item.DataIndex) return;

		item.SetGridInfo(index, this.growsByRows ? this.placeOf(indexInLine, line) : this.placeOf(line, indexInLine));
		this.mUpdateDirty = true;
	}

	/** Returns the position of an item in the content. */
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

	/** Moves the items that have changed and calls the callback for them. */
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
