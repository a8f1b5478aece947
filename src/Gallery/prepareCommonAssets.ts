import { LoadTextPictures } from "@/Components/Assets/LoadSimpleAssets";
import { Button } from "@/Components/Button/Button";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Sound } from "@/Engine/Audio/Sound";

/** Loads what all windows share: the tap sound, the font and the pictures inside texts. */
export async function prepareCommonAssets(): Promise<void> {
	const [tap] = await Promise.all([
		BFW.LoadMgr.ResourceBundle.AsyncLoadAsset("Audios/tap_screen", Sound),
		LoadTextPictures(),
	]);
	Button.SetDefaultAudioClip(null, tap);
	Button.RegisterPlayAudioFunc((name) => BFW.AudioMgr.PlayEffect(name));
}
