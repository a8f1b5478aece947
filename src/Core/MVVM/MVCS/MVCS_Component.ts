import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";
import { Node } from "@/Engine/Scene/Node";
import { MVCS_Container } from "./MVCS_Container";

const NODE_NAME = "[MVCS]";

/** Updates `MVCS_Container` in each frame. */
export class MVCS_Component extends Component {
	static isSingle = true;

	/** Creates this component on a node that stays when the scene changes. */
	static Creat(): void {
		const { scene } = engine;
		const node = scene.find(NODE_NAME) ?? new Node(NODE_NAME);
		scene.persist(node);
		node.setParent(scene.root);
		node.addComponent(MVCS_Component);
	}

	override update(dt: number): void {
		MVCS_Container.OnUpdate(dt);
	}

	override lateUpdate(): void {
		MVCS_Container.OnLateUpdate();
	}

	override onDestroy(): void {
		MVCS_Container.OnDestroy();
	}
}
