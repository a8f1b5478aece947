import { busySave } from "@tests/busySave";
import { startGame } from "@tests/startGame";
import { storedTexts } from "@tests/storedTexts";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { JsonReader } from "@/Datas/JsonReader";
import { startBrowserEngine } from "@/Engine/Browser/startBrowserEngine";
import { MemoryStorage } from "@/Engine/Headless/MemoryStorage";
import { engine } from "@/Engine/Running";
import { content } from "./content";
import { prepareCommonAssets } from "./prepareCommonAssets";
import "@/Logics/Logics";

/** Opens a window of the game for a player in the middle of it. Nothing is saved. */
export async function showWindow(holder: HTMLElement, key: string, data: unknown): Promise<void> {
	document.title = `${key} · 灯火镇`;
	await startBrowserEngine(holder, content);
	engine.platform.storage = new MemoryStorage(storedTexts(busySave()));
	await startGame(JsonReader.LoadRes);
	await prepareCommonAssets();
	await BFW.UIMgr.Open(key, { Data: data });
	document.body.dataset.window = key; // tells tools that it is there
}
