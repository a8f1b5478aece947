/*
 * Exports the shared cartoon screen, set to page 1.
 */
import { cartoon } from "@/Gallery/Design/cartoon";

export default cartoon({ page: 1 });
