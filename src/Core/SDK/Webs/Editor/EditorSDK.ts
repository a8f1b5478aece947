import { WebSDK } from "../Common/WebSDK";

/** SDK for developers of the game. Shows no ads. */
export class EditorSDK extends WebSDK {}
