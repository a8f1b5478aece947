import type { ClipRecord, TrackRecord } from "../Assets/Manifest";
import { logFailure } from "../Log";
import type { Picture } from "../Pictures/Picture";
import { Sprite } from "../Pictures/Sprite";
import type { Node } from "../Scene/Node";

type FieldSetter = (node: Node, value: number) => void;

/** Keys of a track as arrays of numbers. Reading these arrays is faster than reading the track's record. */
interface Keys {
	times: Float64Array;
	/** Value at each key. Not used for colours and pictures. */
	values: Float64Array;
}

interface BoundTrack {
	record: TrackRecord;
	keys: Keys;
	node: Node;
	/** Function that sets the animated field of the node. Undefined for colours and pictures. */
	setField: FieldSetter | undefined;
	/** Index of the key that `show` has used last. The next search starts at this key to save time. */
	key: number;
	/**
	 * Index of the key whose colour or picture was set last. -1 at the start of the clip, so that the first key is always
	 * set.
	 */
	shownKey: number;
}

/** Functions that set the animated number fields of a node. Calling them is faster than `node[field] = value`. */
const FIELD_SETTERS: Partial<Record<TrackRecord["field"], FieldSetter>> = {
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

const KEYS_BY_TRACK = new WeakMap<TrackRecord, Keys>();

/** Shows a clip on the animated nodes. Each track of the clip changes a single field of a node over time. */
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
				const setField = FIELD_SETTERS[record.field];
				this.tracks.push({ record, keys: keysOf(record), node, setField, key: 0, shownKey: -1 });
			} else
				logFailure(
					`clip "${clipName}" on "${root.path}"`,
					new Error(`there is no node "${record.path}" below this node`),
				);
		}
	}

	/** True if all nodes that the tracks change are still below the root. */
	get hasAllNodes(): boolean {
		return this.tracks.every(({ node }) => node.isWithin(this.root));
	}

	/** Shows the beginning of the clip. Also replaces colours and pictures that other code has set in the meantime. */
	restart(): void {
		for (const track of this.tracks) {
			track.key = 0;
			track.shownKey = -1;
		}
		this.show(0);
	}

	/** Sets all animated fields to their values at this time of the clip. */
	show(seconds: number): void {
		for (const track of this.tracks) {
			const { times } = track.keys;
			if (times.length === 0) continue;

			let { key } = track;
			if (times[key] > seconds) key = 0;
			while (key + 1 < times.length && times[key + 1] <= seconds) key++;
			track.key = key;
			if (track.setField) track.setField(track.node, valueAt(track.keys, key, seconds));
			else if (key !== track.shownKey) this.showKey(track);
		}
	}

	private showKey(track: BoundTrack): void {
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
	const known = KEYS_BY_TRACK.get(record);
	if (known) return known;

	const keys = {
		times: Float64Array.from(record.keys, ([seconds]) => seconds),
		values: Float64Array.from(record.keys, ([, value]) => Number(value)),
	};
	KEYS_BY_TRACK.set(record, keys);
	return keys;
}

/**
 * Returns the value at the time `seconds`. `key` is the index of the last key up to this time, or 0 if there is none.
 */
function valueAt({ times, values }: Keys, key: number, seconds: number): number {
	const start = values[key];
	const next = key + 1;
	if (next === times.length || times[next] <= times[key]) return start;

	const part = Math.max(0, (seconds - times[key]) / (times[next] - times[key]));
	return start + (values[next] - start) * part;
}
