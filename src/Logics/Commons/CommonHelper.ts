/** What the whole game asks again and again: `CommonHelper.GetTableConfig(...)`. New operations go to a file in Helpers. */
export * as CommonHelper from "./Helpers/all";
