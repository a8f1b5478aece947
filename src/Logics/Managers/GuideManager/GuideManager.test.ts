/*
 * Drives a `GuideManager` whose display, uploads and windows only write entries into `log`, with
 * small guide tables. A test first loads saved progress with `SyncNetGuideData`, which also
 * creates the replaced parts, and then calls `LaunchGuide`, `HandleGuide` or `TriggerCurSubGuide`.
 * The tests compare the current ids, the order of the log and whether touches are blocked.
 */
import { beforeEach, describe, expect, test } from "vitest";
import { TableTool } from "@/Datas/TableConfig";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { GuideManager, type GuideParts } from "./GuideManager";

/**
 * Condition of kind 1, which is met if the event's value `default` equals "WinHud".
 */
const HUD = "1:==|default|WinHud";
const main = (main_id: number, trigger_condition: string) => ({ main_id, trigger_condition, show_condition: "" });
const step = (sub_id: number, more = {}) => ({
	sub_id,
	trigger_condition: "",
	show_condition: "",
	launch_backtrack_guide_id: 0,
	launch_skip_guide_ids: [],
	next_sub_guide_ids: [],
	...more,
});

/**
 * The last step of guide 100 starts in the window "WinLevel". Guide 200 starts in the window "WinShop". Guide 300 starts
 * at the end of guide 200.
 */
const TABLES = {
	TMainGuide: {
		100: main(100, HUD),
		200: main(200, "1:==|default|WinShop"),
		300: main(300, "4:==|default|200"),
	},
	TSubGuide: {
		101: step(101),
		102: step(102, { launch_backtrack_guide_id: 101 }),
		103: step(103, { launch_backtrack_guide_id: 100 }),
		104: step(104, { launch_skip_guide_ids: [105], next_sub_guide_ids: [105] }),
		105: step(105, { trigger_condition: "1:==|default|WinLevel" }),
		201: step(201),
		301: step(301),
	},
	TGuideLaunchJumpTo: { 102: { id: 102, go_scene: 0, go_window1: "WinShop", open_param1: "", go_window2: "" } },
};

/** Guide manager without a game. */
class Guide extends GuideManager {
	readonly log: (string | number)[] = [];
	isMasked = false;

	protected override CreateParts(): GuideParts {
		// The entry is added as soon as the function is called, so the log shows the order of the
		// calls.
		const logCall =
			(what: string) =>
			async (id: number | string = "") =>
				void this.log.push(`${what} ${id}`.trim());
		return {
			mDisplay: { Show: logCall("show"), Hide: async () => {} },
			mUpload: { UploadMainGuide: logCall("guide"), UploadSubGuide: logCall("done") },
			mReport: { ReportSubGuide: () => {} },
			mMask: {
				ShowGuideMask: () => {
					this.isMasked = true;
				},
				HideGuideMask: () => {
					this.isMasked = false;
				},
			},
		};
	}

	override async OpenWindow(key: string): Promise<void> {
		this.log.push(`open ${key}`);
	}

	/**
	 * Puts the event's first value under the name `default`, which the trigger conditions in
	 * `TABLES` refer to.
	 */
	override GetTriggerConditionInput = () => ({
		FixedInputObj: (_kind: string, value: unknown) => ({ default: value }),
	});
	override GetShowConditionInput = () => ({ FixedInputObj: () => ({}) });
}

let run: HeadlessRun;
let guide: Guide;

beforeEach(() => {
	run = new HeadlessRun();
	TableTool.InitJson(TABLES);
	guide = new Guide();
	// Must be set before `SyncNetGuideData`, which otherwise loads nothing.
	guide.IsOpenGuide = true;
});

