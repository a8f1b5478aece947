import type { GMCommand } from "@/Components/GMComponent/GMPanel";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowType } from "@/Datas/TableConfig";
import { Managers } from "@/Logics/Managers/Managers";
import type { GM } from "./GM";

/** Console commands, each with the names of its parameters. */
const PARAMETERS: [command: keyof GM, ...values: string[]][] = [
	["增加体力", "数量"],
	["修改道具数量", "道具", "数量"],
	["设置玩家等级", "等级"],
	["设置玩家等级及经验", "等级", "经验"],
	["直接添加英雄", "英雄"],
	["直接投放斗兽场怪物", "怪物"],
	["修改怪物在斗兽场数量", "怪物", "数量"],
	["添加市场战利品", "战利品", "数量"],
	["神秘商人道具满"],
	["驿站马车满"],
	["完成当前新手任务"],
	["完成到指定id的新手任务_从零开始", "序号"],
	["完成当前宝箱任务"],
	["完成所有每日任务"],
	["完成所有七日任务"],
	["完成所有成就任务"],
	["完成当前升级任务"],
	["周月卡广告次数"],
	["周月卡结束"],
	["关闭新手引导"],
	["清空数据"],
];

/** Returns all console commands for the command panel, and a command that opens the window `WinTest`. */
export function commandList(console: GM): GMCommand[] {
	const openSample = { name: "打开测试窗口", func: () => BFW.UIMgr.Open(EnumWindowType.eTest) };
	return [...PARAMETERS.map(([command, ...values]) => commandFor(console, command, values)), openSample];
}

function commandFor(console: GM, command: keyof GM, values: string[]): GMCommand {
	const run = console[command] as (...values: number[]) => void;
	return {
		name: [command, values.join(" ")].join("\n").trim(),
		valueType: values.length === 0 ? undefined : values.length === 1 ? "number" : "text",
		func: (text) => {
			const numbers = numbersIn(text);
			if (numbers.length === values.length) run.apply(console, numbers);
			const answer = numbers.length === values.length ? "已执行" : `请输入${values.join("和")}`;
			Managers.FlutterMsgMgr.ShowOneInCenter(answer);
		},
	};
}

/**
 * Returns the numbers in a text, such as 2 and 500 for "2 500" or "2,500". Returns an empty list if the text contains
 * anything else.
 */
function numbersIn(text: string): number[] {
	const words = text.split(/[\s,，]+/).filter((word) => word !== "");
	const numbers = words.map(Number);
	return numbers.every(Number.isFinite) ? numbers : [];
}
