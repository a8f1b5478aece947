/** `maxrects-packer.mjs` works in Node, unlike the main file of the package. Both have the same types. */
declare module "maxrects-packer/dist/maxrects-packer.mjs" {
	export * from "maxrects-packer";
}
