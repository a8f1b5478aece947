import { MoveButton } from "@/Components/Button/MoveButton";
import { Picture } from "@/Engine/Pictures/Picture";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { Texture } from "@/Engine/Pictures/Texture";
import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";
import type { Point } from "@/Engine/Scene/Geometry";
import { Node } from "@/Engine/Scene/Node";
import { Label } from "@/Engine/Text/Label";
import { GMPanel } from "./GMPanel";

const PICTURE_SIZE = 4;

/** Stores the panel for developer commands and the button that opens the panel. */
export default class GMComponent extends Component {
	static sGM: GMComponent | null = null;

	Panel!: GMPanel;
	Btn!: MoveButton;

	/**
	 * Creates an empty panel and a draggable button. The caller must fill the panel and set its `Button_Open` to the
	 * button's node.
	 */
	static Create(): void {
		const { canvas } = engine.scene;
		const gm = canvas.addComponent(GMComponent);
		GMComponent.sGM = gm;
		gm.Panel = GMComponent.CreateComponent(canvas, "GMPanel", GMPanel);
		gm.Btn = GMComponent.CreateButton(canvas, "Open");
		GMComponent.SetComponentPosition(gm.Panel, { x: 0, y: 0 }, { x: canvas.width, y: canvas.height });
		GMComponent.SetComponentPosition(gm.Btn, { x: 100, y: 100 }, { x: 100, y: 100 });
	}

	static CreateButton(parent: Node, name: string): MoveButton {
		const button = GMComponent.CreateComponent(parent, name, MoveButton);
		button.node.addComponent(Sprite).picture = GMComponent.CreateSpriteFrame(0, 255, 0, 255);
		GMComponent.CreateComponent(button.node, "Label", Label).text = name;
		return button;
	}

	/** Returns a small picture in a single colour. All four values go from 0 to 255. */
	static CreateSpriteFrame(r: number, g: number, b: number, a: number): Picture {
		const pixels = Array.from({ length: PICTURE_SIZE * PICTURE_SIZE }, () => [r, g, b, a]).flat();
		return new Picture(new Texture(PICTURE_SIZE, PICTURE_SIZE, Uint8Array.from(pixels)));
	}

	static CreateComponent(parent: Node, name: string): Node;
	static CreateComponent<T extends Component>(parent: Node, name: string, type: new () => T): T;
	static CreateComponent<T extends Component>(parent: Node, name: string, type?: new () => T): Node | T {
		const node = new Node(name);
		const component = type && node.addComponent(type);
		node.setParent(parent);
		return component ?? node;
	}

	static SetComponentPosition({ node }: Component, { x, y }: Readonly<Point>, size: Readonly<Point>): void {
		node.setPosition(x, y);
		node.setSize(size.x, size.y);
	}
}
