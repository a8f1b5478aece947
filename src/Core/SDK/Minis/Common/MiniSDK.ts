import { UnfinishedSDK } from "../../Base/UnfinishedSDK";

/** A mini-game without a publisher. */
export class MiniSDK extends UnfinishedSDK {}