describe("after a restart", () => {
	// `saved` holds the last guide, the started guides and the finished steps. `isResumed` is the
	// expected result of `LaunchGuide`, true if omitted. The result is also true if a following
	// guide starts right away, as with step 301.
	test.each([
		{ why: "a new player: the first guide starts", saved: [0, [], []], next: 101, isResumed: false },
		{ why: "an unfinished guide continues", saved: [100, [100], [101]], next: 102 },
		{
			why: "a step that leads back is repeated",
			saved: [100, [100], [101, 102]],
			next: 102,
		},
		{
			why: "a step can lead back to the beginning",
			saved: [100, [100], [101, 102, 103]],
			next: 101,
		},
		{ why: "no finished step: the guide restarts", saved: [100, [100], []], next: 101 },
		{
			why: "a finished guide does not start again",
			saved: [100, [100], [101, 102, 103, 104, 105]],
			next: 0,
			isResumed: false,
		},
		{
			why: "the game was closed between two guides: the following guide starts",
			saved: [200, [100, 200], [201]],
			next: 301,
		},
		{ why: "a removed guide is ignored", saved: [900, [900], [901]], next: 101, isResumed: false },
	] as const)("$why", async ({ saved: [mainId, guides, steps], next, ...rest }) => {
		guide.SyncNetGuideData(mainId, guides, steps);
		expect(await guide.LaunchGuide()).toBe("isResumed" in rest ? rest.isResumed : true);
		await guide.HandleGuide("1", "WinHud");
		expect(guide.CurSubGuideId).toBe(next);
	});

	test("the window opens in which an interrupted guide continues", async () => {
		// The last finished step 102 belongs to guide 100, so `JumpTo` gets 102 and not 100, and
		// finds the row with "WinShop".
		guide.SyncNetGuideData(100, [100], [101, 102]);
		await guide.LaunchGuide();
		expect(guide.log).toEqual(["open WinShop"]);
	});
});

test("further events are ignored while a step is shown, and each step is saved once", async () => {
	guide.SyncNetGuideData(0, [], []);
	expect(await guide.HandleGuide("1", "WinHud")).toBe(true);
	expect(await guide.HandleGuide("1", "WinShop")).toBe(false);
	await guide.TriggerSubGuide(102);
	expect(guide.CurSubGuideId).toBe(101);

	// The first call sets the current step to 0 before it waits, so the second call returns at
	// once and step 101 is saved once.
	await Promise.all([guide.TriggerCurSubGuide(), guide.TriggerCurSubGuide()]);
	expect(guide.log).toEqual(["guide 100", "show 101", "done 101", "show 102"]);
	expect([guide.IsFinishGuideId(100), guide.IsFinishGuideId(101), guide.IsFinishGuideId(102)]).toEqual([
		true,
		true,
		false,
	]);
});

test("a guide that starts while the last step of another guide closes keeps running", async () => {
	guide.SyncNetGuideData(100, [100], [101, 102, 103, 104]);
	await guide.HandleGuide("1", "WinLevel");
	const end = guide.TriggerCurSubGuide();
	// Arrives while the first call still waits for the display to hide. Guide 200 becomes the
	// current guide, so the end of guide 100 must not reset the id to 0.
	guide.HandleGuide("1", "WinShop");
	await end;
	expect([guide.CurMainGuideId, guide.CurSubGuideId]).toEqual([200, 201]);
});

test("the next step does not begin: touches are allowed again, and another guide can start", async () => {
	guide.SyncNetGuideData(100, [100], [101, 102, 103]);
	// Step 103 leads back to the beginning, so the guide runs again from step 101.
	await guide.HandleGuide("1", "WinHud");
	for (const _step of [101, 102, 103, 104]) {
		guide.TriggerCurSubGuide(); // after step 104, the guide waits for the window "WinLevel"
		await run.step();
	}
	expect([guide.CurMainGuideId, guide.CurSubGuideId, guide.isMasked]).toEqual([100, 0, true]);
	await guide.HandleGuide("1", "WinShop");
	expect(guide.CurSubGuideId).toBe(0);

	// Longer than the timeout of 6 s, after which the manager unblocks touches and marks the guide
	// as hanging, so that another guide can start.
	await run.run(7, 0.1);
	expect(guide.isMasked).toBe(false);
	await guide.HandleGuide("1", "WinShop");
	expect(guide.CurSubGuideId).toBe(201);
});

test("no guide starts while the guide is turned off", async () => {
	// Turned off before the progress is loaded, so the manager has no `GuideCheck` and
	// `HandleGuide` returns false.
	guide.IsOpenGuide = false;
	guide.SyncNetGuideData(100, [100], [101]);
	expect([await guide.LaunchGuide(), await guide.HandleGuide("1", "WinHud"), guide.IsMainGuiding]).toEqual([
		false,
		false,
		false,
	]);
});
