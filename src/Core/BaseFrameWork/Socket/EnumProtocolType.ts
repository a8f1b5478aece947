/**
 * Message formats that a caller can name when it connects; `BFW_Socket` uses JSON for each.
 */
export enum EnumProtocolType {
	eJson,
	eBinary,
	eProtobuffer,
}
