/**
 * Throws an error if the options have unknown fields. Real mini-game platforms ignore unknown fields, so a misspelt
 * option would not be noticed.
 */
export function needOnly(call: string, options: object, fields: string[]): void {
	const strange = Object.keys(options).filter((field) => !fields.includes(field));
	if (strange.length > 0) throw new Error(`${call} knows no ${strange.join(", ")}, only ${fields.join(", ")}.`);
}
