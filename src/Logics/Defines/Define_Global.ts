/** Exports some shared enums together. The game's own files do not import this file. */
export { EnumHeroTargetType, EnumWindowType } from "@/Datas/TableConfig";
export * from "./EnumAudioUrl";
export * from "./EnumGlobalEvent";
export * from "./EnumItemType";
export * from "./EnumPrefabUrl";
export * from "./EnumRedPointKey";
export * from "./EnumShopChestType";
