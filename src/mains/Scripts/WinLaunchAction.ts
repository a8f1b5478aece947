/*
 * Lets the launch window's bar run full before closing: the tween is awaited, so the returned
 * promise stays pending until it settles.
 */
import type { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { BFW_WindowAction_Constructor } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowAction_Constructor";
import type { ProgressBar } from "@/Engine/Pictures/ProgressBar";
import { tween } from "@/Engine/Tween/Tween";
import type { WinLaunchBehavior } from "./WinLaunchBehavior";

/** Closing animation of the launch window: fills the progress bar. */
export class WinLaunchAction extends BFW_WindowAction_Constructor {
	override async PlayCloseAction(): Promise<void> {
		// `Window` must be set before this runs, which `WinLaunch.OnLoad` does.
		const { ProgressBar_Load } = (this.Window as BFW_Window<WinLaunchBehavior>).Behavior;
		await tween<ProgressBar>(ProgressBar_Load).to(1, { fill: 1 }).start();
	}
}
