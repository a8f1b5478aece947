import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";
import { RedPointManager } from "../RedPointManager";
import { ABS_RedPointControl } from "./ABS_RedPointControl";

/**
 * Red point on a button or tab. Normally visible while its counter is above 0. In the prefab, the node must be active.
 * Otherwise `onLoad` would not register the `Key`.
 */
export abstract class ABS_RedPoint extends Component {
	/** Key of the counter, such as "BuildRed.5". Keys with a placeholder, such as "{id}", must be registered by code. */
	@stored Key = "";
	private mControl: ABS_RedPointControl | null = null;

	/** Component that can change how the red point is shown. Null if there is none. */
	set Control(control: ABS_RedPointControl | null) {
		this.mControl = control;
	}

	override onLoad(): void {
		this.mControl ??= this.node.getComponent(ABS_RedPointControl);
		if (this.Key) this.Register(this.Key);
	}

	override onDestroy(): void {
		this.UnRegister();
	}

	Register(key: string): void {
		const { console } = engine.platform;
		if (!key) {
			console.error("红点组件的属性Key为空");
		} else if (/\{[^.]+\}/.test(key)) {
			console.log(`注册红点key中含有待替换的字符:${key}`);
		} else {
			this.UnRegister();
			this.Key = key;
			RedPointManager.RegisterComponent(this);
		}
	}

	RegisterWithId(key: string, id: string | number): void {
		this.Register(RedPointManager.ParseKey(key, { id }));
	}

	RegisterWithCustomKV(key: string, placeholders: Readonly<Record<string, string | number>>): void {
		this.Register(RedPointManager.ParseKey(key, placeholders));
	}

	RegisterWithCustomList(key: string, list: readonly (string | number)[]): void {
		this.Register(RedPointManager.ParseKey(key, Object.fromEntries(list.entries())));
	}

	UnRegister(): void {
		RedPointManager.UnRegisterComponent(this);
	}

	Update(): void {
		const value = RedPointManager.GetRedPointValue(this.Key);
		if (this.mControl?.IsOpen) this.mControl.Update(this.Key, value);
		else this.Show(value > 0);
	}

	protected Show(isShown: boolean): void {
		this.node.active = isShown;
	}
}
