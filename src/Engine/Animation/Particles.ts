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

/** Creates small pictures (particles) that fly away and fade out. */
export class Particles extends Component {
	@stored picture: Picture | null = null;
	/**
	 * Time during which new particles appear, in seconds. A negative value means forever. Has no effect on the particles
	 * if `isBurst` is true.
	 */
	@stored duration = 1;
	/** Average time until a particle disappears, in seconds. */
	@stored lifetime = 1;
	/** Largest number of particles at the same time. */
	@stored totalCount = 20;
	@stored playsOnLoad = true;
	/** True if all particles appear at the same time. */
	@stored isBurst = false;
	/** Average direction in which particles start, in degrees counter-clockwise. 0 points to the right. */
	@stored direction = 90;
	/** Largest deviation from `direction` to each side, in degrees. */
	@stored spread = 30;
	@stored speed = 100;
	/**
	 * Vertical acceleration of the particles, in design units per second squared. Negative values pull the particles
	 * down.
	 */
	@stored gravity = 0;
	@stored startScale = 1;
	@stored endScale = 0.4;
	/** Width of the area around the node in which particles appear, in design units. */
	@stored areaWidth = 0;
	@stored areaHeight = 0;
	/** Fastest rotation of a particle in either direction, in degrees per second. */
	@stored spin = 0;
	/** Colours from which each particle gets one at random. If the list is empty, the picture keeps its own colours. */
	@stored colors: number[] = [];

	private readonly flying: Particle[] = [];
	private readonly hiddenNodes: Node[] = [];
	private elapsed = Number.POSITIVE_INFINITY;
	private dueCount = 0;

	override onLoad(): void {
		if (this.playsOnLoad) this.restart();
	}

	override onDisable(): void {
		for (const particle of this.flying.splice(0)) this.hide(particle.node);
	}

	restart(): void {
		this.elapsed = 0;
		this.dueCount = this.isBurst ? this.totalCount : 0;
	}

	/** Stops creating particles. Existing particles continue to fly until they disappear. */
	stop(): void {
		this.elapsed = Number.POSITIVE_INFINITY;
		this.dueCount = 0;
	}

	override animate(dt: number): void {
		if (!engine.drawing) return;

		this.elapsed += dt;
		const isCreating = this.duration < 0 ? this.elapsed < Number.POSITIVE_INFINITY : this.elapsed <= this.duration;
		if (isCreating && !this.isBurst) this.dueCount += (this.totalCount / this.lifetime) * dt;
		for (; this.dueCount >= 1; this.dueCount--) {
			if (this.flying.length < this.totalCount) this.addParticle();
		}
		for (const particle of this.flying) this.fly(particle, dt);
		this.removeOld();
	}

	private addParticle(): void {
		const node = this.hiddenNodes.pop() ?? this.createNode();
		const angle = ((this.direction + this.spread * randomSigned()) * Math.PI) / 180;
		const speed = this.speed * (1 + 0.3 * randomSigned());
		node.setPosition((this.areaWidth / 2) * randomSigned(), (this.areaHeight / 2) * randomSigned());
		node.angle = this.spin ? 180 * randomSigned() : 0;
		if (this.colors.length > 0) node.color = this.colors[Math.floor(engine.platform.random() * this.colors.length)];
		node.active = true;
		this.flying.push({
			node,
			age: 0,
			life: this.lifetime * (1 + 0.25 * randomSigned()),
			speedX: Math.cos(angle) * speed,
			speedY: Math.sin(angle) * speed,
			spin: this.spin * randomSigned(),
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

	private removeOld(): void {
		for (let index = this.flying.length - 1; index >= 0; index--) {
			const { age, life, node } = this.flying[index];
			if (age < life) continue;
			this.flying.splice(index, 1);
			this.hide(node);
		}
	}

	private hide(node: Node): void {
		node.active = false;
		this.hiddenNodes.push(node);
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

/** Returns a random number between -1 and 1. */
function randomSigned(): number {
	return engine.platform.random() * 2 - 1;
}
