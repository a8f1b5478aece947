/*
 * Builds the worker details in the form for an owned worker.
 */
import { workerInfo } from "@/Gallery/Design/workerInfo";

export default workerInfo({ isOwned: true });
