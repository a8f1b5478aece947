import { showRows } from "@/Components/Other/showRows";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType } from "@/Datas/TableConfig";
import type { Node } from "@/Engine/Scene/Node";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import type { BuildCave } from "@/Logics/Games/Build/BuildCave";
import { M_BuildCave } from "@/Logics/MVCS/Model/M_BuildCave";
import type { WinBuildCaveBehavior } from "../Behavior/WinBuildCaveBehavior";
import { CavePlatform } from "../Item/BuildCave/CavePlatform";
import { WinBuildCaveItem } from "../Item/BuildCave/WinBuildCaveItem";
import { BuildingWindow } from "../Item/Building/BuildingWindow";

export interface WinBuildCaveOpenParam {
	caveId: number;
}

/** Window of a monster cave, with the cave's ground and one row for each staff seat. */
@BFW.Decorator.RegisterWindow
export class WinBuildCave extends BuildingWindow<WinBuildCaveBehavior> {
	protected override mKey: string = EnumWindowType.eBuildCave;
	Platform!: CavePlatform;
	private mCaveId = 0;
	private mBuildData!: BuildCave;
	/** Rows of the list, one for each staff seat. */
	private mRows: WinBuildCaveItem[] = [];

	override OnLoad(): void {
		super.OnLoad();
		this.Platform = new CavePlatform(this.Behavior.Node_Monster);
	}

	override OnOpen({ caveId }: WinBuildCaveOpenParam): void {
		const model = Get(M_BuildCave);
		this.mCaveId = caveId;
		this.mBuildData = model.GetCave(caveId);
		model.SetBuildId(caveId);
		model.UpdateAutoTotal(caveId);
		const { scene_picture, init_monster_id } = this.mBuildData.buildConfig;
		const { Sprite_SpBg } = this.Behavior;
		// Otherwise the previous cave's picture would stay visible until this cave's picture has loaded.
		Sprite_SpBg.picture = null;
		CommonHelper.SetSpriteFrame(Sprite_SpBg, scene_picture);
		this.mHead.Show(this.mBuildData);
		this.UpdateItemInfo();
		this.Behavior.ScrollView_List.scrollToTop();
		this.Platform.UpdatePlatMonster(init_monster_id);
		this.listen();
	}

	override OnUpdate(dt: number): void {
		super.OnUpdate(dt);
		this.Platform.Update(dt);
	}

	/** Updates the rows. Called after the player has bought a staff seat. */
	UnlockStaff(): void {
		this.UpdateItemInfo();
	}

	protected UpdateAutoTotal(): void {
		Get(M_BuildCave).UpdateAutoTotal(this.mCaveId);
	}

	private listen(): void {
		this.listenForHead();
		this.onEvent(EnumGlobalEvent.eBuildCaveUpdateCaveInfo, () => this.mHead.UpdateInfo());

		// Updates all rows, because one event can stand for changes in several rows.
		this.onEvent(EnumGlobalEvent.eBuildCaveUpdateMonster, this.UpdateMonster);
		this.onEvent(EnumGlobalEvent.eBuildCaveUpdateFinger, this.UpdateMonster);
		this.onEvent(EnumGlobalEvent.eBuildCaveLevelLockStaff, this.UpdateItemInfo);
		this.onEvent(EnumGlobalEvent.eBuildStoreUnlockStaff, this.UpdateItemInfo);
	}

	private UpdateItemInfo(): void {
		const template = this.Node.find("WinBuildCaveItem")?.getComponent(WinBuildCaveItem) as WinBuildCaveItem;
		const parent = this.Behavior.ScrollView_List.content as Node;
		const { mBuildData } = this;
		this.mRows = showRows({ template, parent, name: "staff" }, mBuildData.staffs, (row, _, index) => {
			row.Show(this, mBuildData, index);
		});
	}

	private UpdateMonster(): void {
		for (const row of this.mRows) row.UpdateMonster();
	}
}
