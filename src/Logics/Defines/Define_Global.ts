export { EnumHeroTargetType, EnumWindowType } from "@/Datas/TableConfig";
export * from "./EnumAudioUrl";
export * from "./EnumGlobalEvent";
export * from "./EnumItemType";
export * from "./EnumPrefabUrl";
export * from "./EnumRedPointKey";
export * from "./EnumShopChestType";
