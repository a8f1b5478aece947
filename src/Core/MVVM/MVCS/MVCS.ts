import { MVCS_Component } from "./MVCS_Component";
import { MVCS_Container } from "./MVCS_Container";

export { C } from "./C";
export { M } from "./M";
export { S } from "./S";

/** Makes the one object of the class, at once. */
export function Register(_script: new () => object, context: ClassDecoratorContext<new () => object>): void {
	context.addInitializer(function () {
		MVCS_Container.RegisterMVCS(this);
	});
}

/** Initialises everybody. */
export function Create(): Promise<void> {
	MVCS_Component.Creat();
	return MVCS_Container.Create();
}

/** The one object of the class; there from its registration on, with its data only after `Create`. */
export function Get<T extends object>(script: new () => T): T {
	return MVCS_Container.GetMVCS(script) as T;
}
