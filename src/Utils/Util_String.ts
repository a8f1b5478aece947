import { typingSteps } from "./typingSteps";

const WAN = 10_000;
const YI = 100_000_000;

export class Util_String {
	/** As much from the start of the text as fits into the width, and the suffix if something was cut off. */
	static StringInterception(text: string, width: number, suffix = ""): string {
		let kept = "";
		let left = width;
		for (const character of text) {
			left -= displayWidth(character);
			if (left < 0) return kept + suffix;
			kept += character;
		}
		return text;
	}

	static SplitString(text: string | null | undefined, separator: string, asNumbers: true): number[];
	static SplitString(text: string | null | undefined, separator: string, asNumbers?: false): string[];
	static SplitString(text: string | null | undefined, separator: string, asNumbers = false): (string | number)[] {
		const pieces = text ? text.split(separator) : [];
		return asNumbers ? pieces.map(Number) : pieces;
	}

	/** With zeros in front until it is that long. What is no number counts as 0. */
	static FixedNumberStr(number: number, width: number): string {
		return String(number || 0).padStart(width || 0, "0");
	}

	/** The texts that show a rich text being typed, one character more each time. */
	static ParsingText(richText: string): string[] {
		return typingSteps(richText);
	}

	static UTF8ByteSize(text: string): number {
		return new TextEncoder().encode(text).length;
	}

	/** An amount as players read it: "99999", "12.3万", "10亿". */
	static TransformNumber(number: number, decimals = 1): string {
		if (number < 10 * WAN) return String(number);
		return number < 10 * YI
			? `${Util_String.NumberToFixed(number, WAN, decimals)}万`
			: `${Util_String.NumberToFixed(number, YI, decimals)}亿`;
	}

	/** Decimals are cut, not rounded, and left out when there is too little to show. */
	static NumberToFixed(number: number, unit: number, decimals: number): string {
		const scale = 10 ** decimals;
		if (decimals > 0 && number % unit > unit / scale) {
			return (Math.floor((number * scale) / unit) / scale).toFixed(decimals);
		}
		return String(Math.round(number / unit));
	}
}

/** Latin letters and the narrow forms of kana take one place, everything else two for each of its halves. */
function displayWidth(character: string): number {
	const code = character.charCodeAt(0);
	const isNarrow = (code >= 1 && code <= 126) || (code >= 0xff60 && code <= 0xff9f);
	return isNarrow ? 1 : 2 * character.length;
}
