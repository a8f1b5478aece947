import { UnfinishedSDK } from "../../../Base/UnfinishedSDK";

/** An iOS app without a publisher. */
export class IOSSDK extends UnfinishedSDK {}
