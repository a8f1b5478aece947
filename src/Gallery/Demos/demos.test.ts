/*
 * Runs the demo pages in a headless engine and checks what they paint and log. Each test gets a
 * fresh run. The page tests open a prefab by name and work it with simulated fingers and keyboard,
 * and the helpers turn the painted shapes into corners, colours and counts. The last test opens no
 * page, but reads warnings from the run's console.
 */
import { afterEach, beforeEach, describe, expect, test } from "vitest";
import { EditBox } from "@/Engine/Controls/EditBox";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import type { NodePlan } from "@/Engine/Prefab/Plan";
import { Prefab } from "@/Engine/Prefab/Prefab";
import type { Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import type { Shape } from "@/Engine/Shapes/Shape";
import { Shapes } from "@/Engine/Shapes/Shapes";
import { RectTrapezoidal } from "./RectTrapezoidal";

const pages = import.meta.glob<NodePlan>("../resources/Demos/*.prefab.tsx", { import: "default" });
const [GREY, RED, BLUE, BLACK, GREEN] = [0xd8cfc0, 0xee5f42, 0x3f8fe0, 0x2e211a, 0x5cbf5a];

let run: HeadlessRun;

beforeEach(() => {
	run = new HeadlessRun();
});

afterEach(() => run.stop());

async function open(name: string): Promise<Node> {
	const plan = await pages[`../resources/Demos/${name}.prefab.tsx`]();
	const page = new Prefab(name, "resources", plan).instantiate();
	page.setParent(run.engine.scene.canvas);
	// Gives the components time to load and draw before the test looks at them.
	await run.run(0.1);
	return page;
}

function shapesOf(node: Node): Shape[] {
	const shapes: Shape[] = [];
	// Paints onto a small surface that keeps shapes and ignores text and pictures. Without a
	// `Shapes` component, the result is an empty list.
	node.getComponentInChildren(Shapes)?.paint({ shape: (shape) => shapes.push(shape), text() {}, picture() {} });
	return shapes;
}

/**
 * Leaves out the last point of the first path, and rounds so that small calculation errors do not
 * matter.
 */
const cornersOf = ({ paths: [{ points }] }: Shape) => points.slice(0, -1).map(({ x, y }) => [x, y].map(Math.round));

function drag(node: Node, { x, y }: Point): void {
	// Adds the node's position to that of the canvas, so the node's parent must have its origin
	// there.
	const start = { x: run.engine.scene.canvas.x + node.x, y: run.engine.scene.canvas.y + node.y };
	run.fingers.press(start);
	run.fingers.moveTo({ x: start.x + x, y: start.y + y });
	run.fingers.release();
}

describe("the path search", () => {
	let page: Node;
	const part = (path: string) => page.find(path) as Node;
	const tap = (path: string) => run.fingers.tap(part(path));
	/** Returns the number of tiles for each colour. */
	const count = (...colours: number[]) => {
		// Shapes with a line width are outlines, so the red and blue outlines around the map are
		// not counted as tiles.
		const fills = shapesOf(part("board/drawing")).filter(({ lineWidth }) => lineWidth === undefined);
		// A tile can be painted more than once. The map keeps the last colour for each set of
		// corners, which is the visible one.
		const last = new Map(fills.map((fill) => [cornersOf(fill).join(), fill.color]));
		return colours.map((colour) => [...last.values()].filter((one) => one === colour).length);
	};

	beforeEach(async () => {
		page = await open("PathSearch");
	});

	test("reports a missing start or end, marks tapped tiles, and shows a path around the obstacle", async () => {
		tap("controls/Button_find");
		// No toggle was tapped yet, so this tap sets the start, and the next search misses only
		// the end.
		run.fingers.tap({ x: 200, y: 500 });
		tap("controls/Button_find");
		expect(run.console.texts("error")).toEqual(["起始点错误", "结束点错误"]);

		tap("controls/ToggleContainer_select/toggle_end");
		run.fingers.tap({ x: 200, y: 700 });
		run.fingers.tap({ x: 200, y: 800 });
		run.fingers.tap({ x: 5, y: 5 }); // outside the map
		tap("controls/ToggleContainer_select/toggle_obstacles");
		run.fingers.tap({ x: 200, y: 600 });
		expect(count(RED, BLUE, BLACK)).toEqual([1, 1, 1]);

		drag(part("Perspective_LeftUp"), { x: 40, y: -60 });
		expect(count(RED, BLUE, BLACK)).toEqual([1, 1, 1]);
		tap("controls/Button_find");
		await run.run(5);
		expect(count(GREEN)[0]).toBeGreaterThan(1);

		tap("controls/Button_clear");
		// The canvas of 750 by 1334 fits 7.5 by 13.34 tiles of size 100, and part tiles count as
		// whole ones.
		expect(count(GREY)).toEqual([8 * 14]);
		expect(run.console.texts("error")).toHaveLength(2);
	});

	test.each(["", "0|100", "1|1", "abc"])(
		"the invalid tile size <%s> draws no tiles, and a valid size draws tiles again",
		async (size) => {
			const box = part("controls").getComponentInChildren(EditBox) as EditBox;
			const fill = async (text: string) => {
				run.keyboard.next = text;
				run.fingers.tap(box.node);
				await run.step();
				return count(GREY)[0];
			};
			expect([await fill(size), await fill("200|200")]).toEqual([0, 4 * 7]);
		},
	);
});

test("the map of diamonds writes the position of the tapped tile to the console", async () => {
	const page = await open("TileMap");
	expect(shapesOf(page.find("board/drawing") as Node)).toHaveLength(1 + 14 * 8 + 14 * 8);
	run.fingers.tap({ x: 150, y: 740 });
	expect([run.console.texts("warn"), run.console.texts("log")]).toEqual([["(150,740)"], ["(1,15)"]]);

	const boxes = page.getComponentsInChildren(EditBox);
	for (const [index, text] of ["100|100", "50|50"].entries()) {
		run.keyboard.next = text;
		run.fingers.tap(boxes[index].node);
		await run.step();
	}
	run.fingers.tap(page.find("controls/Button_check") as Node);
	// One warning comes from the tap. The check of a 100 by 100 map in steps of 10 adds 10 * 10
	// points.
	expect(run.console.texts("warn")).toHaveLength(1 + 100);
	expect(run.console.texts("error")).toEqual(["start", "end"]);
});

test("the screen is distorted to fit its four corners, also after a corner was dragged", async () => {
	const drawing = (await open("Perspective")).find("drawing") as Node;
	const corner = drawing.find("RightUp") as Node;
	run.fingers.press(corner);
	run.fingers.moveTo({ x: 600, y: 900 });
	run.fingers.release();
	const [screen, quad] = shapesOf(drawing).map(cornersOf);
	expect(screen.flat()).toEqual([0, 0, 750, 0, 750, 1334, 0, 1334]);
	const places = ["LeftDown", "RightDown", "RightUp", "LeftUp"].map((name) => drawing.find(name) as Node);
	expect(quad).toEqual(places.map(({ x, y }) => [x, y]));
	expect([corner.x, corner.y]).toEqual([600, 900]);
});

test("a curve is a row of dots, and is drawn again after a control point was dragged", async () => {
	const page = await open("Curves");
	const points = page.find("PointContainer")?.children as readonly Node[];
	const dots = () => {
		// Each colour is filled once, so a shape holds all dots of its colour and its path count
		// is the number of dots.
		const [curve, controls] = shapesOf(page).map(({ paths }) => paths.length);
		return [curve, controls];
	};
	expect(dots()).toEqual([26, 4]);
	const before = shapesOf(page);
	drag(points[1], { x: 100, y: 100 });
	// The drag creates a new copy of the curve, which needs time to draw itself.
	await run.run(0.1);
	expect(dots()).toEqual([26, 4]);
	expect(shapesOf(page)).not.toEqual(before);
});

test("points are converted between a rectangle and a trapezoid, but only after both were set", () => {
	const mapper = new RectTrapezoidal();
	// Neither shape is set, but the rectangle is checked first, so only its warning appears.
	expect(mapper.GetTrapezoidalByRectPos({ x: 1, y: 1 })).toEqual({ x: -1, y: -1 });
	mapper.SetRect({ x: 10, y: 10 }, 100, 200);
	expect(mapper.GetRectByTrapezoidalPos({ x: 1, y: 1 })).toEqual({ x: -1, y: -1 });
	expect(run.console.texts("warn")).toEqual(["未传入矩形", "未传入梯形"]);

	mapper.SetTrapezoidal({ x: 0, y: 0 }, 50, 100, 300);
	expect(mapper.GetTrapezoidalByRectPos({ x: 10, y: 110 })).toEqual({ x: 100, y: 50 });
	// The upper right corner of the trapezoid goes back to the upper right corner of the
	// rectangle.
	expect(mapper.GetRectByTrapezoidalPos({ x: 200, y: 50 })).toEqual({ x: 210, y: 110 });
});
