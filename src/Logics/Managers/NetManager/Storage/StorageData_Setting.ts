import { EnumLanguageType } from "@/mains/Scripts/Define_Launch";

export class StorageData_Setting {
	/** Volume from 0 to 1, for `music` and for `sound`. */
	music = 1;
	sound = 1;
	isPushChest = true;
	isPushPower = true;
	language = EnumLanguageType.eCN;
}
