import { ViewBinding } from "@/Engine/Prefab/ViewBinding";

/** Base class of the classes that hold the bound nodes and components of a window. */
export abstract class BFW_WindowBehavior extends ViewBinding {}
