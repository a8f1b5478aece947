import { Prefab } from "../Prefab/Prefab";
import type { AssetKind } from "./BundleSource";
import { JsonAsset } from "./JsonAsset";

/** Every kind of asset. Where several stand at one path, the first of this list is given to those who name no kind. */
export const ASSET_KINDS: readonly AssetKind[] = [Prefab, JsonAsset];
