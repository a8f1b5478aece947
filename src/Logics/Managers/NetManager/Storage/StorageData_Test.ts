/** Data for the gallery's demo of server requests. The game itself does not use this data. */
export class StorageData_Test {
	test1: Record<string, StorageData_Test_Data> = {};
}

export class StorageData_Test_Data {
	a = 0;
	b = 0;
}
