import { logFailure } from "../Log";
import { Change } from "../Scene/Changes";
import type { Node } from "../Scene/Node";
import { Visual } from "../Scene/Visual";
import { Mask } from "../Shapes/Mask";
import type { Glyphs } from "./Glyphs/Glyphs";
import { NodeView } from "./NodeView";
import { swapRedAndBlue, type ViewPainter } from "./ViewPainter";

/** Keeps the renderer's views up to date with their nodes. Inactive nodes are updated when they become active again. */
export class Views {
	constructor(
		private readonly painter: ViewPainter,
		private readonly glyphs: Glyphs,
	) {}

	/** Updates the view of a changed node. Does nothing if the node is inactive or has no view yet. */
	update(node: Node): void {
		const view = node.view as NodeView | null;
		if (!node.isLive || !view) return;

		if (node.changed === Change.Place) {
			// Fast path for nodes that have only moved, because a frame may contain thousands of them.
			node.changed = 0;
			view.move();
			return;
		}
		for (const child of this.updateOne(node)) this.updateTree(child);
	}

	/** Updates the views of the node and all its active descendants. Returns the node's view. */
	updateTree(node: Node): NodeView {
		this.updateOne(node);
		for (const child of node.children) {
			if (child.active) this.updateTree(child);
		}
		return viewOf(node);
	}

	forget(node: Node): void {
		const view = node.view as NodeView | null;
		view?.maskView?.destroy();
		view?.destroy();
		node.view = null;
	}

	/** Updates the view of this node only. Returns the children that are new in the view and must be updated too. */
	private updateOne(node: Node): Node[] {
		const view = viewOf(node);
		// Measuring a text can change the size of the node. The new size must be painted in the same frame.
		if (node.changed & (Change.Content | Change.Box)) node.sizeOwner?.updateSize();
		const { changed } = node;
		node.changed = 0;

		if (changed & Change.Place) view.move();
		if (changed & Change.Tint) tint(view, node);
		const hasOldLetters = view.glyphResetCount !== this.glyphs.resetCount;
		if (changed & (Change.Content | Change.Box) || hasOldLetters) this.paint(view, node);
		return changed & Change.Children ? arrange(view, node) : [];
	}

	private paint(view: NodeView, node: Node): void {
		view.glyphResetCount = this.glyphs.resetCount;
		const visuals = node.components.filter((one): one is Visual => one instanceof Visual && one.isRunning);
		const mask = visuals.find((visual): visual is Mask => visual instanceof Mask);
		if (view.parts.length > 0 || visuals.length > 0) {
			this.painter.paintOn(view, () => {
				for (const visual of visuals) {
					if (visual !== mask) this.paintVisual(visual);
				}
			});
		}
		if (mask) this.mask(view, mask);
		else if (view.maskView) unmask(view);
	}

	private paintVisual(visual: Visual): void {
		try {
			visual.paint(this.painter);
		} catch (error) {
			logFailure(`painting ${visual.name} on "${visual.node.path}"`, error);
		}
	}

	private mask(view: NodeView, mask: Mask): void {
		const isNew = !view.maskView;
		view.maskView ??= view.addChild(new NodeView());
		this.painter.paintOn(view.maskView, () => this.paintVisual(mask));
		if (!isNew && mask.isInverted === view.isMaskInverted) return;

		view.isMaskInverted = mask.isInverted;
		view.setMask({ mask: view.maskView, inverse: mask.isInverted });
	}
}

function viewOf(node: Node): NodeView {
	if (!node.view) {
		node.view = new NodeView(node);
		node.changed = ~0;
	}
	return node.view as NodeView;
}

function tint(view: NodeView, node: Node): void {
	view.alpha = node.opacity / 255;
	view.visible = node.opacity > 0;
	view.nodeTint = swapRedAndBlue(node.color);
	view.onViewUpdate();
}

/** Updates which child views are drawn, and in which order. Returns the children whose views were added. */
function arrange(view: NodeView, node: Node): Node[] {
	const added: Node[] = [];
	const shown = node.childrenByOrder.filter((child) => child.active);
	for (const [index, child] of shown.entries()) {
		const childView = viewOf(child);
		if (childView.parent !== view) {
			view.addChild(childView);
			added.push(child);
		}
		childView.zIndex = index;
	}
	for (const childView of [...view.children] as NodeView[]) {
		const child = childView.node;
		if (child && (child.parent !== node || !child.active)) view.removeChild(childView);
	}
	return added;
}

function unmask(view: NodeView): void {
	view.mask = null;
	view.maskView?.destroy();
	view.maskView = null;
}
