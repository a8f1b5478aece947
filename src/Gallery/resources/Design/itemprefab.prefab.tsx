/*
 * Makes one reward cell with sample values for item, quality and count.
 */
import { RewardCell } from "@/Gallery/Design/RewardCell";

export default <RewardCell reward={{ item: 1, quality: 4, name: "元宝", count: "X99" }} />;
