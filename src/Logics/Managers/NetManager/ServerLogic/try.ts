/*
 * Binds methods to request urls with the `OnUrl` decorator, with different argument and result
 * types, on a base class that carries `RequestMap` as a type.
 */
import { EnumHttpUrl } from "@/Datas/TableConfig";
import { OnUrl } from "@/Logics/Defines/OnUrl";
import type { RequestMap } from "../RequestMap";

class Base {
	/**
	 * `declare` adds only the type; no property is created at run time.
	 */
	declare readonly Requests: RequestMap;
	AnswerUrl(_url: string | number, _member: string) {}
}
export class T extends Base {
	@OnUrl(EnumHttpUrl.eLockPost)
	good(id: number) { return { IsSuccess: id > 1 }; }
	@OnUrl(EnumHttpUrl.eLockPost)
	badArg(id: string) { return { IsSuccess: id > "1" }; }
	@OnUrl(EnumHttpUrl.eLockPost)
	badRes(_id: number) { return { Is: true }; }
	@OnUrl(EnumHttpUrl.eSyncTimeStamp)
	noSuch() { return { IsSuccess: true }; }
	@OnUrl(EnumHttpUrl.eTaskCreateForTaskBox)
	@OnUrl(EnumHttpUrl.eTaskRefreshForTaskBox)
	async two(r?: { task_id?: number }) { return { IsSuccess: !!r }; }
	@OnUrl(EnumHttpUrl.eSetting)
	none() { return { IsSuccess: true }; }
}
