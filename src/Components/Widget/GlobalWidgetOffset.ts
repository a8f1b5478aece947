/*
 * Works out once how far content must move away from the top and bottom of the screen. The first
 * read of `Instance` runs the private constructor, which picks one source for the top offset: a
 * mini-game's system info if there is any, otherwise the device's safe area. The bottom offset
 * then follows from the top one. Both values stay fixed afterwards, so later changes of the
 * device's safe area have no effect.
 */
import { engine } from "@/Engine/Running";
import { visibleSize } from "@/Engine/Scene/VisibleSize";

const MINI_GAME_OBJECTS = ["qq", "wx", "qv", "qg"];

interface SystemInfo {
	safeArea?: { top: number };
	statusBarHeight: number;
}

interface MiniGame {
	getSystemInfoSync?(): SystemInfo;
}

/** Space that the device's notch and system bars need at the top and bottom of the screen. */
export class GlobalWidgetOffset {
	private static sInstance: GlobalWidgetOffset | null = null;

	private readonly mCommonTopOffset = 20;
	private readonly mCommonBottomOffset = 34;
	private mTopOffset = 0;
	private mBottomOffset = 0;

	private constructor() {
		const { pixelRatio, system } = engine.platform.device;
		// The first name in the list that yields an object wins. Without any such object the
		// result is undefined, and the choice falls to `system`.
		const miniGame = MINI_GAME_OBJECTS.map((name) => engine.platform.scriptObject(name) as MiniGame).find(Boolean);
		if (miniGame?.getSystemInfoSync) {
			const { safeArea, statusBarHeight } = miniGame.getSystemInfoSync();
			const top = safeArea ? safeArea.top : statusBarHeight;
			// Only the part of the inset above 20 counts, so it never gets negative. With a pixel
			// ratio of 2, a top of 44 gives 48 and a top of 20 gives 0.
			this.mTopOffset = pixelRatio * Math.max(top - this.mCommonTopOffset, 0);
		} else if (system === "iOS") {
			this.mTopOffset = this.readSafeTop();
		} else if (system === "Android") {
			this.mTopOffset = this.readSafeTop() + 50;
		}
		// Needs the final top offset, so it must come after the branches above.
		if (system === "iOS" && this.mTopOffset > 0) this.mBottomOffset = this.mCommonBottomOffset;

		this.log("顶部总偏移：%s", this.mTopOffset);
		this.log("底部总偏移：%s", this.mBottomOffset);
		this.log("缩放大小：%s", pixelRatio);
	}

	static get Instance(): GlobalWidgetOffset {
		GlobalWidgetOffset.sInstance ??= new GlobalWidgetOffset();
		return GlobalWidgetOffset.sInstance;
	}

	get TopOffset(): number {
		return this.mTopOffset;
	}

	get BottomOffset(): number {
		return this.mBottomOffset;
	}

	/** Returns the height of the notch or system bar at the top of the screen, in design units. */
	private readSafeTop(): number {
		const { safeArea, screen } = engine.platform.device;
		const scale = visibleSize(screen).width / screen.width;
		const { top, bottom, left, right } = safeArea;
		// Width and height only go to the log. The result depends on `top` alone.
		const width = (screen.width - left - right) * scale;
		const height = (screen.height - top - bottom) * scale;
		this.log("安全区域->x:%s,y:%s,w:%s,h:%s", left * scale, top * scale, width, height);
		return top * scale;
	}

	private log(text: string, ...values: number[]): void {
		engine.platform.console.log(`%c${text}`, "color:green", ...values);
	}
}
