import { WebSDK } from "../Common/WebSDK";

/** SDK for the platform `EnumWebPlatformType.Editor`. Shows no ads. */
export class EditorSDK extends WebSDK {}
