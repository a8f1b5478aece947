/*
 * Checks both jobs of `SimpleAssets` in headless runs: the default font for texts and the shared
 * atlas. The font patch sits on `TextView.prototype` and outlives a run, so the font test must be
 * the first here to load a `SimpleAssets` with a font.
 */
import { expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { Atlas } from "@/Engine/Pictures/Atlas";
import { Picture } from "@/Engine/Pictures/Picture";
import { Texture } from "@/Engine/Pictures/Texture";
import { Node } from "@/Engine/Scene/Node";
import { Font } from "@/Engine/Text/Font";
import { Label } from "@/Engine/Text/Label";
import { RichText } from "@/Engine/Text/RichText";
import type { TextView } from "@/Engine/Text/TextView";
import { SimpleAssets } from "./SimpleAssets";

const font = (name: string) => new Font(name, { file: "", family: name, advances: {}, missing: 1, lineHeight: 1 });
const atlas = (...names: string[]) => new Atlas(new Map(names.map((name) => [name, new Picture(new Texture())])));

test("texts without a font get the first font that was set; other texts keep their own font", () => {
	const { canvas } = new HeadlessRun().engine.scene;
	const [first, own] = [font("first"), font("own")];
	// Both components load, but the static flag in `HockLabel` makes the second one return before
	// it patches anything.
	for (const one of [first, font("second")]) {
		canvas.addComponent(SimpleAssets, (assets) => {
			assets.Font = one;
		});
	}
	const types: (new () => TextView)[] = [Label, RichText, Label];
	const texts = types.map((type, index) => {
		const node = new Node("text");
		node.setParent(canvas);
		return node.addComponent(type, (text) => {
			// Set before the text loads, so that the `??=` in the patched `onLoad` finds a font
			// and keeps it.
			if (index === 2) text.font = own;
		});
	});
	expect(texts.map((text) => text.font)).toEqual([first, first, own]);
});

test("the shared atlas finds a picture in the first atlas that has it", () => {
	const { canvas } = new HeadlessRun().engine.scene;
	const [items, goods] = [atlas("coin"), atlas("coin", "wine")];
	canvas.addComponent(SimpleAssets, (assets) => {
		assets.SpriteAtlas_prop = [items];
	});
	const { SpriteAtlas } = SimpleAssets.Instance;
	expect(SpriteAtlas.getSpriteFrame("wine")).toBeNull();
	// Adds to the end of the list, so "coin" still comes from `items`, while "wine" is now found
	// in `goods`.
	SpriteAtlas.AddSpriteAtlas(goods);
	expect(SpriteAtlas.getSpriteFrame("wine")).toBe(goods.getSpriteFrame("wine"));
	expect(SpriteAtlas.getSpriteFrame("coin")).toBe(items.getSpriteFrame("coin"));
});
