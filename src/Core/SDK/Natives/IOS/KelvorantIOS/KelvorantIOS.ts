import { IOSSDK } from "../Common/IOSSDK";

/** Kelvorant's iOS app. */
export class KelvorantIOS extends IOSSDK {}
