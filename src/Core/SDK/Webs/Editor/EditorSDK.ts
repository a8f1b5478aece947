import { WebSDK } from "../Common/WebSDK";

/** SDK for the platform `EnumWebPlatformType.Editor`. Reports video ads as watched without showing them. */
export class EditorSDK extends WebSDK {}
