import type { Box } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import { SDKHelper } from "../../Helper/SDKHelper";
import { type MoreGamesButton, qv } from "./QVApi";

/** Picture of the button. The build for the Pemrick platform creates this file. */
const PICTURE = "./gdyx.c97e3.png";

/** Button that opens other mini-games. The platform draws this button over the game. */
export class QVMoreGameButton {
	private m_moreGameButton: MoreGamesButton | null = null;

	constructor(private readonly m_appLaunchOptions?: object[]) {}

	/**
	 * Creates the button at the position of `node`, or at a fixed position if there is no node. Later calls do nothing.
	 */
	Create(node?: Node): void {
		this.m_moreGameButton ??= qv().createMoreGamesButton({
			type: "image",
			image: PICTURE,
			style: this.GetStyle(node),
			appLaunchOptions: this.m_appLaunchOptions,
		});
	}

	Show(): void {
		this.m_moreGameButton?.show();
	}

	Hide(): void {
		this.m_moreGameButton?.hide();
	}

	GetStyle(node?: Node): object {
		const { x, y, width, height } = this.GetButtonRect(node);
		return {
			left: x,
			top: y,
			width,
			height,
			lineHeight: 40,
			backgroundColor: "#ff000000",
			textColor: "#ffffff",
			textAlign: "center",
			fontSize: 16,
			borderRadius: 4,
			borderWidth: 1,
			borderColor: "#ff000000",
		};
	}

	GetButtonRect(node?: Node): Box {
		return node ? SDKHelper.ToFrameRectLeftTop(node) : { x: 20, y: 40, width: 145, height: 40 };
	}
}
