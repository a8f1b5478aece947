/**
 * Throws an error if the options have fields that are not in `fields`. Otherwise a misspelt option would not be
 * noticed.
 */
export function rejectUnknownFields(call: string, options: object, fields: string[]): void {
	const unknown = Object.keys(options).filter((field) => !fields.includes(field));
	if (unknown.length > 0) throw new Error(`${call} has no option ${unknown.join(", ")}, only ${fields.join(", ")}.`);
}
