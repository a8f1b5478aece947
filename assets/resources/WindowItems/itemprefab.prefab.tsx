import { RewardCell } from "@/Logics/Windows/Pieces/RewardCell";

/** Reward in the window of an opened chest. The window places the rewards by the size of this node. */
export default <RewardCell size={124} onDark width={108} height={136} />;
