import { AndroidSDK } from "../Common/AndroidSDK";

/** Kelvorant's Android app. */
export class KelvorantAndroid extends AndroidSDK {}
