import { BFW } from "@/Core/BaseFrameWork/BFW";
import type { EventKey } from "@/Core/BaseFrameWork/Event/BFW_Event";
import type { BehaviorOf, OpenArguments, Windows } from "@/Core/BaseFrameWork/UI/Windows";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { tablesFromDisk } from "@/Datas/tablesFromDisk";
import { HeadlessRun, PHONE } from "@/Engine/Headless/HeadlessRun";
import { MemoryStorage } from "@/Engine/Headless/MemoryStorage";
import { seeded } from "@/Engine/Headless/seeded";
import type { TextStorage } from "@/Engine/Platform/TextStorage";
import type { Size } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import { boxInWorld } from "@/Engine/Scene/Space";
import { DESIGN_SIZE } from "@/Engine/Scene/VisibleSize";
import { GameMgr } from "@/Logics/Games/MainScene/GameMgr";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import type { ServerStorageData } from "@/Logics/Managers/NetManager/NetDataStructure";
import type { NetManager } from "@/Logics/Managers/NetManager/NetManager";
import { C_Game } from "@/Logics/MVCS/Control/C_Game";
import { C_Global } from "@/Logics/MVCS/Control/C_Global";
import { M_Build } from "@/Logics/MVCS/Model/M_Build";
import { M_BuildCave } from "@/Logics/MVCS/Model/M_BuildCave";
import { M_BuildSkill } from "@/Logics/MVCS/Model/M_BuildSkill";
import { M_BuildStore } from "@/Logics/MVCS/Model/M_BuildStore";
import { M_Global } from "@/Logics/MVCS/Model/M_Global";
import { M_Skill } from "@/Logics/MVCS/Model/M_Skill";
import { M_Task } from "@/Logics/MVCS/Model/M_Task";
import { M_Worker } from "@/Logics/MVCS/Model/M_Worker";
import { Loads } from "./Loads";
import { startGame } from "./startGame";
import { storedTexts } from "./storedTexts";

type Part<T> = T extends object ? { [Key in keyof T]?: Part<T[Key]> } : T;
/** Any part of the save data. */
export type SavePart = Part<ServerStorageData>;

export interface TownOptions {
	/** What the player has; the rest is as a new player has it. */
	save?: SavePart;
	/** The device of an earlier town: the game starts anew with what it kept. */
	storage?: TextStorage;
	/** The device's clock at the start. */
	now?: number;
	/** The player is led by the hand, once the town is entered. */
	isGuided?: boolean;
	/** Of chance. */
	seed?: number;
	/** In points; as the design is, unless another is named. */
	screen?: Size;
}

/** A whole game without a screen: time moves by hand, chance is seeded, and the storage is the memory. */
export class Town {
	readonly storage: TextStorage;
	private readonly loads = new Loads();
	private readonly headless: HeadlessRun;

	private constructor({ save = {}, storage = new MemoryStorage(), now, seed = 1, screen }: TownOptions) {
		for (const [key, text] of Object.entries(storedTexts(save))) storage.set(key, text);
		this.storage = storage;
		const { files, content } = this.loads;
		const device = { ...PHONE, screen: screen ?? DESIGN_SIZE };
		this.headless = new HeadlessRun({ storage, files, device, random: seeded(seed) }, content);
		if (now !== undefined) this.clock.shift(now - this.clock.now());
	}

	/** The game has started when this resolves. */
	static async open(options: TownOptions): Promise<Town> {
		const town = new Town(options);
		await startGame(tablesFromDisk);
		if (options.isGuided) syncGuide();
		return town;
	}

	/** As the game does after the login: the scene starts, bars and HUD open, and an unfinished guide goes on. */
	async enter(): Promise<void> {
		await import("@/Logics/Logics");
		const { GameProgress_Menu } = await import("@/Logics/GameProgresses/GameProgress_Menu");
		await this.during(new GameProgress_Menu().OnEnter(), 0.1);
	}

	/** Heroes come, and walk from building to building. The scene starts in frames of so many seconds. */
	openGate(frame = 0): Promise<void> {
		return this.during(GameMgr.Instance.StartGame(), frame);
	}

