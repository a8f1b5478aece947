import { WebSDK } from "../Common/WebSDK";

/** SDK for developers of the game. Has no ads. */
export class EditorSDK extends WebSDK {}
