import { RewardCell } from "@/Logics/Windows/Pieces/RewardCell";

/**
 * Reward in the window of an opened chest. The window places the rewards by the size of this node. The node is higher
 * than the reward's picture, so that the name fits below the picture.
 */
export default <RewardCell size={124} onDark width={108} height={136} />;
