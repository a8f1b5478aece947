import type { Device, SafeArea } from "../Platform/Device";
import type { Size } from "../Scene/Geometry";

export class BrowserDevice implements Device {
	readonly isBrowser = true;
	readonly system = systemOf(navigator);

	/** `holder` is the element of the page that the game fills. */
	constructor(private readonly holder: HTMLElement) {}

	get screen(): Size {
		return { width: this.holder.clientWidth || 1, height: this.holder.clientHeight || 1 };
	}

	get pixelRatio(): number {
		return devicePixelRatio;
	}

	/** Reads the safe area from the style of an invisible element, because only CSS knows these values. */
	get safeArea(): SafeArea {
		const probe = document.createElement("div");
		const inset = (side: string) => `env(safe-area-inset-${side}, 0px)`;
		probe.style.cssText = `position: fixed; visibility: hidden; padding: ${["top", "right", "bottom", "left"].map(inset).join(" ")}`;
		document.body.append(probe);
		const { paddingTop, paddingRight, paddingBottom, paddingLeft } = getComputedStyle(probe);
		const [top, right, bottom, left] = [paddingTop, paddingRight, paddingBottom, paddingLeft].map(Number.parseFloat);
		probe.remove();
		return { top, right, bottom, left };
	}
}

function systemOf({ userAgent, maxTouchPoints }: Navigator): Device["system"] {
	if (/Android/.test(userAgent)) return "Android";
	// Some tablets with iOS identify themselves as Mac computers, but Mac computers have no touch screen.
	const isTablet = /Macintosh/.test(userAgent) && maxTouchPoints > 1;
	return isTablet || /iPhone|iPad|iPod/.test(userAgent) ? "iOS" : "other";
}
