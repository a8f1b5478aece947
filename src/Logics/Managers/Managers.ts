import { logFailure } from "@/Engine/Log";
import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";
import { Node } from "@/Engine/Scene/Node";
import { ADManager } from "./ADManager/ADManager";
import { FloatingManager } from "./FloatingManager/FloatingManager";
import { FlutterMessageManager } from "./FlutterMessageManager/FlutterMessageManager";
import { GameGuideManager } from "./GuideManager/GameGuideManager";
import { LoginManager } from "./LoginManager/LoginManager";
import { NetData } from "./NetManager/NetData";
import { NetManager } from "./NetManager/NetManager";
import { NoticeManger } from "./NoticeManger/NoticeManger";
import { ReportManager } from "./ReportManager/ReportManager";
import { SDKReportManager } from "./ReportManager/SDKReportManager";
import { TaskManager } from "./TaskManager/TaskManager";
import { TimerManager } from "./TimeManager/TimerManager";

/** Methods that `Managers` calls. A manager can leave out any of them. */
interface Manager {
	OnInit?(): void;
	/** Called after `OnInit` has been called for all managers. */
	OnAfterInit?(): void;
	/** Called in every frame. `dt` is in seconds. `timeStamp` is the current time in milliseconds. */
	OnUpdate?(dt: number, timeStamp: number): void;
	OnDispose?(): void;
}

const sManagerGetters: (() => object)[] = [];

/** Decorator that creates a manager when it is first used. The managers are updated in the order of their fields. */
function BindMgr<T extends object>(type: () => new () => T) {
	return (_slot: unknown, _context: ClassAccessorDecoratorContext<typeof Managers, T>) => {
		let manager: T | undefined;
		const get = (): T => {
			manager ??= new (type())();
			return manager;
		};
		sManagerGetters.push(get);
		return { get };
	};
}

/** Holds the managers of the game, such as `Managers.TimerMgr`, and updates them in every frame. */
export class Managers extends Component {
	@BindMgr(() => NetManager) static accessor NetMgr: NetManager;
	@BindMgr(() => FlutterMessageManager) static accessor FlutterMsgMgr: FlutterMessageManager;
	@BindMgr(() => FloatingManager) static accessor FloatingMgr: FloatingManager;
	@BindMgr(() => LoginManager) static accessor LoginMgr: LoginManager;
	@BindMgr(() => ADManager) static accessor ADMgr: ADManager;
	@BindMgr(() => ReportManager) static accessor ReportMgr: ReportManager;
	@BindMgr(() => SDKReportManager) static accessor SDKReportMgr: SDKReportManager;
	@BindMgr(() => TimerManager) static accessor TimerMgr: TimerManager;
	@BindMgr(() => TaskManager) static accessor TaskMgr: TaskManager;
	@BindMgr(() => NoticeManger) static accessor NoticeMgr: NoticeManger;
	@BindMgr(() => GameGuideManager) static accessor GuideMgr: GameGuideManager;

	private static sManagerList: object[] = [];

	/** Creates the node that runs the managers. Further calls have no effect. */
	static Create(): void {
		const { scene } = engine;
		const node = scene.find("[Managers]") ?? new Node("[Managers]");
		scene.persist(node);
		node.setParent(scene.root);
		if (!node.getComponent(Managers)) node.addComponent(Managers);
	}

	override onLoad(): void {
		Managers.sManagerList = sManagerGetters.splice(0).map((get) => get());
		call("OnInit", Managers.sManagerList);
		call("OnAfterInit", Managers.sManagerList);
	}

	override update(dt: number): void {
		call("OnUpdate", Managers.sManagerList, dt);
	}

	override onDestroy(): void {
		call("OnDispose", Managers.sManagerList.splice(0));
	}
}

/** Calls a method of all managers. Logs errors, so that the other managers still run. */
function call(hook: keyof Manager, managers: readonly object[], dt = 0): void {
	for (const manager of managers) {
		try {
			// The net manager changes the game clock, so the time is read again for each manager.
			(manager as Manager)[hook]?.(dt, NetData.TimeStamp || engine.platform.clock.now());
		} catch (error) {
			logFailure(`${hook} of ${manager.constructor.name}`, error);
		}
	}
}
