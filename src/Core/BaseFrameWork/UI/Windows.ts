import type { WindowOpenParam } from "./Define_UI";
import type { BFW_Window } from "./Window/BFW_Window";

/** The class of each window by its key. Every generated binding adds its own. */
// biome-ignore lint/suspicious/noEmptyInterface: see above
export interface Windows {}

export type WindowOf<Key extends string> = `${Key}` extends keyof Windows ? Windows[`${Key}`] : BFW_Window;

export type BehaviorOf<Key extends string> = WindowOf<Key>["Behavior"];

/** What the window takes in `OnOpen`. */
export type DataOf<Key extends string> = Parameters<WindowOf<Key>["OnOpen"]>[0];

type OpenParam<Data> = Data | Partial<WindowOpenParam<Data>>;

/** The window's data, or a record like `WindowOpenParam`. Nothing, if the window can do without. */
export type OpenArguments<Key extends string> =
	undefined extends DataOf<Key> ? [param?: OpenParam<DataOf<Key>>] : [param: OpenParam<DataOf<Key>>];
