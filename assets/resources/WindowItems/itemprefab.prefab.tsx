import { RewardCell } from "@/Logics/Windows/Pieces/RewardCell";

/**
 * Reward in the window of an opened chest. The node is narrower than its picture and higher, because the window places
 * the rewards by the size of the node. The height leaves room for the names between the rows.
 */
export default <RewardCell size={124} onDark width={108} height={136} />;
