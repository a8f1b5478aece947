import { EnumConfig } from "@/Datas/TableConfig";
import { Component } from "@/Engine/Scene/Component";
import type { Point } from "@/Engine/Scene/Geometry";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";

/** Sold goods on their way to the customer, turning as they fly. */
export class WinBuildStoreFlyCargo extends Component {
	/** In the space of the node's parent; null at rest. */
	private mFlyPos: Point | null = null;
	private mCallBack: (() => void) | null = null;

	override onDisable(): void {
		this.mFlyPos = null;
	}

	SetPos(target: Point): void {
		this.mFlyPos = target;
	}

	/** Called on arrival, but not when the flight is broken off. */
	SetCallBack(callback: () => void): void {
		this.mCallBack = callback;
	}

	override update(dt: number): void {
		const target = this.mFlyPos;
		if (!target) return;

		const { node } = this;
		const way = { x: target.x - node.x, y: target.y - node.y };
		const distance = Math.hypot(way.x, way.y);
		const step = CommonHelper.GetTableConfig(EnumConfig.item_move_speed) * dt;
		node.angle += CommonHelper.GetTableConfig(EnumConfig.item_rotation_speed) * dt;
		if (distance > step) {
			node.setPosition(node.x + (way.x * step) / distance, node.y + (way.y * step) / distance);
			return;
		}
		node.setPosition(target.x, target.y);
		node.active = false;
		this.mCallBack?.();
	}
}
