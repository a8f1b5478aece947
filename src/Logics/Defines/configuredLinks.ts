/**
 * Returns the web pages and support contacts that were set when the game was built. Example:
 * `VITE_SDK_LIST_PAGE=https://... npm run build`. `code` is the path of a picture with a QR code.
 */
export function configuredLinks() {
	const env = import.meta.env;
	return {
		sdkList: webAddress(env.VITE_SDK_LIST_PAGE),
		permissions: webAddress(env.VITE_PERMISSION_PAGE),
		qq: { accounts: listOf(env.VITE_SERVICE_QQ), code: env.VITE_SERVICE_QQ_CODE as string | undefined },
		weix: { accounts: listOf(env.VITE_SERVICE_WECHAT), code: env.VITE_SERVICE_WECHAT_CODE as string | undefined },
	};
}

function webAddress(text: string | undefined): string | undefined {
	return /^https?:\/\//.test(text ?? "") ? text : undefined;
}

function listOf(text: string | undefined): string[] {
	return text ? text.split(",") : [];
}
