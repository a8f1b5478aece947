import { logFailure } from "@/Engine/Log";
import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";
import { Node } from "@/Engine/Scene/Node";
import { BFW_Audio } from "./Audio/BFW_Audio";
import { BFW_Debug } from "./Debug/BFW_Debug";
import { BFW_Decorator } from "./Decorator/BFW_Decorator";
import { BFW_Event } from "./Event/BFW_Event";
import { BFW_GameProgressMatch } from "./GameProgressMatch/BFW_GameProgressMatch";
import { BFW_Http } from "./Http/BFW_Http";
import { BFW_Load } from "./Load/BFW_Load";
import { BFW_LocalStorage } from "./LocalStorage/BFW_LocalStorage";
import { BFW_MultipleNodePool } from "./NodePool/BFW_MultipleNodePool";
import { BFW_Socket } from "./Socket/BFW_Socket";
import { BFW_UI } from "./UI/BFW_UI";

/** Functions that `BFW` calls on its managers. */
interface Manager {
	OnInit?(): void;
	OnUpdate?(dt: number): void;
	OnLateUpdate?(): void;
	OnDispose?(): void;
}

const sManagerClasses = new Map<string, new () => object>();

/**
 * Returns a field decorator. `BFW.Create` puts an instance of the class into the field. The managers are called in the
 * order of their fields.
 */
function managerField<T extends object>(type: new () => T) {
	return (_field: undefined, { name }: ClassFieldDecoratorContext<typeof BFW, T>): void => {
		sManagerClasses.set(String(name), type);
	};
}

/**
 * Gives access to the framework's managers, for example `BFW.UIMgr`. `BFW.Create` creates the managers immediately, so
 * its callers do not need `await`.
 */
export class BFW extends Component {
	static readonly Decorator = BFW_Decorator;

	@managerField(BFW_Audio) static AudioMgr: BFW_Audio;
	@managerField(BFW_UI) static UIMgr: BFW_UI;
	@managerField(BFW_LocalStorage) static LocalStorageMgr: BFW_LocalStorage;
	@managerField(BFW_Event) static EventMgr: BFW_Event;
	@managerField(BFW_Load) static LoadMgr: BFW_Load;
	@managerField(BFW_MultipleNodePool) static NodePoolMgr: BFW_MultipleNodePool;
	@managerField(BFW_Http) static HttpMgr: BFW_Http;
	@managerField(BFW_Socket) static SocketMgr: BFW_Socket;
	@managerField(BFW_GameProgressMatch) static GameProgressMatchMgr: BFW_GameProgressMatch;
	@managerField(BFW_Debug) static Debug: BFW_Debug;

	private static readonly sManagerList: object[] = [];

	/** Creates the managers. Further calls have no effect. */
	static async Create(): Promise<void> {
		const { scene } = engine;
		const node = scene.find("[BaseFrameWork]") ?? new Node("[BaseFrameWork]");
		scene.persist(node);
		node.setParent(scene.root);
		if (!node.getComponent(BFW)) node.addComponent(BFW);
	}

	override onLoad(): void {
		for (const [field, type] of sManagerClasses) {
			const manager = new type();
			Object.assign(BFW, { [field]: manager });
			BFW.sManagerList.push(manager);
		}
		callManagers("OnInit", BFW.sManagerList);
	}

	override update(dt: number): void {
		callManagers("OnUpdate", BFW.sManagerList, dt);
	}

	override lateUpdate(): void {
		callManagers("OnLateUpdate", BFW.sManagerList);
	}

	/** Disposes of the managers. Static fields such as `BFW.UIMgr` keep their values. */
	override onDestroy(): void {
		callManagers("OnDispose", BFW.sManagerList.splice(0));
		sManagerClasses.clear();
	}
}

/** Calls the function on every manager that has it. An error in one manager does not stop the others. */
function callManagers(hook: keyof Manager, managers: readonly object[], dt = 0): void {
	for (const manager of managers) {
		try {
			(manager as Manager)[hook]?.(dt);
		} catch (error) {
			logFailure(`${hook} of ${manager.constructor.name}`, error);
		}
	}
}
