import { engine } from "@/Engine/Running";
import type { ABS_RedPoint } from "./Component/ABS_RedPoint";
import { RedPointValue } from "./RedPointValue";

type Placeholders = Readonly<Record<string, string | number>>;

/**
 * The counters behind the badges on buttons, by keys such as "BuildRed.5.Skill".
 * What changes below a key changes the key as well, so the button of a whole area lights up with anything in it.
 */
export class RedPointManager {
	private static readonly sRedPointData = new Map<string, RedPointValue>();
	/** The badges of each key. */
	private static readonly sComponentDic = new Map<string, ABS_RedPoint[]>();
	private static readonly sNeedUpdateKey = new Set<string>();
	/** The badges will be refreshed in the next frame. */
	private static sIsUpdate = false;

	/** A number, or whether there is something to see. What is set directly replaces what has come from below. */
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

	/** For keys with "{0}", "{1}" and so on. */
	static UpdateRedPointValueWithCustomList(key: string, value: unknown, list: readonly (string | number)[]): void {
		RedPointManager.UpdateRedPointValue(RedPointManager.ParseKey(key, Object.fromEntries(list.entries())), value);
	}

	/** 0 for a key that nobody has set. */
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

	/** Fills in the names that stand in braces. */
	static ParseKey(key: string, placeholders: Placeholders): string {
		return Object.entries(placeholders).reduce((text, [name, value]) => text.replace(`{${name}}`, String(value)), key);
	}

	// ---- badges

	static RegisterComponent(badge: ABS_RedPoint): void {
		const badges = RedPointManager.sComponentDic.get(badge.Key);
		if (badges) badges.push(badge);
		else RedPointManager.sComponentDic.set(badge.Key, [badge]);
		badge.Update();
	}

	static UnRegisterComponent(badge: ABS_RedPoint): void {
		const badges = RedPointManager.sComponentDic.get(badge.Key) ?? [];
		const others = badges.filter((other) => other !== badge);
		if (others.length > 0) RedPointManager.sComponentDic.set(badge.Key, others);
		else RedPointManager.sComponentDic.delete(badge.Key);
	}

	/** Once for all that changes in a frame. */
	private static async UpdateRedPointComponent(): Promise<void> {
		if (RedPointManager.sIsUpdate) return;

		RedPointManager.sIsUpdate = true;
		await engine.waits.nextFrame();
		const keys = [...RedPointManager.sNeedUpdateKey];
		RedPointManager.sNeedUpdateKey.clear();
		RedPointManager.sIsUpdate = false;
		for (const key of keys) {
			for (const badge of RedPointManager.sComponentDic.get(key) ?? []) badge.Update();
			engine.platform.console.log(`红点更新：key:${key},value:${RedPointManager.GetRedPointValue(key)}`);
		}
	}

	/** The counters from the first segment to the last, made where they are missing. */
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
