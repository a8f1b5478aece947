/*
 * Turns a prefab file into an asset that can build node trees. `find` locates the module,
 * `withAssets` loads each asset that the plan mentions, and `instantiate` hands plan and assets to
 * `build`. Since the assets are loaded beforehand, building needs no waiting.
 */
import { Asset } from "../Assets/Asset";
import type { BundleSource } from "../Assets/BundleSource";
import type { Node } from "../Scene/Node";
import { build } from "./build";
import { AssetReference, type NodePlan } from "./Plan";

/**
 * Template from which code can build any number of equal node trees. Loading the prefab also loads the assets of these
 * nodes.
 */
export class Prefab extends Asset {
	constructor(
		path: string,
		private readonly bundle: string,
		readonly plan: NodePlan,
		private readonly assets: ReadonlyMap<AssetReference, Asset | null> = new Map(),
	) {
		super(path);
	}

	/**
	 * Returns undefined if the bundle has no such module. Otherwise nothing is loaded until the
	 * returned function is called.
	 */
	static find(source: BundleSource, path: string): (() => Promise<Prefab>) | undefined {
		const load = source.module<NodePlan>(path, ".prefab.tsx");
		return load && (async () => Prefab.withAssets(source, path, await load()));
	}

	private static async withAssets(source: BundleSource, path: string, plan: NodePlan): Promise<Prefab> {
		const references = new Set<AssetReference>();
		collectAssets(plan, references);
		const assets = await Promise.all(
			[...references].map(
				async (one) => [one, await source.loadDependency(path, one.type, one.path, one.bundle)] as const,
			),
		);
		return new Prefab(path, source.name, plan, new Map(assets));
	}

	/** Builds a new node tree without a parent. */
	instantiate(): Node {
		// This joined name also selects the view binding, so it must match the text given to
		// `binds`.
		return build(`${this.bundle}/${this.path}`, this.plan, this.assets);
	}
}

/**
 * Searches component fields too, at any depth, so the plan must not contain cycles. The set keeps
 * a reference that several tags share from being loaded twice.
 */
function collectAssets(value: unknown, found: Set<AssetReference>): void {
	if (typeof value !== "object" || value === null) return;

	if (value instanceof AssetReference) found.add(value);
	else for (const part of Object.values(value)) collectAssets(part, found);
}
