import { textFiles } from "../Assets/textFiles";

const EXPORTED_CLASS = /^export (?:default )?(?:abstract )?class (\w+)/gm;

/** Returns a function that finds the module of a class. For "Label", the function returns "@/Engine/Text/Label". */
export function classModules(): (type: string) => string {
	const modules = new Map<string, string[]>();
	for (const { file, text } of textFiles(["src"])) {
		const name = `@/${file.replaceAll("\\", "/").replace(/^src\/|\.tsx?$/g, "")}`;
		for (const [, type] of text.matchAll(EXPORTED_CLASS)) modules.set(type, [...(modules.get(type) ?? []), name]);
	}
	return (type) => {
		const places = modules.get(type) ?? [];
		// A class of the game may have the same name as an engine class. Prefabs then use the class of the game.
		const own = places.filter((place) => !place.startsWith("@/Engine/"));
		if (places.length === 1 || own.length === 1) return own[0] ?? places[0];
		throw new Error(
			places.length === 0
				? `A prefab binds the class ${type}, but no file in src/ exports this class. Export it.`
				: `A prefab binds the class ${type}, but several files export this name: ${places.join(", ")}. Rename all but one.`,
		);
	};
}
