import type { ClipRecord, TrackRecord } from "../Assets/Manifest";
import { logFailure } from "../Log";
import type { Picture } from "../Pictures/Picture";
import { Sprite } from "../Pictures/Sprite";
import type { Node } from "../Scene/Node";

type Key = TrackRecord["keys"][number];
type Glide = (node: Node, value: number) => void;

interface BoundTrack {
	record: TrackRecord;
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

/** A clip's tracks, tied to the nodes that they move. */
export class Tracks {
	private readonly tracks: BoundTrack[] = [];

	constructor(
		root: Node,
		clipName: string,
		clip: ClipRecord,
		private readonly pictures: ReadonlyMap<string, Picture | null>,
	) {
		for (const record of clip.tracks) {
			const node = record.path === "" ? root : root.find(record.path);
			if (node) this.tracks.push({ record, node, glide: GLIDES[record.field], key: 0, shownKey: -1 });
			else logFailure(`clip "${clipName}" on "${root.path}"`, new Error(`there is no node "${record.path}" below`));
		}
	}

	/** Puts everything where it is at the time. */
	show(seconds: number): void {
		for (const track of this.tracks) {
			const { keys } = track.record;
			if (keys.length === 0) continue;

			if (track.key >= keys.length || keys[track.key][0] > seconds) track.key = 0;
			while (track.key + 1 < keys.length && keys[track.key + 1][0] <= seconds) track.key++;
			if (track.glide) track.glide(track.node, between(keys[track.key], keys[track.key + 1], seconds));
			else if (track.key !== track.shownKey) this.change(track);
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

function between(from: Key, to: Key | undefined, seconds: number): number {
	const start = Number(from[1]);
	if (!to || to[0] <= from[0]) return start;

	const part = Math.max(0, (seconds - from[0]) / (to[0] - from[0]));
	return start + (Number(to[1]) - start) * part;
}
