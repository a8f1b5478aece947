/** Only the demo of the requests writes it. */
export class StorageData_Test {
	test1: Record<string, StorageData_Test_Data> = {};
}

export class StorageData_Test_Data {
	a = 0;
	b = 0;
}
