import { Component } from "../Scene/Component";

/**
 * Base class of all components that scroll their content. Lets a scroll area recognize other scroll areas inside it.
 */
export abstract class ScrollGroup extends Component {}
