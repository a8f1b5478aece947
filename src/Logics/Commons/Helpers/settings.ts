import { type ConfigValue, type EnumConfig, TConfig } from "@/Datas/TableConfig";

/** Returns a value from the table of general settings. */
export function GetTableConfig<Key extends EnumConfig>(key: Key): ConfigValue<Key> {
	return TConfig.getConfig(key)?.args as ConfigValue<Key>;
}
