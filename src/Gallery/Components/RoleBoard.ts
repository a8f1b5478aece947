/*
 * On start, the board requests its figures one after another and places each as soon as it
 * arrives, so `update` handles only the figures that are ready. Each scale gets a row of heroes
 * and, 450 lower, a row of monsters. Attacks then keep themselves going through animation events,
 * while `update` drives the two walkers.
 */
import { JsonReader } from "@/Datas/JsonReader";
import { EnumWhereSpawn } from "@/Datas/TableConfig";
import { Component } from "@/Engine/Scene/Component";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { RoleBehavior } from "@/Logics/Games/MainScene/Role/Base/RoleBehavior";
import type { HeroBehavior } from "@/Logics/Games/MainScene/Role/Hero/HeroBehavior";

const RIGHT = { x: 1, y: 0 };
const LEFT = { x: -1, y: 0 };
/** Scales at which the heroes and monsters are shown. */
const SCALES = [0.7, 1.4];

/**
 * What each hero in a row shows, from left to right. The length also sets the number of monsters
 * in a row.
 */
const HEROES: ((hero: HeroBehavior) => void)[] = [
	(hero) => hero.ShowItemBubble(101),
	(hero) => hero.ShowItemBubble(105, true),
	(hero) => hero.ShowHappyBubble(),
	(hero) => {
		hero.ShowAngerBubble();
		hero.ShowCD(60);
	},
	(hero) => fight(hero),
];

/**
 * Shows heroes and monsters with speech bubbles, health bars and attacks. One hero and one monster walk from side to
 * side.
 */
export class RoleBoard extends Component {
	/**
	 * Holds the walkers too, so they get `Update` as well as their movement.
	 */
	private readonly views: RoleBehavior[] = [];
	private readonly walkers: RoleBehavior[] = [];

	override async start(): Promise<void> {
		await JsonReader.Init();
		for (const [row, scale] of SCALES.entries()) {
			const y = 420 - row * 250;
			for (const [index, show] of HEROES.entries()) {
				const hero = await CommonHelper.AllotHeroBehavior(index * 4 + 1, EnumWhereSpawn.eHeroInResort);
				this.place(hero, scale, { x: (index - 2) * 140, y });
				show(hero);
			}
			for (const index of HEROES.keys()) {
				const monster = await CommonHelper.AllotMonsterBehavior(index * 13 + 4, EnumWhereSpawn.eMonsterInResort);
				this.place(monster, scale, { x: (index - 2) * 140, y: y - 450 });
				fight(monster);
			}
		}
		const hero = await CommonHelper.AllotHeroBehavior(10, EnumWhereSpawn.eHeroInResort);
		const monster = await CommonHelper.AllotMonsterBehavior(49, EnumWhereSpawn.eMonsterInResort);
		for (const [index, walker] of [hero, monster].entries()) {
			this.place(walker, SCALES[0], { x: 0, y: -480 - index * 100 });
			walker.PlayAni_Move();
			this.walkers.push(walker);
		}
	}

	override update(dt: number): void {
		for (const view of this.views) view.Update(dt);
		for (const walker of this.walkers) {
			// No direction is stored: a positive `scaleX` of the first child means that the walker
			// goes left. Example: at x = -301 with a positive scale, `isAtEnd` is true and the
			// direction becomes RIGHT.
			const { scaleX } = walker.Body.children[0];
			const isAtEnd = scaleX > 0 ? walker.node.x < -300 : walker.node.x > 300;
			const dir = scaleX > 0 !== isAtEnd ? LEFT : RIGHT;
			walker.AddOffsetPosition({ x: dir.x * 80 * dt, y: 0 }, dir);
		}
	}

	private place(view: RoleBehavior, scale: number, pos: { x: number; y: number }): void {
		view.SetParent(this.node);
		// Multiplies the scale that the view already has, so differences in size between figures
		// remain.
		view.node.setScale(view.node.scaleX * scale);
		view.SetNodePosition(pos);
		this.views.push(view);
	}
}

/** Repeats the attack animation. Each hit lowers the health bar, and an almost empty bar becomes full again. */
function fight(view: RoleBehavior): void {
	let health = 1;
	view.ShowHp(health);
	const strike = () => {
		view.PlayAni_Attack(() => {
			// Subtracts only above 0.2, so the health never becomes negative.
			health = health > 0.2 ? health - 0.2 : 1;
			view.RefreshHp(health);
		});
		// `once` leaves one listener per strike. With `on`, each finished clip would start more
		// and more attacks.
		view.Body.children[0].once("clip-finished", strike);
	};
	strike();
}
