import { MiniSDK } from "../Common/MiniSDK";

/** A mini-game on the Pemrick platform. */
export class QVSDK extends MiniSDK {}
