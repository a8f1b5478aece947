/** Mini-game platforms ignore what they don't know, so that a misspelt option goes unseen. Here it is an error. */
export function needOnly(call: string, options: object, fields: string[]): void {
	const strange = Object.keys(options).filter((field) => !fields.includes(field));
	if (strange.length > 0) throw new Error(`${call} knows no ${strange.join(", ")}, only ${fields.join(", ")}.`);
}
