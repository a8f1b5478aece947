import { BFW } from "@/Core/BaseFrameWork/BFW";
import { TBuilding, THero } from "@/Datas/TableConfig";
import { Picture } from "@/Engine/Pictures/Picture";
import { Prefab } from "@/Engine/Prefab/Prefab";
import { EnumPrefabUrl } from "../Defines/Define_Global";

/**
 * What the town begins with comes while the player is still at the launch window. The town itself asks for one thing
 * after the other, and each would wait for the network.
 */
export function SendForTown(): void {
	const { ResourceBundle } = BFW.LoadMgr;
	const containers = ["Games/Container/GameContainer", "Games/Container/HeroContainer"];
	const signs = TBuilding.Select(({ icon }) => icon !== "").map(({ icon }) => icon);
	const bodies = THero.Select(() => true).map(({ hero_prefab }) => hero_prefab);
	ResourceBundle.AsyncLoadAssets([...containers, EnumPrefabUrl.eGameBuildItem, EnumPrefabUrl.eDieEffect], Prefab);
	ResourceBundle.AsyncLoadAssets(signs, Picture);
	ResourceBundle.AsyncLoadAssets(bodies, Prefab);
}
