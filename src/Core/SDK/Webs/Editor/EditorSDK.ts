import { WebSDK } from "../Common/WebSDK";

/** For whoever builds the game: no ads at all. */
export class EditorSDK extends WebSDK {}
