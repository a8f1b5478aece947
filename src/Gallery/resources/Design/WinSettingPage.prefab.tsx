/*
 * Exports the settings window from the shared settings builder, with hasPage on.
 */
import { settings } from "@/Gallery/Design/settings";

export default settings({ hasPage: true });
