/** The main file of the package does not load in Node. This file does, and has the same types. */
declare module "maxrects-packer/dist/maxrects-packer.mjs" {
	export * from "maxrects-packer";
}
