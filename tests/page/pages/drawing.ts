/*
 * Builds a scene in which each group of blocks shows one drawing feature: rotation, opacity,
 * order, material, masks, visibility and text. `open` starts the engine, places the blocks and
 * waits some frames, which resolves `window.drawn`. `window.change` exists only from then on, so
 * callers must await `drawn` first. It changes the same nodes, so it is meant for a single call.
 */
import { NO_CONTENT } from "@/Engine/Assets/Content";
import { startBrowserEngine } from "@/Engine/Browser/startBrowserEngine";
import { Picture } from "@/Engine/Pictures/Picture";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { Texture } from "@/Engine/Pictures/Texture";
import { Node } from "@/Engine/Scene/Node";
import { Mask } from "@/Engine/Shapes/Mask";
import { Font } from "@/Engine/Text/Font";
import { Label } from "@/Engine/Text/Label";

declare global {
	interface Window {
		/** Resolves when the first scene is visible. */
		drawn: Promise<void>;
		/** Changes the scene, and resolves when the changes are visible. */
		change(): Promise<void>;
	}
}

const WHITE = picture([255, 255, 255, 255]);
const RED = picture([255, 0, 0, 255]);

function picture(pixel: number[]): Picture {
	// Four equal pixels of four bytes each fill the 2 by 2 texture.
	return new Picture(new Texture(2, 2, new Uint8Array([pixel, pixel, pixel, pixel].flat())));
}

async function open(): Promise<void> {
	const content = { ...NO_CONTENT, art: ["main_resources"] };
	const engine = await startBrowserEngine(document.getElementById("game") as HTMLElement, content);
	const block = (
		x: number,
		y: number,
		{ size = 40, color = 0xffffff, parent = engine.scene.canvas, image = WHITE } = {},
	) => {
		const node = new Node("block");
		node.setPosition(x, y);
		node.setSize(size, size);
		node.color = color;
		node.addComponent(Sprite).picture = image;
		node.setParent(parent);
		return node;
	};

	const turned = block(-300, 500, { color: 0x0000ff });
	turned.angle = 90;
	// The child's place is relative to its parent: turned by 90 degrees, (50, 0) ends up 50 units
	// above the parent, at (-300, 550).
	const child = block(50, 0, { parent: turned });

	const faded = block(0, 500);
	// 51 of 255 is a fifth, so white on black becomes 0x33 in each colour part. The child below
	// fades with its parent.
	faded.opacity = 51;
	const fadedChild = block(0, 60, { parent: faded });

	const above = block(200, 500, { color: 0x00ff00 });
	const below = block(210, 500, { color: 0xff00ff });
	// The blocks overlap from x = 190 to 220. Without this order, the block added later would
	// cover the first one.
	above.order = 1;

	block(300, 500, { image: RED });
	const gray = block(300, 440, { image: RED }).getComponent(Sprite) as Sprite;
	gray.material = "sprite-gray";

	const masked = block(-300, 300, { size: 100, color: 0x0000ff });
	const mask = masked.addComponent(Mask);
	// Reaches from x = -280 to -220, but the mask ends at -250, so the right half is cut off.
	block(50, 0, { size: 60, parent: masked });

	const hollow = block(0, 300, { size: 100 });
	const hole = hollow.addComponent(Mask);
	hole.byShapes = true;
	hole.isInverted = true;
	// The hole reaches from x = 0 to 40 within a block that reaches from -50 to 50.
	hole.circle(20, 0, 20);
	hole.fill();

	const hidden = block(200, 300, { color: 0xff0000 });
	const hiddenChild = block(60, 0, { color: 0xff0000, parent: hidden });
	hidden.active = false;

	const text = new Node("text");
	text.setParent(engine.scene.canvas);
	const label = text.addComponent(Label);
	const fonts = await engine.assets.loadBundle("main_resources");
	label.font = (await fonts.load("Fonts/Title", Font)).asset; // The machine may have no font with Chinese characters.
	label.fontSize = 60;
	label.text = "登入"; // This font contains only the characters for the start of the game, such as these two.

	const drawn = async () => {
		for (let frame = 0; frame < 4; frame++) await engine.waits.nextFrame();
	};
	window.change = async () => {
		hidden.color = 0x00ff00;
		hiddenChild.color = 0x0000ff;
		// Draws frames while the block is still hidden, so the new colours must survive until it
		// becomes visible.
		await drawn();
		hidden.active = true;
		// The child keeps its relative place (50, 0), so it moves to (50, 500) and takes on the
		// new parent's opacity.
		child.setParent(faded);
		fadedChild.detach();
		below.order = 2;
		gray.material = "sprite-normal";
		mask.destroy();
		label.text = "";
		await drawn();
	};
	await drawn();
}

window.drawn = open();
