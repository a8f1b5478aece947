/**
 * The entry of the code bundle "Logics". Start-up steps, windows and bindings register themselves, in any order. Where the
 * order counts there is a list: `RegisterModels` for models and controls, `Managers`, and `CreateServerLogics`.
 */
import.meta.glob(
	[
		"./GameProgresses/GameProgress_*.ts",
		"./Windows/{UI,Behavior,ItemBehavior}/*.ts",
		"!./**/*.test.ts", // they would become part of the game
		"!./Windows/*/WinTest*.ts", // comes with the developers' tools
	],
	{ eager: true },
);
