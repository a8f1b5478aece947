import { OnUrl } from "@/Logics/Defines/OnUrl";
import type { ABS_Res, Req_Test_AddTest1Data } from "../NetReqResDataStucture";
import { ABS_ServerLogic } from "./ABS_ServerLogic";

/** Server logic for the developers' demo of the requests. */
export class Server_Test extends ABS_ServerLogic {
	/** Stores two values under each key from `first` to `last`. */
	@OnUrl("A")
	AddTest1Data({ addKeysInterval: [first, last], addAValue, addBValue }: Req_Test_AddTest1Data): ABS_Res {
		const { test } = this.Storage;
		for (let key = first; key <= last; key++) {
			test.test1[key] = { a: addAValue[key - first], b: addBValue[key - first] };
		}
		return { IsSuccess: true, Data: { test } };
	}
}
