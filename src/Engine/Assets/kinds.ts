import { Clip } from "../Animation/Clip";
import { Skeleton } from "../Animation/Skeleton";
import { Sound } from "../Audio/Sound";
import { Atlas } from "../Pictures/Atlas";
import { Picture } from "../Pictures/Picture";
import { Prefab } from "../Prefab/Prefab";
import { Font } from "../Text/Font";
import type { AssetKind } from "./BundleSource";
import { JsonAsset } from "./JsonAsset";

/** Every kind of asset. Where several stand at one path, the first of this list is given to those who name no kind. */
export const ASSET_KINDS: readonly AssetKind[] = [Prefab, JsonAsset, Picture, Atlas, Clip, Skeleton, Sound, Font];
