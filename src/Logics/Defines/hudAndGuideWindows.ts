import { EnumWindowType } from "@/Datas/TableConfig";

/** Windows that are open as long as the town is open. */
export const HUD_WINDOWS: readonly string[] = [EnumWindowType.eHudTop, EnumWindowType.eHud];
/** Windows in which the guide talks to the player and points at things. */
export const GUIDE_WINDOWS: readonly string[] = [EnumWindowType.eGuideDialog, EnumWindowType.eGuidePoint];
