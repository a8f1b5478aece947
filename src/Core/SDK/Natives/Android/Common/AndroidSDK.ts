import { UnfinishedSDK } from "../../../Base/UnfinishedSDK";

/** An Android app without a publisher. */
export class AndroidSDK extends UnfinishedSDK {}
