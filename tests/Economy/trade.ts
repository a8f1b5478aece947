import { type Amount, TBusiness, TItem, TPostCity, TPostHorse } from "@/Datas/TableConfig";

const mean = (numbers: readonly number[]) => numbers.reduce((a, b) => a + b, 0) / numbers.length;

/** The gold that the trader usually pays for all that he wants. */
export function tradersGold(level: number): number {
	const wanted = TBusiness.getConfig(level);
	if (!wanted) return 0;
	const prices = wanted.random_item_id.map((spoils) => TItem.getConfig(spoils)?.price ?? 0);
	return mean(wanted.min_max_type) * mean(wanted.min_max_num) * mean(wanted.min_max_sale_rate) * mean(prices);
}

/** What a carriage usually brings back, and after how many minutes. */
export function journey(level: number): { minutes: number; brings: Amount[] } {
	const ids = TPostHorse.getConfig(level)?.random_city_id ?? [];
	const cities = TPostCity.Select(({ id }) => ids.includes(id));
	const brings = cities.flatMap(({ reward }) => reward.map(([item, count]): Amount => [item, count / cities.length]));
	return { minutes: mean(cities.map(({ cost_time }) => cost_time)) / 60, brings };
}
