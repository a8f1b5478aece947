/*
 * Checks where pictures are loaded from and which one a sprite keeps when requests overlap. The
 * loaders are mocked, so the tests decide what arrives and when.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { Atlas } from "@/Engine/Pictures/Atlas";
import { Picture } from "@/Engine/Pictures/Picture";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { Texture } from "@/Engine/Pictures/Texture";
import { CommonHelper } from "../CommonHelper";

const picture = new Picture(new Texture());
const atlas = new Atlas(new Map([["coin", picture]]));
let run: HeadlessRun;

beforeEach(() => {
	run = new HeadlessRun();
	BFW.Create();
});

test("a picture can be given as an object, as a path, or as a name in an atlas", async () => {
	const { LoadMgr } = BFW;
	// Single pictures come through `ResourceBundle`, atlases through `LoadMgr` itself, so each
	// route needs its own mock.
	vi.spyOn(LoadMgr.ResourceBundle, "AsyncLoadAsset").mockImplementation(async () => picture as never);
	const load = vi.spyOn(LoadMgr, "AsyncLoadAsset").mockImplementation(async () => atlas as never);
	const { GetSpriteFrame } = CommonHelper;
	const found = [
		await GetSpriteFrame(picture),
		await GetSpriteFrame("Images/coin", ""),
		await GetSpriteFrame("coin", atlas),
		await GetSpriteFrame("coin", "Images"),
		await GetSpriteFrame("coin", "Images", "main_resources"),
	];
	expect(found).toEqual(Array(5).fill(picture));
	// Only the last two requests load an atlas. Without a bundle name, "resources" is used.
	expect(load.mock.calls.map(([bundle]) => bundle)).toEqual(["resources", "main_resources"]);
	// A name missing from the atlas gives null silently. The number 5 is neither atlas nor path,
	// which causes the one error below.
	expect([await GetSpriteFrame("stone", atlas), await GetSpriteFrame("coin", 5 as never)]).toEqual([null, null]);
	expect(run.console.texts("error")).toEqual(["获取图片的参数错误"]);
});

test("two pictures are requested: the sprite keeps the last one, even if the first loads later", async () => {
	let arrive = (_late: Picture) => {};
	const late = new Promise<Picture>((resolve) => {
		// The promise runs this function at once, so `arrive` is already the real resolver when
		// the test calls it.
		arrive = resolve;
	});
	vi.spyOn(BFW.LoadMgr.ResourceBundle, "AsyncLoadAsset").mockReturnValue(late as never);
	const sprite = new Sprite();
	// Not awaited, because this request stays pending until `arrive` is called.
	const first = CommonHelper.SetSpriteFrame(sprite, "Images/slow");
	await CommonHelper.SetSpriteFrame(sprite, picture);
	// Delivers a different picture, so `toBe` would notice if the older request overwrote the
	// newer one.
	arrive(new Picture(new Texture()));
	await first;
	expect(sprite.picture).toBe(picture);
});
