import { TGuideLaunchJumpTo } from "@/Datas/TableConfig";

/** Where a guide goes on after a restart. */
export class GuideJumpToInfo {
	id = 0;
	goScene = 0;
	goWindow1 = "";
	openParam1 = "";
	goWindow2 = "";
	openParam2 = "";
}

/** What it needs of the guide's manager. */
interface Opener {
	OpenScene(scene: number): Promise<void>;
	OpenWindow(key: string, param: string): Promise<void>;
}

/** Opens the windows in which a guide goes on that the player had left. */
export class GuideJumpTo {
	private mCurJumpTo: GuideJumpToInfo | null = null;

	constructor(private readonly mManager: Opener) {}

	/** The latest one. */
	get CurJumpTo(): GuideJumpToInfo | null {
		return this.mCurJumpTo;
	}

	/** Resolves when they are open. */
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
