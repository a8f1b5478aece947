/**
 * Entry file of the code bundle "Logics". Loads the start-up steps, windows and bindings, which register themselves in
 * any order. Where the order matters, there is a list: `RegisterModels` for models and controls, `Managers`, and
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
