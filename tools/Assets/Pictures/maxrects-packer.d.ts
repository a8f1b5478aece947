/** The package's main file does not load in Node; this one does, and has the same types. */
declare module "maxrects-packer/dist/maxrects-packer.mjs" {
	export * from "maxrects-packer";
}
