import { ViewBinding } from "@/Engine/Prefab/ViewBinding";

/** The base of the generated classes that hold a window's bound nodes and components. */
export abstract class BFW_WindowBehavior extends ViewBinding {}
