import type { EnumWindowType } from "../Enums/EnumWindowType";
import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";
import type { Pos } from "./kinds";

/** Guide for one topic, such as the first sale. `TSubGuide` contains the steps of the guide. */
export interface TMainGuideRow {
	main_id: number;
	/**
	 * Events that can start the guide. For example, "1:==|default|WinHud" means that the window "WinHud" has opened. "||"
	 * stands for "or".
	 */
	trigger_condition: string;
	/** Conditions that must all be true when the guide starts. Empty if there are none. */
	show_condition: string;
	/**
	 * Windows that stay open when the guide starts. ["none"] closes all windows that cover the town. An empty list or
	 * ["all"] closes no window.
	 */
	retain_window: (`${EnumWindowType}` | "all" | "none")[];
}

@TableTool.RegirsterTable
export class TMainGuide extends TableBase<TMainGuideRow>("TMainGuide") {}

/** Step of a guide. The id of the guide is the step's id, rounded down to a multiple of 100. */
export interface TSubGuideRow {
	sub_id: number;
	/**
	 * Step after which the guide continues if the game restarts. 0 stands for the step in this row. The guide's own id
	 * stands for the beginning of the guide.
	 */
	launch_backtrack_guide_id: number;
	trigger_condition: string;
	show_condition: string;
	/**
	 * Nodes that the step shows, such as "3001000|0||3002000|1". The 1 marks a node that the player is asked to touch.
	 */
	node_key: string;
	/** Decides which touches reach the game during the step, and which touches end the step (`EnumGuideModeType`). */
	mode_type: 1 | 2 | 3 | 4 | 5;
	/** Time before the step is shown, in milliseconds. */
	delay_show_time: number;
	is_need_mask: number;
	delay_finger: number;
	finger_angle: number;
	finger_scale_x: number;
	/** Distance from the lower edge of the screen to the dialogue, in design units. */
	content_pos_y: number;
	/** Kind of touch to which the step reacts (`EnumGuideOperation`). 0 has the same effect as 1. */
	operation: number;
	/** Toast after a tap while the step is being prepared. Empty if there is none. */
	can_touch_content: string;
	content: string;
	tip_content: string;
	/** Speaker of the dialogue (key of `TGuideRole`). 0 if the dialogue has no speaker. */
	role_id: number;
	/**
	 * Guides and steps to skip after a restart if this step is the last finished step. Has no effect on steps that follow
	 * through `next_sub_guide_ids`.
	 */
	launch_skip_guide_ids: number[];
	/**
	 * Steps that can follow. The game shows the first of them whose conditions are true. If the list is empty, the next
	 * step of the guide follows.
	 */
	next_sub_guide_ids: number[];
	/** Ways to show the step: 0 nothing, 1 opening cartoon, 2 pointing hand, 3 dialogue, 4 highlight. */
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
	/** 1 if the speaker stands on the left of the dialogue, 2 if on the right. */
	direction: number;
}

@TableTool.RegirsterTable
export class TGuideRole extends TableBase<TGuideRoleRow>("TGuideRole") {}

/** Description of a guide or a guide step for reports. Steps without a row are not reported. */
export interface TGuideReportRow {
	id: number;
	desc: string;
}

@TableTool.RegirsterTable
export class TGuideReport extends TableBase<TGuideReportRow>("TGuideReport") {}

/** Node at which guide steps can point. The id is a member of `TEnumGuideNodeKey`. */
export interface TGuideNodeRow {
	id: number;
	/** Path of the node in the scene. Needed only for nodes without a `GuideComponent_RectPoint`. */
	node_path: string;
	offset: Pos | [];
}

@TableTool.RegirsterTable
export class TGuideNode extends TableBase<TGuideNodeRow>("TGuideNode") {}

/**
 * Windows that open if the game restarts during a guide. The id is the last finished step, or the guide if no step is
 * finished.
 */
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
