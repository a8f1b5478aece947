import type { Asset } from "../Assets/Asset";
import { type Component, rulesOf } from "../Scene/Component";
import { Node } from "../Scene/Node";
import { copyValue } from "./copyValue";
import { AssetReference, type ComponentPlan, type NodePlan, Reference } from "./Plan";
import { storedFields } from "./stored";
import { bindingOf } from "./ViewBinding";

/**
 * First part of the field names in view bindings, by class name. Example: `Skeleton_SpineLevel` for a `SkeletonPlayer`.
 * Components that are not in this list use their class name.
 */
const KINDS: Record<string, string> = {
	ScrollArea: "ScrollView",
	SkeletonPlayer: "Skeleton",
	ToggleGroup: "ToggleContainer",
};

interface Tree {
	prefab: string;
	assets: ReadonlyMap<AssetReference, Asset | null>;
	/** Nodes and components by the reference in the `ref` attribute of their tag. */
	byReference: Map<Reference, Node | Component>;
	bound: Record<string, Node | Component>;
	fieldSetters: (() => void)[];
}

/**
 * Builds the node tree of a prefab. Sets the fields of the components last, because they can refer to any node or
 * component of the tree.
 */
export function build(prefab: string, plan: NodePlan, assets: Tree["assets"]): Node {
	const tree: Tree = { prefab, assets, byReference: new Map(), bound: {}, fieldSetters: [] };
	const root = buildNode(tree, plan);
	for (const setFields of tree.fieldSetters) setFields();
	bindRoot(tree, root);
	return root;
}

function buildNode(tree: Tree, plan: NodePlan): Node {
	const node = new Node(plan.name);
	storeReference(tree, plan.ref, node);
	if (plan.bind) bind(tree, `Node_${fieldName(plan)}`, node);
	Object.assign(node, plan.fields);

	for (const part of plan.components) {
		const component = buildComponent(tree, node, part, plan);
		if (plan.bind) bind(tree, `${KINDS[part.type.name] ?? part.type.name}_${fieldName(plan)}`, component);
	}
	for (const child of plan.children) buildNode(tree, child).setParent(node);
	return node;
}

function buildComponent(tree: Tree, node: Node, part: ComponentPlan, plan: NodePlan): Component {
	const { type, parts, ref } = part;
	const fields = { ...parts, ...part.fields };
	const component = new type();
	for (const needed of rulesOf(component).needs ?? []) {
		const isPlanned = plan.components.some((part) => part.type === needed || part.type.prototype instanceof needed);
		if (!isPlanned) node.addComponent(needed);
	}
	node.addWithoutHooks(component);
	storeReference(tree, ref, component);

	const known = [...storedFields(component), "enabled"];
	const unknown = Object.keys(fields).find((name) => !known.includes(name));
	if (unknown) throw prefabError(tree, `<${type.name}> has no stored field "${unknown}"; it has ${known.join(", ")}`);
	tree.fieldSetters.push(() => {
		for (const [name, value] of Object.entries(fields)) {
			(component as unknown as Record<string, unknown>)[name] = copyValue(value, (part) => resolve(tree, part));
		}
		if (parts) checkParts(tree, component);
	});
	return component;
}

function checkParts(tree: Tree, component: Component): void {
	const missing = storedFields(component).find((name) => component[name as keyof Component] === undefined);
	if (missing)
		throw prefabError(tree, `<${component.name}> has no part "${missing}". Write ref={...} on the tag of this part`);
}

function storeReference(tree: Tree, ref: Reference | undefined, target: Node | Component): void {
	if (!ref) return;
	if (tree.byReference.has(ref))
		throw prefabError(tree, `two tags have the same reference to a ${ref.kind}. Create a reference for each tag`);
	tree.byReference.set(ref, target);
}

function resolve(tree: Tree, part: object): unknown {
	if (part instanceof AssetReference) return tree.assets.get(part) ?? null;
	if (!(part instanceof Reference)) return undefined;

	const target = tree.byReference.get(part);
	if (!target)
		throw prefabError(
			tree,
			`no tag has the reference to a ${part.kind}. Write ref={...} on the tag of this ${part.kind}`,
		);
	return target;
}

/**
 * Returns the node's name without "Node_" or "Auto_" at the start. The node's fields in the view binding end with this
 * name.
 */
function fieldName({ name }: NodePlan): string {
	return name.replace(/^(Node|Auto)_/, "");
}

function bind(tree: Tree, field: string, target: Node | Component): void {
	if (field in tree.bound)
		throw prefabError(tree, `two bound nodes have the field "${field}". Rename one of the nodes`);
	tree.bound[field] = target;
}

function bindRoot(tree: Tree, root: Node): void {
	const type = bindingOf(tree.prefab);
	if (!type) return;

	const binding = new type();
	binding.bindAll(tree.bound);
	root.addWithoutHooks(binding);
}

function prefabError(tree: Tree, what: string): Error {
	return new Error(`prefab "${tree.prefab}": ${what}`);
}
