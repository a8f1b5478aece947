import { Asset } from "../Assets/Asset";
import type { BundleSource } from "../Assets/BundleSource";
import type { Node } from "../Scene/Node";
import { build } from "./build";
import { AssetReference, type NodePlan } from "./Plan";

/** A tree of nodes to be built as often as one likes. Everything that its fields name is loaded with it. */
export class Prefab extends Asset {
	constructor(
		path: string,
		private readonly bundle: string,
		readonly plan: NodePlan,
		private readonly assets: ReadonlyMap<AssetReference, Asset | null> = new Map(),
	) {
		super(path);
	}

	static find(source: BundleSource, path: string): (() => Promise<Prefab>) | undefined {
		const load = source.module<NodePlan>(path, ".prefab.tsx");
		return load && (async () => Prefab.withAssets(source, path, await load()));
	}

	private static async withAssets(source: BundleSource, path: string, plan: NodePlan): Promise<Prefab> {
		const references = new Set<AssetReference>();
		collectAssets(plan, references);
		const assets = await Promise.all(
			[...references].map(async (one) => [one, await source.need(path, one.type, one.path, one.bundle)] as const),
		);
		return new Prefab(path, source.name, plan, new Map(assets));
	}

	/** A detached tree whose bindings can be used at once; its components load when it gets into the running scene. */
	instantiate(): Node {
		return build(`${this.bundle}/${this.path}`, this.plan, this.assets);
	}
}

function collectAssets(value: unknown, found: Set<AssetReference>): void {
	if (typeof value !== "object" || value === null) return;

	if (value instanceof AssetReference) found.add(value);
	else for (const part of Object.values(value)) collectAssets(part, found);
}
