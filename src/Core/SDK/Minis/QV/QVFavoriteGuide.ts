import { qv } from "./QVApi";

/** The platform's invitation to keep the game among one's own. */
export class QVFavoriteGuide {
	ShowFavoriteGuide(text = "一键添加到我的小程序"): void {
		qv().showFavoriteGuide({ content: text });
	}
}
