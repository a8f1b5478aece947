import type { Node } from "@/Engine/Scene/Node";
import { toWorld } from "@/Engine/Scene/Space";
import { EnumPrefabUrl } from "@/Logics/Defines/EnumPrefabUrl";
import type { StaffedBuilding } from "@/Logics/Games/Build/StaffedBuilding";
import { Managers } from "@/Logics/Managers/Managers";
import type { FloatItemOpParam } from "../../Floating/Floating_ItemOp";

interface BatchMenu {
	building: StaffedBuilding;
	/** Returns whether automatic production is on. Can change while the menu is open. */
	isAuto: () => boolean;
	/** True if the building can have one more slot with automatic production. */
	canSetAuto: boolean;
	OnDetailClick: () => void;
	OnDelClick: () => void;
	OnRepeatClick: () => void;
	/** Staff seat that sells the goods. The menu closes when a batch of this seat is sold out. Undefined for a cave. */
	seller?: { storeId: number; staffIndex: number };
}

/** Opens the menu of a batch in a store or cave. The menu appears above the node `at`. */
export function openBatchMenu(at: Node, menu: BatchMenu): void {
	const { building, isAuto, canSetAuto, OnDetailClick, OnDelClick, OnRepeatClick, seller } = menu;
	const start = () => {
		if (!canSetAuto) showNoAutoSlotLeft(building);
		OnRepeatClick();
	};
	const end = () => {
		if (isAuto()) OnRepeatClick();
	};
	const param: FloatItemOpParam = {
		funDetail: OnDetailClick,
		funDel: OnDelClick,
		funRepeat: isAuto() ? null : start,
		funUnRepeat: isAuto() ? end : null,
		storeId: seller?.storeId ?? null,
		staffIndex: seller?.staffIndex ?? null,
	};
	Managers.FloatingMgr.Show(EnumPrefabUrl.eFloatingItemOp, param, toWorld(at, { x: 0, y: 0 }));
}

function showNoAutoSlotLeft({ autoTotal }: StaffedBuilding): void {
	Managers.FlutterMsgMgr.ShowOneInCenter(autoTotal > 0 ? "自动生产位置已用完！" : "建筑技能还未解锁");
}
