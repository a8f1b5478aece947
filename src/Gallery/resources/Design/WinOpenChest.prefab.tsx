/*
 * Exports the chest window from the shared openChest builder, in its opened state.
 */
import { openChest } from "@/Gallery/Design/openChest";

export default openChest({ isOpen: true });
