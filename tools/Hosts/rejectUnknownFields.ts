/**
 * Throws an error if the options have unknown fields. Real mini-game platforms ignore unknown fields, so a misspelt
 * option would not be noticed.
 */
export function rejectUnknownFields(call: string, options: object, fields: string[]): void {
	const unknown = Object.keys(options).filter((field) => !fields.includes(field));
	if (unknown.length > 0) throw new Error(`${call} has no option ${unknown.join(", ")}, only ${fields.join(", ")}.`);
}
