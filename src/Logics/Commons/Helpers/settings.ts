import { type ConfigValue, type EnumConfig, TConfig } from "@/Datas/TableConfig";

/** The value of a general setting. */
export function GetTableConfig<Key extends EnumConfig>(key: Key): ConfigValue<Key> {
	return TConfig.getConfig(key)?.args as ConfigValue<Key>;
}
