import { RewardCell } from "@/Logics/Windows/Pieces/RewardCell";

/** The chest places these by their size, which is less than the picture's: the names have room between the rows. */
export default <RewardCell size={124} onDark width={108} height={136} />;
