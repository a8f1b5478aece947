import { engine } from "@/Engine/Running";
import type { ShareParam } from "../../Base/records";
import { type GameRecorder, qv } from "./QVApi";

export interface RecordParam {
	/** Length of the recording, in the platform's own unit. */
	Duration: number;
	OnStartRecordEvent?(): void;
	/** Called when the recording pauses, also if the device has interrupted the recording. */
	OnPauseRecordEvent?(): void;
	/** Called when the recording continues, also after an interruption by the device. */
	OnResumeRecordEvent?(): void;
	/** Called when the recording has ended. The video can be shared from now on. */
	OnStopRecordEvent?(): void;
	OnErrorRecordEvent?(error: unknown): void;
}

/** Records the screen, trims the video and shares it. */
export class QVRecordVideo {
	private readonly mRecorderManager: GameRecorder;
	private mRecordParam: RecordParam | null = null;
	private mRecordVideoPath = "";

	constructor() {
		this.mRecorderManager = qv().getGameRecorderManager();
		this.RegisterRecordStartEvent();
		this.RegisterRecordPauseEvent();
		this.RegisterRecordResumeEvent();
		this.RegisterRecordStopEvent();
		this.RegisterRecordErrorEvent();
		this.RegisterRecordInterruptionBeginEvent();
		this.RegisterRecordInterruptionEndEvent();
	}

	RecordStart(param: RecordParam): void {
		log("主动录屏开始");
		this.mRecordParam = param;
		this.mRecorderManager.start({ duration: param.Duration });
	}

	RecordPause(): void {
		log("主动录屏暂停");
		this.mRecorderManager.pause();
	}

	RecordResume(): void {
		log("主动录屏继续");
		this.mRecorderManager.resume();
	}

	RecordStop(): void {
		log("主动录屏停止");
		this.mRecorderManager.stop();
	}

	/** Trims the recorded video. The trimmed video replaces the whole video. */
	ClipVideo(): void {
		this.mRecorderManager.clipVideo({
			path: this.mRecordVideoPath,
			success: (answer) => {
				log("剪辑视频成功", answer);
				this.mRecordVideoPath = answer.videoPath;
			},
		});
	}

	/** Shares the recorded video. `Callback` gets true only if the platform reports success. */
	ShareRecordVideo({ Title, ImageUrlId, Query, Callback }: ShareParam): void {
		let isShared = false;
		qv().shareAppMessage({
			channel: "video",
			title: Title,
			templateId: ImageUrlId,
			query: Query,
			extra: { videoPath: this.mRecordVideoPath },
			success: () => {
				isShared = true;
			},
			complete: () => Callback?.(isShared),
		});
	}

	RegisterRecordStartEvent(): void {
		log("注册录制开始事件");
		this.mRecorderManager.onStart((answer) => {
			log("监听回调：开始录屏", answer);
			this.mRecordParam?.OnStartRecordEvent?.();
		});
	}

	RegisterRecordPauseEvent(): void {
		log("注册录制暂停事件");
		this.mRecorderManager.onPause(() => {
			log("监听回调：暂停录屏");
			this.mRecordParam?.OnPauseRecordEvent?.();
		});
	}

	RegisterRecordResumeEvent(): void {
		log("注册录制继续事件");
		this.mRecorderManager.onResume(() => {
			log("监听回调：继续录屏");
			this.mRecordParam?.OnResumeRecordEvent?.();
		});
	}

	RegisterRecordStopEvent(): void {
		log("注册录制停止事件");
		this.mRecorderManager.onStop(({ videoPath }) => {
			log("监听回调：结束录屏");
			engine.platform.console.warn(videoPath);
			this.mRecordVideoPath = videoPath;
			this.mRecordParam?.OnStopRecordEvent?.();
		});
	}

	RegisterRecordErrorEvent(): void {
		log("注册录制时出现错误事件");
		this.mRecorderManager.onError((error) => {
			engine.platform.console.error("监听回调：录屏出现错误:", error);
			this.mRecordParam?.OnErrorRecordEvent?.(error);
		});
	}

	RegisterRecordInterruptionBeginEvent(): void {
		log("注册录制因为受到系统占用而被中断开始事件");
		this.mRecorderManager.onInterruptionBegin(() => {
			log("监听回调：录屏中断开始");
			this.mRecordParam?.OnPauseRecordEvent?.();
		});
	}

	RegisterRecordInterruptionEndEvent(): void {
		log("注册录制因为受到系统占用而被中断结束事件");
		this.mRecorderManager.onInterruptionEnd(() => {
			log("监听回调：录屏中断结束");
			this.mRecordParam?.OnResumeRecordEvent?.();
		});
	}
}

function log(text: string, ...values: unknown[]): void {
	engine.platform.console.log(text, ...values);
}
