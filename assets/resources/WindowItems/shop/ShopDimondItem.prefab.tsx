/*
 * Lays out a diamond pack in the shop, with the amount, picture, bonus badge and price tied to
 * ShopRechargeItem.
 */
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import { PriceButton } from "@/Components/Pieces/PriceButton";
import { partsOf } from "@/Engine/Prefab/references";
import { ShopRechargeItem } from "@/Logics/Windows/Item/shop/ShopRechargeItem";

const tier = partsOf(ShopRechargeItem);

/**
 * Card and button have the same sizes as in ShopChestItem, so both kinds of goods look alike side
 * by side. The badge's scale of 0.6 also applies to its labels: size 30 appears as 18.
 */
export default (
	<Image name="ShopDimondItem" path="Images/WorkerQuality/quality5" sliced width={208} height={252}>
		<ShopRechargeItem parts={tier} />
		<BodyLabel name="lb_reward" label={tier.lb_reward} text="600个元宝" size={26} y={98} />
		<Image name="icon" sprite={tier.sp_icon} y={32} />
		<Image name="nd_present" path="Images/Scene/luck" scale={0.6} x={66} y={74}>
			<TitleLabel name="lb_persent" label={tier.lb_persent} text="双倍！" size={30} angle={8} />
			<TitleLabel name="lb_persent_count" label={tier.lb_persent_count} text="+600" size={30} y={-34} />
		</Image>
		<PriceButton
			name="btn_recharge"
			button={tier.btn_recharge}
			icon="Icon/diamond"
			price={{ label: tier.lb_price, text: "￥6", size: 30 }}
			width={176}
			height={76}
			y={-74}
		/>
	</Image>
);
