import type { WindowOpenParam } from "./Define_UI";
import type { BFW_Window } from "./Window/BFW_Window";

/** Window classes by window key. Generated files add their windows by declaration merging. */
// biome-ignore lint/suspicious/noEmptyInterface: see above
export interface Windows {}

export type WindowOf<Key extends string> = `${Key}` extends keyof Windows ? Windows[`${Key}`] : BFW_Window;

export type BehaviorOf<Key extends string> = WindowOf<Key>["Behavior"];

/** Type of the data that the window receives in `OnOpen`. */
export type DataOf<Key extends string> = Parameters<WindowOf<Key>["OnOpen"]>[0];

type OpenParam<Data> = Data | Partial<WindowOpenParam<Data>>;

/** Second argument of `BFW_UI.Open`: the window's data, or an object like `WindowOpenParam`. */
export type OpenArguments<Key extends string> =
	undefined extends DataOf<Key> ? [param?: OpenParam<DataOf<Key>>] : [param: OpenParam<DataOf<Key>>];
