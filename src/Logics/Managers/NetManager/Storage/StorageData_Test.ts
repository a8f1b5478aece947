/** Data that only the developers' demo of the requests writes. */
export class StorageData_Test {
	test1: Record<string, StorageData_Test_Data> = {};
}

export class StorageData_Test_Data {
	a = 0;
	b = 0;
}
