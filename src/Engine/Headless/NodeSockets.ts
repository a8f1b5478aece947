import { WebSocket } from "ws";
import { BrowserSockets } from "../Browser/BrowserSockets";

/** Node 20 has no sockets of the browser's kind, so they come from a package that speaks like them. */
export class NodeSockets extends BrowserSockets {
	constructor() {
		super(WebSocket as unknown as typeof globalThis.WebSocket);
	}
}
