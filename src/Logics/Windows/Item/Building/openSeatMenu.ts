import type { Node } from "@/Engine/Scene/Node";
import { toWorld } from "@/Engine/Scene/Space";
import { EnumPrefabUrl } from "@/Logics/Defines/EnumPrefabUrl";
import type { StaffedBuilding } from "@/Logics/Games/Build/StaffedBuilding";
import { Managers } from "@/Logics/Managers/Managers";
import type { FloatItemOpParam } from "../../Floating/Floating_ItemOp";

interface SeatMenu {
	building: StaffedBuilding;
	/** As it is when the player has chosen. */
	isAuto: () => boolean;
	/** Whether one more place may order by itself. */
	canSetAuto: boolean;
	OnDetailClick: () => void;
	OnDelClick: () => void;
	OnRepeatClick: () => void;
	/** The staff seat; when a batch of it sells out, the menu closes. */
	seller?: { storeId: number; staffIndex: number };
}

/** Opens the menu of a place where something is made or for sale, over its menu button. */
export function openSeatMenu(at: Node, menu: SeatMenu): void {
	const { building, isAuto, canSetAuto, OnDetailClick, OnDelClick, OnRepeatClick, seller } = menu;
	const start = () => {
		if (!canSetAuto) tellNoAutoPlace(building);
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

function tellNoAutoPlace({ autoTotal }: StaffedBuilding): void {
	Managers.FlutterMsgMgr.ShowOneInCenter(autoTotal > 0 ? "自动生产位置已用完！" : "建筑技能还未解锁");
}
