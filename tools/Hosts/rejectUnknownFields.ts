/** Throws an error if the options have other fields than `fields`. This finds misspelt options. */
export function rejectUnknownFields(call: string, options: object, fields: string[]): void {
	const unknown = Object.keys(options).filter((field) => !fields.includes(field));
	if (unknown.length > 0) throw new Error(`${call} has no option ${unknown.join(", ")}, only ${fields.join(", ")}.`);
}