	/** Opens a window as the game does, and gives what is bound in it. */
	async open<Key extends keyof Windows>(key: Key, ...data: OpenArguments<Key>): Promise<BehaviorOf<Key>> {
		await import("@/Logics/Logics");
		await this.during(BFW.UIMgr.Open(key, ...data), 0.1);
		return this.window(key);
	}

	/** What is bound in a window that is open. */
	window<Key extends keyof Windows>(key: Key): BehaviorOf<Key> {
		const behavior = BFW.UIMgr.IsOpening(key) && BFW.UIMgr.GetWindowBehavior(key);
		if (behavior) return behavior;
		throw new Error(`${key} is not open. The last error was: ${this.console.texts("error").at(-1)}`);
	}

	/** A finger taps on the node, and the game has half a second to answer. */
	async tap(node: Node): Promise<void> {
		if (!node.isLive) throw new Error(`Nobody can tap on "${node.name}": it isn't shown.`);

		await import("@/Logics/Logics"); // any window may open
		const { x, y, width } = boxInWorld(node);
		const isBehindWindow = width >= DESIGN_SIZE.width;
		this.headless.fingers.tap(isBehindWindow ? { x: x + 9, y: y + 9 } : node);
		await this.run(0.5, 0.1);
	}

	/** The live save data. */
	get save(): ServerStorageData {
		return NetData.StorageData;
	}

	get player(): M_Global {
		return Get(M_Global);
	}

	get control(): C_Global {
		return Get(C_Global);
	}

	/** Calls heroes, and monsters into the arena. */
	get guests(): C_Game {
		return Get(C_Game);
	}

	get buildings(): M_Build {
		return Get(M_Build);
	}

	get stores(): M_BuildStore {
		return Get(M_BuildStore);
	}

	get caves(): M_BuildCave {
		return Get(M_BuildCave);
	}

	get workers(): M_Worker {
		return Get(M_Worker);
	}

	get tasks(): M_Task {
		return Get(M_Task);
	}

	get skills(): M_Skill {
		return Get(M_Skill);
	}

	get buildSkills(): M_BuildSkill {
		return Get(M_BuildSkill);
	}

	/** The map with all who walk on it. */
	get scene(): GameMgr {
		return GameMgr.Instance;
	}

	get clock() {
		return this.headless.clock;
	}

	get console() {
		return this.headless.console;
	}

	/** For what is more than a tap. */
	get fingers() {
		return this.headless.fingers;
	}

	readonly request: NetManager["Request"] = (url, ...argument) => Managers.NetMgr.Request(url, ...argument);

	/** Notes these events from now on, each with its arguments. */
	hear(...keys: EventKey[]): unknown[][] {
		const heard: unknown[][] = [];
		for (const key of keys) BFW.EventMgr.On(key as string, (...args) => heard.push([key, ...args]));
		return heard;
	}

	/** One frame, in which whatever the game loads comes at once. */
	async step(seconds?: number): Promise<void> {
		await this.loads.after(this.headless.step(seconds));
	}

	/** The player turns to another application and comes back. */
	async leave(milliseconds: number): Promise<void> {
		await this.loads.after(this.headless.hide(milliseconds));
		this.headless.show();
	}

	/** Plays on, frame by frame. */
	async run(seconds: number, frame = 1 / 60): Promise<void> {
		const frames = Math.round(seconds / frame);
		for (let i = 0; i < frames; i++) await this.step(frame);
	}

	/** Plays on in tenths of a second until it is so. */
	async until(isSo: () => boolean, atMost = 600): Promise<void> {
		for (let time = 0; !isSo(); time += 0.1) {
			if (time > atMost) throw new Error(`After ${atMost} s it is still not so: ${isSo}`);
			await this.step(0.1);
		}
	}

	/** Frames go by until it has come to its end. */
	private async during(event: Promise<unknown>, frame: number): Promise<void> {
		let isOver = false;
		const end = () => {
			isOver = true;
		};
		event.then(end, end);
		while (!isOver) await this.step(frame);
		await event;
	}
}

function syncGuide(): void {
	const { curMainGuideId, curRecordMainGuideIdList, curRecordSubGuideIdList } = NetData.StorageData.guide;
	Managers.GuideMgr.IsOpenGuide = true;
	Managers.GuideMgr.SyncNetGuideData(curMainGuideId, curRecordMainGuideIdList, curRecordSubGuideIdList);
}
