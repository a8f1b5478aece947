/** Description of the game for parents. Shown in the launch window and in the settings. */
export const AGE_NOTICE =
	"灯火镇是一座古老的村庄，村庄的继承人把它办成了度假小镇，招待四方英雄。玩家点一点屏幕，就能开店、招人、收取收益，玩法简单。游戏里没有与陌生人的文字或语音交流。";
