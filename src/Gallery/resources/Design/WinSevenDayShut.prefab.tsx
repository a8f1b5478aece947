/*
 * Exports the seven-day window from the shared builder, for day 3 and shut.
 */
import { sevenDays } from "@/Gallery/Design/sevenDays";

export default sevenDays({ day: 3, isShut: true });
