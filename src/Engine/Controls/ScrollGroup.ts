import { Component } from "../Scene/Component";

/** Base class by which a scroll area recognizes other scroll areas inside it. */
export abstract class ScrollGroup extends Component {}
