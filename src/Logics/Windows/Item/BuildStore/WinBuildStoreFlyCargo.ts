import { EnumConfig } from "@/Datas/TableConfig";
import { Component } from "@/Engine/Scene/Component";
import type { Point } from "@/Engine/Scene/Geometry";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";

/** Sold goods that fly to the customer and rotate during the flight. */
export class WinBuildStoreFlyCargo extends Component {
	/** Target of the flight, in the coordinates of the parent node. Null while nothing flies. */
	private mFlyPos: Point | null = null;
	private mCallBack: (() => void) | null = null;

	override onDisable(): void {
		this.mFlyPos = null;
	}

	SetPos(target: Point): void {
		this.mFlyPos = target;
	}

	/** Sets the function that is called on arrival. An interrupted flight does not call the function. */
	SetCallBack(callback: () => void): void {
		this.mCallBack = callback;
	}

	override update(dt: number): void {
		const target = this.mFlyPos;
		if (!target) return;

		const { node } = this;
		const offset = { x: target.x - node.x, y: target.y - node.y };
		const distance = Math.hypot(offset.x, offset.y);
		const step = CommonHelper.GetTableConfig(EnumConfig.item_move_speed) * dt;
		node.angle += CommonHelper.GetTableConfig(EnumConfig.item_rotation_speed) * dt;
		if (distance > step) {
			node.setPosition(node.x + (offset.x * step) / distance, node.y + (offset.y * step) / distance);
			return;
		}
		node.setPosition(target.x, target.y);
		node.active = false;
		this.mCallBack?.();
	}
}
