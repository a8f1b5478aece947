import type { Picture } from "../Pictures/Picture";
import { Sprite } from "../Pictures/Sprite";
import { stored } from "../Prefab/stored";
import { engine } from "../Running";
import { Component } from "../Scene/Component";
import { Node } from "../Scene/Node";

interface Particle {
	node: Node;
	age: number;
	life: number;
	speedX: number;
	speedY: number;
	spin: number;
}

/** Sends out small pictures that fly, fade and go. Without a screen there is nothing to see, and only the times count. */
export class Particles extends Component {
	@stored picture: Picture | null = null;
	/** Seconds during which new ones come; -1 for ever. */
	@stored duration = 1;
	/** Seconds that each one lives, give or take a quarter. */
	@stored lifetime = 1;
	/** How many can be there at once; they come evenly over one life. */
	@stored totalCount = 20;
	@stored playsOnLoad = true;
	/** All of them at the beginning, as a burst. */
	@stored atOnce = false;
	/** Degrees, counter-clockwise from the right. */
	@stored direction = 90;
	/** How far they may stray from it, to both sides. */
	@stored spread = 30;
	@stored speed = 100;
	/** Pulls up when positive. */
	@stored gravity = 0;
	@stored startScale = 1;
	@stored endScale = 0.4;
	/** They come from anywhere within this box around the node. */
	@stored areaWidth = 0;
	@stored areaHeight = 0;
	/** Degrees a second, to either side. */
	@stored spin = 0;
	/** Each takes one of them by chance; none leaves the picture's own colours. */
	@stored colors: number[] = [];

	private readonly flying: Particle[] = [];
	private readonly resting: Node[] = [];
	private elapsed = Number.POSITIVE_INFINITY;
	private owed = 0;

	override onLoad(): void {
		if (this.playsOnLoad) this.restart();
	}

	override onDisable(): void {
		for (const particle of this.flying.splice(0)) this.rest(particle.node);
	}

	restart(): void {
		this.elapsed = 0;
		this.owed = this.atOnce ? this.totalCount : 0;
	}

	/** No new ones come; those that fly end their way. */
	stop(): void {
		this.elapsed = Number.POSITIVE_INFINITY;
		this.owed = 0;
	}

	override animate(dt: number): void {
		if (!engine.drawing) return;

		this.elapsed += dt;
		const isSending = this.duration < 0 ? this.elapsed < Number.POSITIVE_INFINITY : this.elapsed <= this.duration;
		if (isSending && !this.atOnce) this.owed += (this.totalCount / this.lifetime) * dt;
		for (; this.owed >= 1; this.owed--) {
			if (this.flying.length < this.totalCount) this.send();
		}
		for (const particle of this.flying) this.fly(particle, dt);
		this.retire();
	}

	private send(): void {
		const node = this.resting.pop() ?? this.createNode();
		const angle = ((this.direction + this.spread * stray()) * Math.PI) / 180;
		const speed = this.speed * (1 + 0.3 * stray());
		node.setPosition((this.areaWidth / 2) * stray(), (this.areaHeight / 2) * stray());
		node.angle = this.spin ? 180 * stray() : 0;
		if (this.colors.length > 0) node.color = this.colors[Math.floor(engine.platform.random() * this.colors.length)];
		node.active = true;
		this.flying.push({
			node,
			age: 0,
			life: this.lifetime * (1 + 0.25 * stray()),
			speedX: Math.cos(angle) * speed,
			speedY: Math.sin(angle) * speed,
			spin: this.spin * stray(),
		});
	}

	private fly(particle: Particle, dt: number): void {
		const { node } = particle;
		particle.age += dt;
		particle.speedY += this.gravity * dt;
		const progress = Math.min(1, particle.age / particle.life);
		node.setPosition(node.x + particle.speedX * dt, node.y + particle.speedY * dt);
		node.angle += particle.spin * dt;
		node.setScale(this.startScale + (this.endScale - this.startScale) * progress);
		node.opacity = 255 * Math.min(1, 2 - 2 * progress);
	}

	private retire(): void {
		for (let place = this.flying.length - 1; place >= 0; place--) {
			const { age, life, node } = this.flying[place];
			if (age < life) continue;
			this.flying.splice(place, 1);
			this.rest(node);
		}
	}

	private rest(node: Node): void {
		node.active = false;
		this.resting.push(node);
	}

	private createNode(): Node {
		const node = new Node("particle");
		node.isMadeByParent = true;
		node.addComponent(Sprite, (sprite) => {
			sprite.takesPictureSize = true;
			sprite.picture = this.picture;
		});
		node.active = false;
		node.setParent(this.node);
		return node;
	}
}

/** From -1 to 1. */
function stray(): number {
	return engine.platform.random() * 2 - 1;
}
