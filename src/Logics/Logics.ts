/**
 * Entry file of the code bundle "Logics". Loads the start-up steps, the windows and their bindings, which register
 * themselves. Their order does not matter. Code that needs a fixed order is listed in `RegisterModels`, `Managers` and
 * `CreateServerLogics`.
 */
import.meta.glob(
	[
		"./GameProgresses/GameProgress_*.ts",
		"./Windows/{UI,Behavior,ItemBehavior}/*.ts",
		"!./**/*.test.ts", // otherwise the tests would become part of the game
		"!./Windows/*/WinTest*.ts", // loaded together with the developer tools
	],
	{ eager: true },
);
