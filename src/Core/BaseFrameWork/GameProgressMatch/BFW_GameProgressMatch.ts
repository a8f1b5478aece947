import { logFailure } from "@/Engine/Log";
import { BFW_Config } from "../Config/BFW_Config";
import { BFW_Debug } from "../Debug/BFW_Debug";
import type { IGameProgress } from "./IGameProgress";

/** Runs the steps of the game's start-up, one after the other. */
export class BFW_GameProgressMatch {
	@BFW_Debug.CreateDebug(BFW_Config.Debug.GameProgressConfig)
	static Debug: BFW_Debug;

	private static sGameProgressDic = new Map<number, IGameProgress>();
	private mCurGameProgressKey: number | undefined;
	private mFailureFunc: ((step: string) => void) | null = null;

	/** Returns a class decorator that creates one instance of the step and registers it under the key. */
	static RegisterGameProgress(key: number) {
		return (_step: new () => IGameProgress, context: ClassDecoratorContext<new () => IGameProgress>) => {
			context.addInitializer(function () {
				BFW_GameProgressMatch.register(key, new this());
			});
		};
	}

	OnInit(): void {
		this.mCurGameProgressKey = undefined;
	}

	OnUpdate(dt: number): void {
		this.current?.OnUpdate(dt);
	}

	OnLateUpdate(): void {}

	OnDispose(): void {
		BFW_GameProgressMatch.sGameProgressDic = new Map();
		this.mCurGameProgressKey = undefined;
	}

	/** Sets the function that is called when a step fails. `step` is the name of the failed step. */
	RegisterFailureFunc(onFailure: (step: string) => void): void {
		this.mFailureFunc = onFailure;
	}

	IsCurGameProgress(key: number): boolean {
		return key === this.mCurGameProgressKey;
	}

	/**
	 * Leaves the current step and enters the step with this key. If a step fails, calls the function set by
	 * `RegisterFailureFunc`.
	 */
	async ChangeProgress(key: number): Promise<void> {
		if (this.IsCurGameProgress(key)) {
			BFW_GameProgressMatch.Debug.Warn(`该游戏流程<${key}>正在运行`);
			return;
		}
		const next = BFW_GameProgressMatch.sGameProgressDic.get(key);
		if (!next) {
			BFW_GameProgressMatch.Debug.Error(`未注册游戏流程<${key}>`);
			return;
		}

		const { current, mCurGameProgressKey: lastKey } = this;
		try {
			await current?.OnLeave();
			this.mCurGameProgressKey = key;
			BFW_GameProgressMatch.Debug.Log(`进入游戏流程<${key}>`);
			await next.OnEnter(lastKey);
		} catch (error) {
			const step = this.IsCurGameProgress(key) ? next : current;
			const name = String(step?.constructor.name);
			logFailure(`the start-up step ${name}`, error);
			this.mFailureFunc?.(name);
		}
	}

	private get current(): IGameProgress | undefined {
		return this.mCurGameProgressKey === undefined
			? undefined
			: BFW_GameProgressMatch.sGameProgressDic.get(this.mCurGameProgressKey);
	}

	private static register(key: number, step: IGameProgress): void {
		if (BFW_GameProgressMatch.sGameProgressDic.has(key)) BFW_GameProgressMatch.Debug.Error(`重复添加游戏流程<${key}>`);
		else BFW_GameProgressMatch.sGameProgressDic.set(key, step);
	}
}
