import { qv } from "./QVApi";

/** Invitation of the platform to add the game to the player's favourite mini-games. */
export class QVFavoriteGuide {
	ShowFavoriteGuide(text = "一键添加到我的小程序"): void {
		qv().showFavoriteGuide({ content: text });
	}
}
