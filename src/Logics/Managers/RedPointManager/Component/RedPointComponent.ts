import { ABS_RedPoint } from "./ABS_RedPoint";

/** The ordinary badge. It sits on the node that it shows and hides. */
export class RedPointComponent extends ABS_RedPoint {}
