/*
 * Repeats guide requests in a new town and compares the guide text in storage, so both the lists
 * and their saving are tested.
 */
import { newTown } from "@tests/newTown";
import { expect, test } from "vitest";
import { EnumHttpUrl } from "@/Datas/TableConfig";

test("guides and guide steps are stored only once, in their order; the demo request writes its values", async () => {
	const town = await newTown();
	// The last 501000 becomes the current guide again, but adds no second entry to the list.
	for (const guideId of [501000, 501000, 502000, 501000])
		await town.request(EnumHttpUrl.eUploadMainGuideId, { guideId });
	for (const guideId of [501001, 501001]) await town.request(EnumHttpUrl.eUploadSubGuideId, { guideId });
	expect(JSON.parse(town.storage.get("qz__guide") ?? "")).toEqual({
		curMainGuideId: 501000,
		curRecordMainGuideIdList: [501000, 502000],
		curRecordSubGuideIdList: [501001],
	});

	await town.request("A", { addKeysInterval: [1, 2], addAValue: [7, 8], addBValue: [9, 10] });
	expect(town.save.test.test1).toEqual({ 1: { a: 7, b: 9 }, 2: { a: 8, b: 10 } });
});
