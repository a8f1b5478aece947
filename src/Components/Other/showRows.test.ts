/*
 * Calls `showRows` several times with lists of different lengths on one parent, and checks the
 * names, visibility, identity and text of the rows.
 */
import { expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { Node } from "@/Engine/Scene/Node";
import { Label } from "@/Engine/Text/Label";
import { showRows } from "./showRows";

test("a list has one row for each item; surplus rows are hidden and used again later", () => {
	const run = new HeadlessRun();
	const [hidden, parent] = [new Node("row"), new Node("list")];
	// The template is hidden, yet the rows made from it must be active.
	hidden.active = false;
	parent.setParent(run.engine.scene.canvas);
	const template = hidden.addComponent(Label);
	const show = (...goods: string[]) => {
		showRows({ template, parent, name: "goods" }, goods, (label, text, index) => {
			label.text = `${index + 1} ${text}`;
		});
		return parent.children.map(({ name, active }) => `${name} ${active}`);
	};
	expect(show("wine", "bread")).toEqual(["goods_0 true", "goods_1 true"]);
	const [first] = parent.children;
	// The surplus row stays in the list as an inactive child.
	expect(show("cheese")).toEqual(["goods_0 true", "goods_1 false"]);
	expect(show("wine", "bread", "cheese")).toEqual(["goods_0 true", "goods_1 true", "goods_2 true"]);
	// The first row must be the same node as before, not a new one with the same name.
	expect(parent.children[0]).toBe(first);
	// Reused rows get new text too: row 1 changes from "1 cheese" back to "1 wine".
	expect(parent.getComponentsInChildren(Label).map(({ text }) => text)).toEqual(["1 wine", "2 bread", "3 cheese"]);
});
