/*
 * Finds or builds the node and component that play sounds, for one of two kinds of playback.
 * `Create` reuses what the canvas already has under the kind's name, so repeated calls don't pile
 * up nodes. It also records the component, which is how `Destroy` knows what to remove.
 */
import { engine } from "@/Engine/Running";
import { Node } from "@/Engine/Scene/Node";
import type { BFW_ABS_AudioComponentGroup } from "./BFW_ABS_AudioComponentGroup";
import { BFW_AudioEngineGroup } from "./BFW_AudioEngineGroup";
import { BFW_AudioSourcesGroup } from "./BFW_AudioSourcesGroup";

/** Creates the components that play sounds. Their nodes stay when the scene changes. */
export class BFW_AudioComponentGroup {
	private static readonly sAudioComponentGroupDic = new Map<string, BFW_ABS_AudioComponentGroup>();

	static Create(isUseAudioSource: boolean): BFW_ABS_AudioComponentGroup {
		const name = isUseAudioSource ? "[AudioSourcesGroup]" : "[AudioEngineGroup]";
		const type: new () => BFW_ABS_AudioComponentGroup = isUseAudioSource ? BFW_AudioSourcesGroup : BFW_AudioEngineGroup;
		// The node outlives `Destroy`, so a later call can find it here and needs no second one.
		const node = engine.scene.canvas.find(name) ?? BFW_AudioComponentGroup.createNode(name);
		const group = node.getComponent(type) ?? node.addComponent(type);
		BFW_AudioComponentGroup.sAudioComponentGroupDic.set(name, group);
		return group;
	}

	/** Destroys the components, but not their nodes. */
	static Destroy(): void {
		for (const group of BFW_AudioComponentGroup.sAudioComponentGroupDic.values()) group.destroy();
		// Forgets the destroyed components, so that another call doesn't destroy them again.
		BFW_AudioComponentGroup.sAudioComponentGroupDic.clear();
	}

	private static createNode(name: string): Node {
		const node = new Node(name);
		engine.scene.persist(node);
		node.setParent(engine.scene.canvas);
		return node;
	}
}
