/*
 * Creates the framework and the managers, synchronises with the server, sends one request and
 * shows the stored result as JSON. Each step in `start` waits for the one before it.
 */
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { JsonReader } from "@/Datas/JsonReader";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Label } from "@/Engine/Text/Label";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";

/** Starts the local server and sends a request. */
export class DemoNetManager extends Component {
	/** Label that shows the data that the server has written. */
	@stored Label_Message: Label | null = null;

	override onLoad(): void {
		BFW.Create();
		Managers.Create();
	}

	override async start(): Promise<void> {
		await JsonReader.Init();
		await Managers.NetMgr.SyncPlayerData();
		await Managers.NetMgr.Sync();
		await this.SendAddTest1Data();
		// Read after the request has finished, because the label is to show the data that it
		// leaves in storage. Without a label, the requests still run.
		if (this.Label_Message) this.Label_Message.text = JSON.stringify(NetData.StorageData.test.test1, null, 1);
	}

	async SendAddTest1Data(): Promise<void> {
		await Managers.NetMgr.Request("A", {
			addKeysInterval: [3, 5],
			addAValue: [654, 15674, 684],
			addBValue: [684, 321, 8761],
		});
	}
}
