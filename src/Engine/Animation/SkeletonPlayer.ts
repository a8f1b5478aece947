import type { PartRecord } from "../Assets/Manifest";
import { logFailure } from "../Log";
import { Sprite } from "../Pictures/Sprite";
import { stored } from "../Prefab/stored";
import { Component } from "../Scene/Component";
import { Node } from "../Scene/Node";
import type { Skeleton } from "./Skeleton";
import { Tracks } from "./Tracks";

interface Playing {
	tracks: Tracks;
	seconds: number;
	length: number;
	loop: boolean;
	completed?: () => void;
}

/** Shows a skeleton as a child of its node and plays one of the skeleton's animations at a time. */
export class SkeletonPlayer extends Component {
	/** Name of the animation that starts automatically and repeats. Empty if there is no such animation. */
	@stored defaultAnimation = "";
	private data: Skeleton | null = null;
	private figure: Node | null = null;
	private playing: Playing | null = null;

	@stored get skeleton(): Skeleton | null {
		return this.data;
	}

	set skeleton(skeleton: Skeleton | null) {
		if (skeleton === this.data) return;

		this.data = skeleton;
		this.playing = null;
		this.figure?.destroy();
		this.figure = null;
		if (this.life.isLoaded) this.begin();
	}

	override onLoad(): void {
		this.begin();
	}

	/** Plays an animation from its beginning. `completed` is called each time the animation reaches its end. */
	play(name: string, loop = false, completed?: () => void): void {
		const animation = this.data?.record.animations[name];
		if (!this.data || !animation) {
			const known = Object.keys(this.data?.record.animations ?? {}).join(", ") || "none";
			logFailure(
				`animation "${name}" on "${this.node.path}"`,
				new Error(`there is no such animation. The skeleton has these animations: ${known}`),
			);
			return;
		}
		const tracks = new Tracks(this.build(this.data), `${this.data.name} ${name}`, animation, this.data.pictures);
		this.playing = { tracks, seconds: 0, length: animation.seconds, loop, completed };
		tracks.show(0);
	}

	override animate(dt: number): void {
		const { playing } = this;
		if (!playing) return;

		playing.seconds += dt;
		if (playing.seconds < playing.length) {
			playing.tracks.show(playing.seconds);
			return;
		}
		if (playing.loop && playing.length > 0) playing.seconds %= playing.length;
		else this.playing = null;
		playing.tracks.show(this.playing ? playing.seconds : playing.length);
		playing.completed?.();
	}

	private begin(): void {
		if (!this.data) return;

		this.build(this.data);
		if (this.defaultAnimation && !this.playing) this.play(this.defaultAnimation, true);
	}

	/** Returns the node that contains the parts of the skeleton. Creates this node if necessary. */
	private build(skeleton: Skeleton): Node {
		if (this.figure) return this.figure;

		const figure = new Node("[Skeleton]");
		figure.isMadeByParent = true;
		const joints = new Map<string | undefined, Node>([[undefined, figure]]);
		for (const part of skeleton.record.parts) {
			const joint = buildPart(part, skeleton);
			joint.setParent(joints.get(part.parent) ?? figure);
			joints.set(part.name, joint);
		}
		figure.setParent(this.node, 0);
		this.figure = figure;
		return figure;
	}
}

function buildPart({ name, picture, x, y, angle = 0, anchor = [0.5, 0.5] }: PartRecord, skeleton: Skeleton): Node {
	const joint = new Node(name);
	joint.setPosition(x, y);
	joint.angle = angle;
	joint.setAnchor(...anchor);
	if (picture) {
		joint.addComponent(Sprite, (sprite) => {
			sprite.takesPictureSize = true;
			sprite.picture = skeleton.pictures.get(picture) ?? null;
		});
	}
	return joint;
}
