/*
 * Checks how `LaunchSetting` combines the global `LaunchConfig` record with the fields stored in
 * the scene, and how `GameSetting` derives ads and reports from the result. Each case builds a
 * headless engine and a node with both components, then reads the getters.
 */
import { expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { Node } from "@/Engine/Scene/Node";
import { EnumEnvironmentType, EnumMiniPlatformType, EnumWebPlatformType } from "./Define_Launch";
import { GameSetting } from "./GameSetting";
import { LaunchSetting } from "./LaunchSetting";

interface Case {
	why: string;
	config?: Record<string, string>;
	scene?: Partial<LaunchSetting>;
	/**
	 * Expected `EnvironmentKey` and `PlatformTypeKey`, joined by a slash. The second part is empty
	 * if the enum has no member with that number.
	 */
	platform: string;
	version?: string;
	/**
	 * Expected value of both `IsOpenAD` and `IsOpenReport`. They turn on if the run is online,
	 * which is the default, and the platform key is not "Default".
	 */
	hasAds?: boolean;
}

// For example, platform "0" is parsed to 0, so the getter falls back to the stored web platform,
// `Editor`. Platform "9" is kept, but has no key, so it does not count as the default platform and
// ads are on.
test.each<Case>([
	{ why: "a web page without settings", platform: "Web/Default" },
	{
		why: "the publisher's app",
		config: { Environment: "3", Platform: "2", IsOnline: "true", AppVersion: "0.0.3" },
		platform: "NativeAndroid/Kelvorant",
		version: "0.0.3",
		hasAds: true,
	},
	{
		why: "a test build of the publisher's app",
		config: { Environment: "3", Platform: "2", IsOnline: "false" },
		platform: "NativeAndroid/Kelvorant",
	},
	{
		why: "a mini-game chosen in the scene",
		scene: { mEnvironment: EnumEnvironmentType.Mini, mMiniPlatformType: EnumMiniPlatformType.WeChat },
		platform: "Mini/WeChat",
		hasAds: true,
	},
	{
		why: "the platform belongs to the configured environment, not to the scene's",
		config: { Environment: "1", Platform: "$Platform$" },
		scene: { mEnvironment: EnumEnvironmentType.Mini, mMiniPlatformType: EnumMiniPlatformType.WeChat },
		platform: "Web/Default",
	},
	{
		why: "platform 0 counts as not set",
		config: { Environment: "1", Platform: "0" },
		scene: { mWebPlatformType: EnumWebPlatformType.Editor },
		platform: "Web/Editor",
		hasAds: true,
	},
	{
		why: "a platform that does not exist",
		config: { Environment: "3", Platform: "9" },
		platform: "NativeAndroid/",
		hasAds: true,
	},
])("$why: the platform is $platform", ({ config, scene = {}, platform, version = "-.-.-", hasAds = false }) => {
	const { engine } = new HeadlessRun({ scriptObject: (name) => (name === "LaunchConfig" ? config : undefined) });
	const start = new Node();
	// The scene's fields must be set before `onLoad`, which derives the platform number from them.
	const setting = start.addComponent(LaunchSetting, (one) => Object.assign(one, scene));
	const game = start.addComponent(GameSetting);
	start.setParent(engine.scene.canvas);
	expect(`${setting.EnvironmentKey}/${setting.PlatformTypeKey}`).toBe(platform);
	expect(setting.VisibleVersion).toBe(`App: ${version}`);
	expect(game).toMatchObject({ IsOpenAD: hasAds, IsOpenReport: hasAds });
});
