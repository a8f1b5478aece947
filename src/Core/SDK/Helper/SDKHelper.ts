import { engine } from "@/Engine/Running";
import type { Box } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import { toWorld } from "@/Engine/Scene/Space";
import { DESIGN_SIZE } from "@/Engine/Scene/VisibleSize";
import type { GameEnterOptions, SDKLoginInfo, SDKRealNameInfo, SDKUserInfo } from "../Base/records";

/** Default answers of the platform SDKs, and conversions between design units and screen units. */
export class SDKHelper {
	static DefaultRealName(flag = false): SDKRealNameInfo {
		return { IsRealName: flag, IsAdult: flag };
	}

	static DefaultLoginInfo(flag = false): SDKLoginInfo {
		return { IsSuccess: flag, Code: "", DeviceId: "", Data: null };
	}

	static DefaultUserInfo(code = ""): SDKUserInfo {
		return { Code: code, Name: "神秘用户", HeadUrl: "", Gender: 0 };
	}

	static DefaultGameEnterOptions(): GameEnterOptions | null {
		return null;
	}

	static PrintSize(): void {
		const { platform, scene } = engine;
		const { console, device } = platform;
		const { canvas } = scene;
		const { screen, pixelRatio } = device;
		const inPixels = { width: screen.width * pixelRatio, height: screen.height * pixelRatio };
		console.log("FrameSize", screen);
		console.log("CanvasSize", inPixels);
		console.log("VisibleSize", { width: canvas.width, height: canvas.height });
		console.log("VisibleSizeInPixel", inPixels);
		console.log("DesignResolutionSize", DESIGN_SIZE);
	}

	/**
	 * Returns the node's rectangle in screen units, measured from the upper left corner of the screen. The node's anchor
	 * must be in the middle of the node. Ignores the node's scale.
	 */
	static ToFrameRectLeftTop(node: Node): Box {
		const visible = engine.scene.canvas;
		const { screen } = engine.platform.device;
		const scaleX = screen.width / visible.width;
		const scaleY = screen.height / visible.height;
		const { width, height } = node;
		const middle = toWorld(node, { x: 0, y: 0 });
		return {
			x: (middle.x - width / 2) * scaleX,
			y: (visible.height - middle.y - height / 2) * scaleY,
			width: width * scaleX,
			height: height * scaleY,
		};
	}

	/**
	 * Converts a rectangle from screen units to design units. The resulting `y` is the upper edge, measured from the
	 * bottom of the screen.
	 */
	static FrameRectLeftTopToWorldRect({ x, y, width, height }: Box): Box {
		const visible = engine.scene.canvas;
		const { screen } = engine.platform.device;
		const scaleX = visible.width / screen.width;
		const scaleY = visible.height / screen.height;
		return { x: x * scaleX, y: (screen.height - y) * scaleY, width: width * scaleX, height: height * scaleY };
	}
}
