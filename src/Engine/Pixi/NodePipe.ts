import { ExtensionType, type InstructionSet, type Renderer, type RenderPipe } from "pixi.js";
import type { NodeView } from "./NodeView";

/** Passes the parts of the views to the renderer's batcher. */
export class NodePipe implements RenderPipe<NodeView> {
	static extension = { type: [ExtensionType.WebGLPipes], name: "node" } as const;

	constructor(private readonly renderer: Renderer) {}

	addRenderable(view: NodeView, instructions: InstructionSet): void {
		view.isRebuilt = false;
		for (const part of view.parts) this.renderer.renderPipes.batch.addToBatch(part, instructions);
	}

	updateRenderable(view: NodeView): void {
		for (const part of view.parts) part._batcher.updateElement(part);
	}

	/** Returns whether the renderer must build its buffers again. */
	validateRenderable(view: NodeView): boolean {
		return view.isRebuilt || view.parts.some((part) => !part._batcher.checkAndUpdateTexture(part, part.texture));
	}

	destroy(): void {}
}
