import type { WebPage } from "../Platform/WebPages";
import { stored } from "../Prefab/stored";
import { engine } from "../Running";
import { Component } from "../Scene/Component";
import { boxInWorld } from "../Scene/Space";

/** Shows a web page in the box of its node. */
export class WebView extends Component {
	private address = "";
	private page: WebPage | null = null;

	override onEnable(): void {
		this.open();
	}

	override onDisable(): void {
		this.close();
	}

	/** Address of the web page. Empty to show no page. */
	@stored get url(): string {
		return this.address;
	}

	set url(address: string) {
		this.address = address;
		this.close();
		if (this.isRunning) this.open();
	}

	/** Moves the web page in every frame, because the node may move and the size of the screen may change. */
	override lateUpdate(): void {
		this.page?.place(boxInWorld(this.node));
	}

	private open(): void {
		if (this.address) this.page = engine.platform.pages.open(this.address);
	}

	private close(): void {
		this.page?.close();
		this.page = null;
	}
}
