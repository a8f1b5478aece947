/**
 * Memory of each texture on the graphics card, in bytes. Import this file before the game. Otherwise the first textures
 * would be missing.
 */
const sizes = new Map<WebGLTexture, number>();

const gl = WebGL2RenderingContext.prototype;
const { texImage2D, generateMipmap, deleteTexture } = gl;

gl.texImage2D = function (this: WebGL2RenderingContext, ...args: unknown[]) {
	const [, level, , width, height] = args;
	const picture = args.at(-1) as { width?: number; height?: number } | null;
	const isSized = args.length > 6;
	const pixels = isSized ? Number(width) * Number(height) : (picture?.width ?? 0) * (picture?.height ?? 0);
	const texture = this.getParameter(this.TEXTURE_BINDING_2D);
	if (level === 0 && texture) sizes.set(texture, pixels * 4);
	return Reflect.apply(texImage2D, this, args);
};

gl.generateMipmap = function (target) {
	const texture = this.getParameter(this.TEXTURE_BINDING_2D);
	if (texture) sizes.set(texture, ((sizes.get(texture) ?? 0) * 4) / 3);
	generateMipmap.call(this, target);
};

gl.deleteTexture = function (texture) {
	if (texture) sizes.delete(texture);
	deleteTexture.call(this, texture);
};

export function textureMegabytes(): number {
	return [...sizes.values()].reduce((sum, bytes) => sum + bytes, 0) / 2 ** 20;
}
