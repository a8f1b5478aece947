import { logFailure } from "@/Engine/Log";
import { engine } from "@/Engine/Running";
import { C } from "./C";
import { M } from "./M";
import { S } from "./S";

type Script = new () => object;
/** Optional functions that the container calls on its objects. */
type Hooks = Partial<Pick<C, "OnUpdate" | "OnLateUpdate" | "OnUnRegister">>;

/** Holds one instance of each registered model, server and control. `Create` initialises the instances. */
export class MVCS_Container {
	/** Instances by their class, in the order of registration. */
	private static readonly sMVCSDic = new Map<Script, Hooks>();
	/** Instances whose initialisation has not begun. */
	private static sUninitialised: object[] = [];
	private static sIsInitAllOver = false;

	static RegisterMVCS(script: Script): void {
		if (MVCS_Container.sMVCSDic.has(script)) {
			engine.platform.console.error(`重复添加${script.name}`);
			return;
		}
		const mvcs = new script();
		if (!(mvcs instanceof M || mvcs instanceof C || mvcs instanceof S)) {
			engine.platform.console.error("注册类未继承MVCS.Model或MVCS.Control或MVCS.Server");
		}
		MVCS_Container.sMVCSDic.set(script, mvcs);
		MVCS_Container.sUninitialised.push(mvcs);
		if (MVCS_Container.sIsInitAllOver) engine.timers.setTimeout(MVCS_Container.DelayInitMVCS);
	}

	/** Returns the instance of the class. Returns undefined if the class is not registered. */
	static GetMVCS(script: Script): object | undefined {
		return MVCS_Container.sMVCSDic.get(script);
	}

	/** Initialises all instances. `OnUpdate` begins when all of them are ready. Rejects if one of them fails. */
	static async Create(): Promise<void> {
		MVCS_Container.sIsInitAllOver = false;
		await MVCS_Container.InitMVCS();
		MVCS_Container.sIsInitAllOver = true;
	}

	static OnUpdate(dt: number): void {
		if (MVCS_Container.sIsInitAllOver) MVCS_Container.callAll("OnUpdate", dt);
	}

	static OnLateUpdate(): void {
		if (MVCS_Container.sIsInitAllOver) MVCS_Container.callAll("OnLateUpdate");
	}

	static OnDestroy(): void {
		MVCS_Container.callAll("OnUnRegister");
		MVCS_Container.sIsInitAllOver = false;
		MVCS_Container.sMVCSDic.clear();
		MVCS_Container.sUninitialised = [];
	}

	/** Initialises classes that were registered after `Create` had finished. */
	private static async DelayInitMVCS(): Promise<void> {
		try {
			await MVCS_Container.InitMVCS();
		} catch (error) {
			logFailure("initialising a model or control that was registered late", error);
		}
	}

	/** Initialises all models at the same time, then all servers, then all controls. */
	private static async InitMVCS(): Promise<void> {
		const waiting = MVCS_Container.sUninitialised.splice(0);
		await Promise.all(waiting.filter((mvcs) => mvcs instanceof M).map((model) => model.OnInitData()));
		await Promise.all(waiting.filter((mvcs) => mvcs instanceof S).map(initialise));
		await Promise.all(waiting.filter((mvcs) => mvcs instanceof C).map(initialise));
	}

	private static callAll(hook: keyof Hooks, dt = 0): void {
		for (const [script, mvcs] of MVCS_Container.sMVCSDic) {
			try {
				mvcs[hook]?.(dt);
			} catch (error) {
				logFailure(`${hook} of ${script.name}`, error);
			}
		}
	}
}

function initialise(mvcs: S | C): Promise<void> {
	mvcs.OnObtainMVCS();
	return mvcs.OnInitData().then(() => mvcs.OnRegister());
}
