import { WebSocket } from "ws";
import { BrowserSockets } from "../Browser/BrowserSockets";

/** Opens WebSocket connections with the package `ws`, because Node 20 has no `WebSocket` class. */
export class NodeSockets extends BrowserSockets {
	constructor() {
		super(WebSocket as unknown as typeof globalThis.WebSocket);
	}
}
