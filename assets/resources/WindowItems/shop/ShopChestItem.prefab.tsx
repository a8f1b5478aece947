/*
 * Lays out a chest in the shop, with one design for three kinds. ShopChestItem gets the parts,
 * among them two state components that choose the card and the button picture by the name of the
 * kind. A separate ad button lies over the normal one and starts hidden.
 */
import { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { Caption, ColourButton } from "@/Components/Pieces/ColourButton";
import { Image, picture } from "@/Components/Pieces/Image";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { SymbolButton } from "@/Components/Pieces/SymbolButton";
import { EnumAdType } from "@/Datas/TableConfig";
import { Layout } from "@/Engine/Layout/Layout";
import { partsOf } from "@/Engine/Prefab/references";
import { ShopChestItem } from "@/Logics/Windows/Item/shop/ShopChestItem";
import { AdRewardButton } from "@/Logics/Windows/Pieces/AdRewardButton";

/** Kinds of chests: "1" is free, "2" costs diamonds, "3" costs an ad. */
const KINDS = ["1", "2", "3"];
/**
 * Same order as KINDS: "1" gets quality2, "2" quality5 and "3" quality3. A new kind needs an entry
 * here and in BUTTONS at the same index.
 */
const CARDS = [2, 5, 3].map((quality) => picture(`Images/WorkerQuality/quality${quality}`));
const BUTTONS = ["green", "gold", "green"].map((colour) => picture(`Button/${colour}`));

/**
 * Shared by btn_get and btn_ad, so that switching between them moves nothing. The top right corner
 * is at 88, -36, and the red point at 82, -42 sits just inside it.
 */
const BUTTON = { width: 176, height: 76, y: -74 };
const chest = partsOf(ShopChestItem);

export default (
	<Image name="ShopChestItem" path="Images/WorkerQuality/quality2" sliced width={208} height={252}>
		<ShopChestItem parts={chest} />
		<StateSpriteFrame ref={chest.sp_state} arr_name={KINDS} arr_frame={CARDS} />
		<Image name="glow" path="Guide/glow" scale={0.74} y={38} />
		<Image name="icon" sprite={chest.sp_icon} scale={1.04} y={36} />
		<SymbolButton symbol="info" name="btn_info" button={chest.btn_info} scale={0.8} x={76} y={98} />
		<ColourButton name="btn_get" button={chest.btn_get} {...BUTTON}>
			<StateSpriteFrame ref={chest.ssf_get} arr_name={KINDS} arr_frame={BUTTONS} />
			<node name="words" y={3}>
				<Layout resizes spacingX={6} />
				<Image name="diamond_icon" ref={chest.nd_diamond_icon} path="Icon/diamond" width={40} height={40} />
				<Caption name="lb_get" label={chest.lb_get} size={29} y={0} />
			</node>
		</ColourButton>
		<RedPoint name="red" ref={chest.nd_red} scale={1.25} x={82} y={-42} />
		<AdRewardButton
			name="btn_ad"
			type={EnumAdType.eAd_shopchest}
			button={chest.btn_ad}
			ad={chest.adCpt}
			text={{ text: "开启", size: 30 }}
			{...BUTTON}
			active={false}
		/>
	</Image>
);
