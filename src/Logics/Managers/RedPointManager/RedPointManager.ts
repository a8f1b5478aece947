import { engine } from "@/Engine/Running";
import type { ABS_RedPoint } from "./Component/ABS_RedPoint";
import { RedPointValue } from "./RedPointValue";

type Placeholders = Readonly<Record<string, string | number>>;

/**
 * Keeps the counters of the red points. Their keys form a tree: a change of "BuildRed.5.Skill" also changes
 * "BuildRed.5" and "BuildRed".
 */
export class RedPointManager {
	private static readonly sRedPointData = new Map<string, RedPointValue>();
	/** Registered red points by their keys. */
	private static readonly sComponentDic = new Map<string, ABS_RedPoint[]>();
	private static readonly sNeedUpdateKey = new Set<string>();
	/** True if a refresh of the red points is planned for the next frame. */
	private static sIsUpdate = false;

	/** Sets the counter of a key. `value` is a number, or a yes/no value that counts as 1 or 0. */
	static UpdateRedPointValue(key: string, value: unknown): void {
		const segments = key.split(".");
		const path = RedPointManager.openPath(segments);
		const difference = (typeof value === "number" ? value : Number(Boolean(value))) - path[path.length - 1].value;
		if (difference === 0) return;

		for (const [index, counter] of path.entries()) {
			counter.value += difference;
			RedPointManager.sNeedUpdateKey.add(segments.slice(0, index + 1).join("."));
		}
		RedPointManager.UpdateRedPointComponent();
	}

	static UpdateRedPointValueWithId(key: string, id: string | number, value: unknown): void {
		RedPointManager.UpdateRedPointValue(RedPointManager.ParseKey(key, { id }), value);
	}

	static UpdateRedPointValueWithCustomKV(key: string, value: unknown, placeholders: Placeholders): void {
		RedPointManager.UpdateRedPointValue(RedPointManager.ParseKey(key, placeholders), value);
	}

	/** Sets the counter of a key with placeholders. "{0}" in the key stands for the first item of the list. */
	static UpdateRedPointValueWithCustomList(key: string, value: unknown, list: readonly (string | number)[]): void {
		RedPointManager.UpdateRedPointValue(RedPointManager.ParseKey(key, Object.fromEntries(list.entries())), value);
	}

	/** Returns the counter of a key. Returns 0 if the key was never set. */
	static GetRedPointValue(key: string): number {
		return RedPointManager.RedPointValue(key)?.value ?? 0;
	}

	static RedPointValue(key: string): RedPointValue | undefined {
		const [first, ...below] = key.split(".");
		let counter = RedPointManager.sRedPointData.get(first);
		for (const segment of below) counter = counter?.children.get(segment);
		if (!counter) {
			engine.platform.console.log(
				`红点Key<${key}>的数据还未初始化，就进行获取，默认返回0，如果希望有值，请在获取前初始化该Key数据`,
			);
		}
		return counter;
	}

	/** Replaces the placeholders in a key. For example, "BuildRed.{id}" becomes "BuildRed.5". */
	static ParseKey(key: string, placeholders: Placeholders): string {
		return Object.entries(placeholders).reduce((text, [name, value]) => text.replace(`{${name}}`, String(value)), key);
	}

	// ---- red points

	static RegisterComponent(redPoint: ABS_RedPoint): void {
		const redPoints = RedPointManager.sComponentDic.get(redPoint.Key);
		if (redPoints) redPoints.push(redPoint);
		else RedPointManager.sComponentDic.set(redPoint.Key, [redPoint]);
		redPoint.Update();
	}

	static UnRegisterComponent(redPoint: ABS_RedPoint): void {
		const redPoints = RedPointManager.sComponentDic.get(redPoint.Key) ?? [];
		const others = redPoints.filter((other) => other !== redPoint);
		if (others.length > 0) RedPointManager.sComponentDic.set(redPoint.Key, others);
		else RedPointManager.sComponentDic.delete(redPoint.Key);
	}

	/** Refreshes all changed red points in the next frame. */
	private static async UpdateRedPointComponent(): Promise<void> {
		if (RedPointManager.sIsUpdate) return;

		RedPointManager.sIsUpdate = true;
		await engine.waits.nextFrame();
		const keys = [...RedPointManager.sNeedUpdateKey];
		RedPointManager.sNeedUpdateKey.clear();
		RedPointManager.sIsUpdate = false;
		for (const key of keys) {
			for (const redPoint of RedPointManager.sComponentDic.get(key) ?? []) redPoint.Update();
			engine.platform.console.log(`红点更新：key:${key},value:${RedPointManager.GetRedPointValue(key)}`);
		}
	}

	/** Returns the counters from the first segment of a key to the last. Creates missing counters. */
	private static openPath(segments: readonly string[]): RedPointValue[] {
		let siblings = RedPointManager.sRedPointData;
		return segments.map((segment) => {
			const counter = siblings.get(segment) ?? new RedPointValue();
			siblings.set(segment, counter);
			siblings = counter.children;
			return counter;
		});
	}
}
