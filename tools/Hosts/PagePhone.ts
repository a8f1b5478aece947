/*
 * Plays the host's part with browser timers, page elements and the visibility of the document. In
 * `playVideo`, the countdown and the close button work independently: the countdown calls `onEnd`,
 * while only the button resolves the promise. Listeners for leaving and returning stay registered
 * as long as the document exists.
 */
import type { Phone } from "./Phone";

const SECONDS = 5;

const COVER =
	"position:fixed;inset:0;z-index:9;display:grid;place-content:center;gap:24px;text-align:center;font:22px sans-serif;color:#fff;background:#1d1633";
const NOTE =
	"position:fixed;left:50%;top:12px;z-index:9;transform:translateX(-50%);padding:6px 14px;border-radius:14px;font:14px sans-serif;color:#fff;background:#1d1633cc";
const BUTTON = "padding:12px 28px;border:0;border-radius:24px;font:inherit;background:#ffd35a";

/** Simulated phone on a web page. A video covers the page until the player closes the video. */
export class PagePhone implements Phone {
	later(milliseconds: number, run: () => void): void {
		setTimeout(run, milliseconds);
	}

	playVideo(onEnd: () => void, onTap: () => void): Promise<void> {
		const cover = element("div", COVER);
		const words = element("div", "", cover);
		const close = element("button", BUTTON, cover);
		close.id = "close-ad";
		close.textContent = "关闭";
		cover.addEventListener("click", onTap);
		document.body.append(cover);

		let left = SECONDS;
		const count = () => {
			words.textContent = left > 0 ? `模拟平台的广告：还有 ${left} 秒` : "模拟平台的广告：看完了";
			// With 5 seconds, the calls at 0 to 4 seconds show 5 down to 1; the call at 5 seconds
			// finds 0, stops the timer and reports the end.
			if (left-- <= 0) {
				clearInterval(timer);
				onEnd();
			}
		};
		const timer = setInterval(count, 1000);
		// Shows the first text at once, not after a second. `count` may use `timer`, so this call
		// must follow its declaration.
		count();
		return new Promise((resolve) => {
			close.addEventListener("click", (event) => {
				// The button lies inside the cover, so its click would otherwise also call
				// `onTap`.
				event.stopPropagation();
				// Closing early stops the countdown, so `onEnd` is not called afterwards.
				clearInterval(timer);
				cover.remove();
				resolve();
			});
		});
	}

	onLeave(listener: () => void): void {
		document.addEventListener("visibilitychange", () => document.hidden && listener());
	}

	onReturn(listener: () => void): void {
		document.addEventListener("visibilitychange", () => !document.hidden && listener());
	}

	/** Shows a short text about an action of the host, such as "vibrateShort", for two seconds. */
	show(what: string): void {
		const note = element("div", NOTE, document.body);
		note.textContent = `模拟平台：${what}`;
		setTimeout(() => note.remove(), 2000);
	}
}

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, style: string, parent?: HTMLElement) {
	const made = document.createElement(tag);
	made.style.cssText = style;
	parent?.append(made);
	return made;
}
