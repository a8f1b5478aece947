/*
 * Offers two decorators of other classes under one name and adds one that passes a decorated
 * window class to `BFW_UI`.
 */
import { BFW_Debug } from "../Debug/BFW_Debug";
import { BFW_GameProgressMatch } from "../GameProgressMatch/BFW_GameProgressMatch";
import { BFW_UI } from "../UI/BFW_UI";
import type { BFW_Window } from "../UI/Window/BFW_Window";

type WindowClass = new () => BFW_Window;

/** Decorators that register windows and start-up steps, and that create loggers. */
export class BFW_Decorator {
	static readonly RegisterGameProgress = BFW_GameProgressMatch.RegisterGameProgress;
	static readonly CreateDebug = BFW_Debug.CreateDebug;

	static RegisterWindow(_type: WindowClass, context: ClassDecoratorContext<WindowClass>): void {
		// The initializer runs once the class is complete and receives it as `this`, which an
		// arrow function would not.
		context.addInitializer(function () {
			BFW_UI.RegisterWindow(this);
		});
	}
}
