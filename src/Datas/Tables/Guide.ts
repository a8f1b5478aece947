import type { EnumWindowType } from "../Enums/EnumWindowType";
import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";
import type { Pos } from "./kinds";

/** A guide; its id is a multiple of 100. */
export interface TMainGuideRow {
	main_id: number;
	/** "1:==|default|WinHud"; several are joined by "||". */
	trigger_condition: string;
	/** Empty: none. */
	show_condition: string;
	/** The windows that stay open; empty or ["all"]: all, ["none"]: none. */
	retain_window: (`${EnumWindowType}` | "all" | "none")[];
}

@TableTool.RegirsterTable
export class TMainGuide extends TableBase<TMainGuideRow>("TMainGuide") {}

/** A step of the guide whose id is the step's, rounded down to a multiple of 100. */
export interface TSubGuideRow {
	sub_id: number;
	/** After a restart: 0 goes on behind this step, its guide begins that guide anew, an earlier step goes on behind it. */
	launch_backtrack_guide_id: number;
	trigger_condition: string;
	show_condition: string;
	/** "3001000|0||3002000|1": the nodes that are shown; those with 1 can be touched. */
	node_key: string;
	/** How touches pass the mask. */
	mode_type: 1 | 2 | 3 | 4 | 5;
	/** Milliseconds. */
	delay_show_time: number;
	is_need_mask: number;
	delay_finger: number;
	finger_angle: number;
	finger_scale_x: number;
	/** The height of the dialogue. */
	content_pos_y: number;
	/** What completes the step: 1 a press, 2 a release in place, 4 and 5 a release after a move. */
	operation: number;
	/** Shown when the mask is tapped. */
	can_touch_content: string;
	content: string;
	tip_content: string;
	/** 0: nobody speaks. */
	role_id: number;
	/** Guides and steps that are skipped after a restart. */
	launch_skip_guide_ids: number[];
	/** The steps that may follow; empty: the next one. */
	next_sub_guide_ids: number[];
	/** 0 nothing, 1 the opening cartoon, 2 the finger, 3 the dialogue, 4 the highlight. */
	style: number[];
	map_pos: Pos | [];
	finger_offset_pos: Pos | [];
}

@TableTool.RegirsterTable
export class TSubGuide extends TableBase<TSubGuideRow>("TSubGuide") {}

export interface TGuideRoleRow {
	id: number;
	name: string;
	prefab_role: string;
	/** 1: on the left of the dialogue, else on the right. */
	direction: number;
}

@TableTool.RegirsterTable
export class TGuideRole extends TableBase<TGuideRoleRow>("TGuideRole") {}

/** The guides and steps that are reported. */
export interface TGuideReportRow {
	id: number;
	desc: string;
}

@TableTool.RegirsterTable
export class TGuideReport extends TableBase<TGuideReportRow>("TGuideReport") {}

/** Every `TEnumGuideNodeKey` that a step shows has a row. */
export interface TGuideNodeRow {
	id: number;
	/** Where the node stands when no node has registered the key. */
	node_path: string;
	offset: Pos | [];
}

@TableTool.RegirsterTable
export class TGuideNode extends TableBase<TGuideNodeRow>("TGuideNode") {}

/** What opens when a guide goes on at this step after a restart. */
export interface TGuideLaunchJumpToRow {
	id: number;
	go_scene: number;
	go_window1: `${EnumWindowType}` | "";
	open_param1: string;
	go_window2: `${EnumWindowType}` | "";
	open_param2: string;
}

@TableTool.RegirsterTable
export class TGuideLaunchJumpTo extends TableBase<TGuideLaunchJumpToRow>("TGuideLaunchJumpTo") {}
