/*
 * Draws a head as layered shapes around 0,-66: ear, skin, cheeks, eyes, brows, beard, moustache
 * and mouth. The chosen face supplies the eye function, the mouth and perhaps brows, while the
 * person's own colours and facial hair complete it.
 */
import { area, clipped, darker, dot, INK, lighter, line, mix, oval, radial, shaded } from "../Kit";
import type { Person } from "./Person";

interface Features {
	/**
	 * Called once per eye, with `x` as the eye's middle. Expressions that draw closed eyes ignore
	 * the colour.
	 */
	eyes: (x: number, colour: string) => string;
	brows?: string;
	mouth: string;
}

/**
 * The mouths lie left of the middle, from -3 to -10, because the face looks to the left.
 */
const SMILE = "M-3 -52q-3.5 4 -7 0";
const FLAT = "M-3 -51q-3.5 -1.5 -7 0";

/** Eyes, brows and mouth of each facial expression. Faces look to the left. */
const FACES = {
	kind: { eyes: openEye, mouth: SMILE },
	happy: { eyes: shutEye, mouth: SMILE },
	bold: { eyes: openEye, brows: "M9 -74l-10 3M-22 -74l9 3", mouth: SMILE },
	cool: { eyes: openEye, brows: "M9 -73h-9M-21 -73h8", mouth: FLAT },
	gentle: { eyes: openEye, brows: "M8 -74q-5 -5 -10 -1M-21 -75q4 -4 8 0", mouth: SMILE },
	sleepy: { eyes: sleepyEye, mouth: SMILE },
} satisfies Record<string, Features>;

/**
 * Derived from the keys of FACES, so a new expression there becomes a valid face at once.
 */
export type Face = keyof typeof FACES;

export function drawHead(person: Person, blink = false): string {
	const { skin = "#ffd9b3", face = "kind", eyeColour = "#8a4b3a", hairColour, beard, moustache } = person;
	const { eyes, brows, mouth }: Features = FACES[face];
	// A blink replaces the eyes of any expression but leaves its brows and mouth.
	const eye = blink ? blinkingEye : eyes;
	const skinPaint = radial(lighter(skin, 0.5), mix(skin, "#e88f6a", 0.35), { x: 0.45, y: 0.35 });
	return [
		dot(25, -62, 5, skin),
		oval(0, -66, [26, 24], skinPaint),
		`<g opacity=".55">${oval(11, -54, [5, 3], "#ff8f7d")}${oval(-20, -54, [4.5, 3], "#ff8f7d")}</g>`,
		eye(3, eyeColour) + eye(-15, eyeColour),
		brows ? line(brows, darker(hairColour, 0.2), 2.4) : "",
		beard ? drawBeard(beard) : "",
		moustache ? area("M-7 -55q-6 0 -11 6q8 0 11 -3q4 3 12 3q-5 -6 -12 -6Z", shaded(moustache)) : "",
		beard ? "" : line(mouth, "#8a3b32", 2.2),
	].join("");
}

function openEye(x: number, colour: string): string {
	return (
		oval(x, -63, [4.3, 6.2], "#432430") +
		oval(x, -60.5, [2.8, 2.8], colour) +
		dot(x - 1.5, -66, 1.9, "#fff") +
		dot(x + 1.6, -59.6, 0.9, "#fff")
	);
}

function shutEye(x: number): string {
	return line(`M${x - 5} -62q5 -6 10 0`, INK, 2.8);
}

function blinkingEye(x: number): string {
	return line(`M${x - 4.5} -61q4.5 3 9 0`, INK, 2.6);
}

function sleepyEye(x: number, colour: string): string {
	// The open eye spans about -69 to -57. The clip starts at -64, which cuts off its top, and the
	// line drawn there becomes the lid.
	return (
		clipped(openEye(x, colour), `<rect x="${x - 6}" y="-64" width="12" height="9"/>`) +
		line(`M${x - 5} -64h10`, INK, 2.4)
	);
}

/**
 * The beard starts at -55 and so covers the mouth's place, which is why drawHead leaves the mouth
 * out.
 */
function drawBeard(colour: string): string {
	const beard = "M16 -55Q-2 -48 -22 -55Q-22 -32 -5 -20Q13 -32 16 -55Z";
	return area(beard, shaded(colour, 0.2)) + line("M8 -53q-5 -3 -11 0q-6 -3 -12 0", darker(colour, 0.18), 2.4);
}
