/** Entry file of the code bundle "Logics". Loads the bundle's start-up steps and windows, which register themselves. */
import.meta.glob(
	[
		"./GameProgresses/GameProgress_*.ts",
		"./Windows/{UI,Behavior,ItemBehavior}/*.ts",
		"!./**/*.test.ts", // otherwise the tests would become part of the game
		"!./Windows/*/WinTest*.ts", // loaded together with the developer tools
	],
	{ eager: true },
);
