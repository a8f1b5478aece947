import { MiniSDK } from "../Common/MiniSDK";

/** A WeChat mini-game. */
export class WXSDK extends MiniSDK {}
