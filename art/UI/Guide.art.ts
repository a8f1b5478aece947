import { type Art, dot, halo, inFolder, linear, outlined, PALETTE, radial, shadedRound, times } from "../Kit";

/** Pictures that show the player where to look, such as the pointing hand and rays of light. */
export default {
	group: "UI",
	pictures: inFolder("Images/UI/Guide", {
		hand: { size: [102, 116], origin: [22, 18], draw: () => outlined(hand()) },
		ring: { size: [140, 140], origin: [70, 70], draw: ring },
		frame: { size: [88, 88], border: [36, 36, 36, 36], draw: frame },
		rays: { size: [400, 400], origin: [200, 200], draw: rays },
		glow: { size: [240, 240], origin: [120, 120], draw: glow },
		sparkle: { size: [48, 48], origin: [24, 24], draw: sparkle },
		shadow: { size: [96, 32], origin: [48, 16], draw: () => `<ellipse rx="44" ry="13" fill="#3a1d10" opacity=".28"/>` },
	}),
} satisfies Art;

/** Draws a hand that points to the upper left. 0,0 is the tip of the finger. */
function hand(): string {
	const skin = linear("#ffe9cf", "#f7bf8c");
	return (
		`<path d="M-6 5Q-5 -8 7 -5L32 25Q38 20 45 25Q52 21 57 28Q65 27 67 36L70 56Q70 68 60 74L38 76Q24 74 14 62L2 48Q-4 38 6 36Q12 36 20 43Z" fill="${skin}"/>` +
		`<path d="M32 25L39 34M45 25L50 34M57 28L60 37" stroke="#c98252" stroke-width="3" stroke-linecap="round"/>` +
		`<path d="M0 0L17 22" stroke="#fff" stroke-width="3.5" stroke-linecap="round" opacity=".7"/>` +
		`<path d="M36 80L69 62L74 76L46 90Z" fill="${linear(PALETTE.red, "#c43a2a")}"/><path d="M36 80L69 62" stroke="#ffd777" stroke-width="4"/>`
	);
}

function ring(): string {
	return (
		`<circle r="58" fill="none" stroke="#fff3a0" stroke-width="16" opacity=".4"/>` +
		`<circle r="58" fill="none" stroke="#ffd24d" stroke-width="7"/>` +
		`<circle r="58" fill="none" stroke="#fffbe0" stroke-width="2.5"/>`
	);
}

/** Draws a bright frame, for example for a button that the player should tap. */
function frame(): string {
	const edge = (width: number, colour: string, opacity = 1) =>
		`<rect x="9" y="9" width="70" height="70" rx="24" fill="none" stroke="${colour}" stroke-width="${width}" opacity="${opacity}"/>`;
	return edge(16, "#fff3a0", 0.4) + edge(7, "#ffd24d") + edge(2.5, "#fffbe0");
}

/** Draws twelve rays of light around 0,0. */
function rays(): string {
	const light = radial("#fff6b8", "#ffe27a", { x: 0.5, y: 0.5, radius: 0.5 });
	const mask = `<mask id="rays"><circle r="196" fill="${halo("#ffffff", 1)}"/></mask>`;
	const beams = times(12, (i) => `<path d="M0 0L-26 -200H26Z" transform="rotate(${i * 30})" fill="${light}"/>`);
	return `${mask}<g mask="url(#rays)">${beams}</g>`;
}

function glow(): string {
	return dot(0, 0, 118, halo("#ffe27a", 0.6)) + dot(0, 0, 74, halo("#fffbe0", 0.8));
}

function sparkle(): string {
	return `<path d="M0 -21Q3 -3 21 0Q3 3 0 21Q-3 3 -21 0Q-3 -3 0 -21Z" fill="${shadedRound("#ffe97a", 0.6)}"/>`;
}
