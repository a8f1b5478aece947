/*
 * Fills the shared tip with a question about leaving the game.
 */
import { tip } from "@/Gallery/Design/tip";

export default tip({ tip: "确认退出游戏?", isDoubleBtn: true });
