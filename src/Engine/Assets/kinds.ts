import { Clip } from "../Animation/Clip";
import { Skeleton } from "../Animation/Skeleton";
import { Sound } from "../Audio/Sound";
import { Atlas } from "../Pictures/Atlas";
import { Picture } from "../Pictures/Picture";
import { Prefab } from "../Prefab/Prefab";
import { Font } from "../Text/Font";
import type { AssetKind } from "./BundleSource";
import { JsonAsset } from "./JsonAsset";

/**
 * All kinds of assets. If assets of several kinds have the same path, callers get the first kind in this list by
 * default.
 */
export const ASSET_KINDS: readonly AssetKind[] = [Prefab, JsonAsset, Picture, Atlas, Clip, Skeleton, Sound, Font];
