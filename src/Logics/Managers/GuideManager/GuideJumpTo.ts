import { TGuideLaunchJumpTo } from "@/Datas/TableConfig";

/** Scene and windows that open when a guide continues after a restart. */
export class GuideJumpToInfo {
	id = 0;
	goScene = 0;
	goWindow1 = "";
	openParam1 = "";
	goWindow2 = "";
	openParam2 = "";
}

/** Methods of the guide manager that `GuideJumpTo` uses. */
interface Opener {
	OpenScene(scene: number): Promise<void>;
	OpenWindow(key: string, param: string): Promise<void>;
}

/** Opens the windows in which an interrupted guide continues after a restart. */
export class GuideJumpTo {
	private mCurJumpTo: GuideJumpToInfo | null = null;

	constructor(private readonly mManager: Opener) {}

	/** Scene and windows that were opened for the interrupted guide. Null if there were none. */
	get CurJumpTo(): GuideJumpToInfo | null {
		return this.mCurJumpTo;
	}

	/**
	 * Opens the windows that a guide or a guide step needs after a restart. `TGuideLaunchJumpTo` contains these windows.
	 */
	async JumpTo(guideId: number): Promise<void> {
		const row = TGuideLaunchJumpTo.getConfig(guideId);
		if (!row) return;

		const jump = Object.assign(new GuideJumpToInfo(), {
			id: row.id,
			goScene: row.go_scene,
			goWindow1: row.go_window1,
			openParam1: row.open_param1,
			goWindow2: row.go_window2,
			openParam2: row.open_param2,
		});
		this.mCurJumpTo = jump;
		await Promise.all([
			this.OpenScene(jump.goScene),
			jump.goWindow1 && this.OpenWindow(jump.goWindow1, jump.openParam1),
			jump.goWindow2 && this.OpenWindow(jump.goWindow2, jump.openParam2),
		]);
	}

	OpenScene(scene: number): Promise<void> {
		return this.mManager.OpenScene(scene);
	}

	OpenWindow(key: string, param: string): Promise<void> {
		return this.mManager.OpenWindow(key, param);
	}
}
