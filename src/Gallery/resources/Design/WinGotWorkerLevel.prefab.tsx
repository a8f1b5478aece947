/*
 * Exports the shared gotWorker screen with isNew set to false.
 */
import { gotWorker } from "@/Gallery/Design/gotWorker";

export default gotWorker({ isNew: false });
