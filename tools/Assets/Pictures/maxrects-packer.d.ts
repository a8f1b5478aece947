/** In Node, the main file of the package exports nothing. This file works in Node and has the same types. */
declare module "maxrects-packer/dist/maxrects-packer.mjs" {
	export * from "maxrects-packer";
}
