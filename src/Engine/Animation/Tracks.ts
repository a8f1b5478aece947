import type { ClipRecord, TrackRecord } from "../Assets/Manifest";
import { logFailure } from "../Log";
import type { Picture } from "../Pictures/Picture";
import { Sprite } from "../Pictures/Sprite";
import type { Node } from "../Scene/Node";

type Glide = (node: Node, value: number) => void;

/** A track's keys as mere numbers. Out of the records they are read several times as slowly, in every frame. */
interface Keys {
	times: Float64Array;
	/** Of colours and pictures these say nothing. */
	values: Float64Array;
}

interface BoundTrack {
	record: TrackRecord;
	keys: Keys;
	node: Node;
	/** None for colours and pictures, which change at their keys. */
	glide: Glide | undefined;
	/** The key that was reached last: time mostly goes forwards, so the search begins here. */
	key: number;
	/** The key whose picture is shown; -1: none yet. */
	shownKey: number;
}

/** Written out, since a field that is named only at run time takes ten times as long to set. */
const GLIDES: Partial<Record<TrackRecord["field"], Glide>> = {
	x: (node, value) => {
		node.x = value;
	},
	y: (node, value) => {
		node.y = value;
	},
	scaleX: (node, value) => {
		node.scaleX = value;
	},
	scaleY: (node, value) => {
		node.scaleY = value;
	},
	angle: (node, value) => {
		node.angle = value;
	},
	opacity: (node, value) => {
		node.opacity = value;
	},
};

const KEYS = new WeakMap<TrackRecord, Keys>();

/** A clip's tracks, tied to the nodes that they move. */
export class Tracks {
	private readonly tracks: BoundTrack[] = [];

	constructor(
		private readonly root: Node,
		clipName: string,
		clip: ClipRecord,
		private readonly pictures: ReadonlyMap<string, Picture | null>,
	) {
		for (const record of clip.tracks) {
			const node = record.path === "" ? root : root.find(record.path);
			if (node) {
				const glide = GLIDES[record.field];
				this.tracks.push({ record, keys: keysOf(record), node, glide, key: 0, shownKey: -1 });
			} else logFailure(`clip "${clipName}" on "${root.path}"`, new Error(`there is no node "${record.path}" below`));
		}
	}

	/** Whether all its nodes are still below the root. */
	get isWhole(): boolean {
		return this.tracks.every(({ node }) => node.isWithin(this.root));
	}

	/** From the first key on. Meanwhile others may have changed what it shows. */
	restart(): void {
		for (const track of this.tracks) {
			track.key = 0;
			track.shownKey = -1;
		}
		this.show(0);
	}

	/** Puts everything where it is at the time. */
	show(seconds: number): void {
		for (const track of this.tracks) {
			const { times } = track.keys;
			if (times.length === 0) continue;

			let { key } = track;
			if (times[key] > seconds) key = 0;
			while (key + 1 < times.length && times[key + 1] <= seconds) key++;
			track.key = key;
			if (track.glide) track.glide(track.node, valueAt(track.keys, key, seconds));
			else if (key !== track.shownKey) this.change(track);
		}
	}

	private change(track: BoundTrack): void {
		const { node, key, record } = track;
		const value = String(record.keys[key][1]);
		track.shownKey = key;
		if (record.field === "color") {
			node.color = Number.parseInt(value.slice(1), 16);
			return;
		}
		const sprite = node.getComponent(Sprite);
		if (sprite) sprite.picture = this.pictures.get(value) ?? null;
	}
}

function keysOf(record: TrackRecord): Keys {
	const known = KEYS.get(record);
	if (known) return known;

	const keys = {
		times: Float64Array.from(record.keys, ([seconds]) => seconds),
		values: Float64Array.from(record.keys, ([, value]) => Number(value)),
	};
	KEYS.set(record, keys);
	return keys;
}

/** Between this key and the next. */
function valueAt({ times, values }: Keys, key: number, seconds: number): number {
	const start = values[key];
	const next = key + 1;
	if (next === times.length || times[next] <= times[key]) return start;

	const part = Math.max(0, (seconds - times[key]) / (times[next] - times[key]));
	return start + (values[next] - start) * part;
}
