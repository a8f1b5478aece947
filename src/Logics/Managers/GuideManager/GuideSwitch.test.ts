/*
 * Checks that the answers of `GuideSwitch` follow from `CurMainGuideId`, with a plain object in
 * place of the guide manager.
 */
import { expect, test } from "vitest";
import { GuideSwitch } from "./GuideSwitch";

test.each([
	{ running: 0, reward: 0, upgrade: 0 },
	{ running: 507500, reward: 507506, upgrade: 507508 },
	{ running: 509500, reward: 509506, upgrade: 509508 },
	{ running: 510500, reward: 510506, upgrade: 510508 },
	{ running: 511000, reward: 511006, upgrade: 511008 },
	{ running: 510000, reward: 0, upgrade: 0 },
])(
	"while guide $running runs, the steps for the level's reward and for the new level are $reward and $upgrade (0: none)",
	({ running, reward, upgrade }) => {
		const guide = new GuideSwitch({ CurMainGuideId: running });
		// The argument is added to the first reward step: 507504 + 2 = 507506. Without a level
		// guide the result stays 0, not 2.
		expect(guide.GetUpgradeMissionRewardGuideId(2)).toBe(reward);
		expect(guide.GetUpgradeGuideId()).toBe(upgrade);
		expect(guide.NeedCheckUpgradeGuide).toBe(upgrade > 0);
		expect(guide.IsFastProduceMonster).toBe(running === 510000);
	},
);
