import { MVCS_Container } from "@/Core/MVVM/MVCS/MVCS_Container";
import { C_Global } from "./Control/C_Global";
import { C_Sponsor } from "./Control/C_Sponsor";
import { C_Worker } from "./Control/C_Worker";
import { M_Achievement } from "./Model/M_Achievement";
import { M_Build } from "./Model/M_Build";
import { M_BuildCave } from "./Model/M_BuildCave";
import { M_BuildSkill } from "./Model/M_BuildSkill";
import { M_BuildStore } from "./Model/M_BuildStore";
import { M_Business } from "./Model/M_Business";
import { M_Global } from "./Model/M_Global";
import { M_Post } from "./Model/M_Post";
import { M_Skill } from "./Model/M_Skill";
import { M_Task } from "./Model/M_Task";
import { M_Worker } from "./Model/M_Worker";

/** Models and controls begin, and get each frame, in this order: many start from what those before them have made. */
export function RegisterModels(): void {
	const scripts = [
		M_Global,
		M_Skill,
		M_Achievement,
		C_Global,
		M_Worker,
		M_BuildStore,
		M_BuildCave,
		M_Task,
		M_BuildSkill,
		M_Build,
		M_Business,
		M_Post,
		C_Sponsor,
		C_Worker,
	];
	for (const script of scripts) MVCS_Container.RegisterMVCS(script);
}
