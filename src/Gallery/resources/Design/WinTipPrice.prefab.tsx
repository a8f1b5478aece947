/*
 * Fills the shared tip with an unlock offer whose sure text is the price.
 */
import { tip } from "@/Gallery/Design/tip";

export default tip({
	title: "立即解锁",
	tip: "你的tovik太忙了！是否考虑给我点钻石帮你开呢？",
	sure: "13",
	hasIcon: true,
});
