import { MVCS_Component } from "./MVCS_Component";
import { MVCS_Container } from "./MVCS_Container";

export { C } from "./C";
export { M } from "./M";
export { S } from "./S";

/** Class decorator that immediately creates and registers the only instance of the class. */
export function Register(_script: new () => object, context: ClassDecoratorContext<new () => object>): void {
	context.addInitializer(function () {
		MVCS_Container.RegisterMVCS(this);
	});
}

/** Initialises all registered models, servers and controls. */
export function Create(): Promise<void> {
	MVCS_Component.Creat();
	return MVCS_Container.Create();
}

/** Returns the only instance of a registered class. The instance may not be initialised yet. */
export function Get<T extends object>(script: new () => T): T {
	return MVCS_Container.GetMVCS(script) as T;
}
