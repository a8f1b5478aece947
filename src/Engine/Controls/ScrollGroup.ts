import { Component } from "../Scene/Component";

/** Whatever scrolls by itself. Groups inside each other know one another by this class. */
export abstract class ScrollGroup extends Component {}
