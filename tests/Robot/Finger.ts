import { ScrollArea } from "@/Engine/Controls/ScrollArea";
import { engine } from "@/Engine/Running";
import type { Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import { boxInWorld } from "@/Engine/Scene/Space";
import { nodesAt } from "@/Engine/Touch/nodesAt";
import { takesTouches } from "@/Engine/Touch/Touches";
import type { Town } from "../Town";

/**
 * Points on a button where the finger tries to tap, as fractions of the button's width and height. Something else may
 * cover the middle of the button.
 */
const PLACES = [
	[0.5, 0.5],
	[0.15, 0.5],
	[0.85, 0.5],
	[0.5, 0.12],
	[0.5, 0.88],
	[0.05, 0.05],
];

/** Names of nodes that are in front of all windows but let most touches through. */
export const TRANSPARENT_NODES: readonly string[] = ["InputCheck", "[FloatingMask]"];

/** Finger that taps only nodes that a player could reach. Scrolls lists and the map to bring a node into view. */
export class Finger {
	constructor(private readonly town: Town) {}

	/**
	 * Taps a node, several times in the same frame if `times` is more than 1. Returns false if the finger cannot reach
	 * the node.
	 */
	async tap(node: Node, times = 1): Promise<boolean> {
		const place = this.findPlace(node) ?? ((await this.bringIntoView(node)) && this.findPlace(node));
		if (!place) return false;

		for (let i = 0; i < times; i++) this.town.fingers.tap(place);
		await this.town.run(0.5, 0.1);
		return true;
	}

	findPlace(node: Node): Point | undefined {
		if (!node.isLive) return undefined;

		const { x, y, width, height } = boxInWorld(node);
		const screen = boxInWorld(engine.scene.canvas);
		const places = PLACES.map(([right, up]) => ({ x: x + width * right, y: y + height * up }));
		return places.find((place) => {
			const isOnScreen =
				place.x >= screen.x &&
				place.y >= screen.y &&
				place.x <= screen.x + screen.width &&
				place.y <= screen.y + screen.height;
			return isOnScreen && nodesAt(engine.scene.root, place, blocksTouches)[0] === node;
		});
	}

	/**
	 * Drags the list or the map that contains the node, until the finger can reach the node. Returns false if the finger
	 * still cannot reach the node.
	 */
	private async bringIntoView(node: Node): Promise<boolean> {
		const list = listAround(node);
		if (!list) return false;

		for (let drag = 0; drag < 6 && node.isLive; drag++) {
			const seen = boxInWorld(list);
			const wanted = boxInWorld(node);
			const middle: Point = { x: seen.x + seen.width / 2, y: seen.y + seen.height / 2 };
			const distance = {
				x: limited(middle.x - wanted.x - wanted.width / 2, seen.width * 0.45),
				y: limited(middle.y - wanted.y - wanted.height / 2, seen.height * 0.45),
			};
			if (Math.abs(distance.x) + Math.abs(distance.y) < 20) break;
			if (!nodesAt(engine.scene.root, middle, blocksTouches)[0]?.isWithin(list)) break;
			const { fingers } = this.town;
			fingers.press(middle);
			for (const part of [0.3, 0.7, 1, 1]) {
				fingers.moveTo({ x: middle.x + distance.x * part, y: middle.y + distance.y * part });
				await this.town.step(0.1);
			}
			fingers.release();
			await this.town.step(0.1);
			if (this.findPlace(node)) return true;
		}
		return false;
	}
}

function listAround(node: Node): Node | null {
	for (let outer = node.parent; outer; outer = outer.parent) {
		if (outer.getComponent(ScrollArea)) return outer;
	}
	return null;
}

function limited(way: number, most: number): number {
	return Math.max(-most, Math.min(most, way));
}

function blocksTouches(node: Node): boolean {
	return !TRANSPARENT_NODES.includes(node.name) && takesTouches(node);
}
