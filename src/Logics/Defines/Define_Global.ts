/** Exports some shared enums together. Do not import this file. Import each enum from the file that defines it. */
export { EnumHeroTargetType, EnumWindowType } from "@/Datas/TableConfig";
export * from "./EnumAudioUrl";
export * from "./EnumGlobalEvent";
export * from "./EnumItemType";
export * from "./EnumPrefabUrl";
export * from "./EnumRedPointKey";
export * from "./EnumShopChestType";
