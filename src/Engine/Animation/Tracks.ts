import type { ClipRecord, TrackRecord } from "../Assets/Manifest";
import { logFailure } from "../Log";
import type { Picture } from "../Pictures/Picture";
import { Sprite } from "../Pictures/Sprite";
import type { Node } from "../Scene/Node";

interface BoundTrack {
	record: TrackRecord;
	node: Node;
	/** The key that was reached last: time mostly goes forwards, so the search begins here. */
	key: number;
	/** The key whose picture is shown; -1: none yet. */
	shownKey: number;
}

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
			if (node) this.tracks.push({ record, node, key: 0, shownKey: -1 });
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
			this.apply(track, seconds);
		}
	}

	private apply(track: BoundTrack, seconds: number): void {
		const { node, key } = track;
		const { field, keys } = track.record;
		const [start, value] = keys[key];
		if (field === "picture") {
			if (key === track.shownKey) return;
			track.shownKey = key;
			const sprite = node.getComponent(Sprite);
			if (sprite) sprite.picture = this.pictures.get(String(value)) ?? null;
		} else if (field === "color") {
			node.color = Number.parseInt(String(value).slice(1), 16);
		} else {
			const [end, next] = keys[key + 1] ?? [start, value];
			const part = end > start ? Math.max(0, (seconds - start) / (end - start)) : 0;
			node[field] = Number(value) + (Number(next) - Number(value)) * part;
		}
	}
}
