import { EnumLanguageType } from "@/mains/Scripts/Define_Launch";

export class StorageData_Setting {
	/** Volumes from 0 to 1. */
	music = 1;
	sound = 1;
	isPushChest = true;
	isPushPower = true;
	language = EnumLanguageType.eCN;
}
