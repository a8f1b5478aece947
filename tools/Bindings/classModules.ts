import { textFiles } from "../Assets/textFiles";

const EXPORTED_CLASS = /^export (?:default )?(?:abstract )?class (\w+)/gm;

/** Tells for each class of the game by which name others import its module: "@/Engine/Text/Label". */
export function classModules(): (type: string) => string {
	const modules = new Map<string, string[]>();
	for (const { file, text } of textFiles(["src"])) {
		const name = `@/${file.replaceAll("\\", "/").replace(/^src\/|\.tsx?$/g, "")}`;
		for (const [, type] of text.matchAll(EXPORTED_CLASS)) modules.set(type, [...(modules.get(type) ?? []), name]);
	}
	return (type) => {
		const places = modules.get(type) ?? [];
		// Where the game has extended a class of the engine under the same name, prefabs use the game's.
		const own = places.filter((place) => !place.startsWith("@/Engine/"));
		if (places.length === 1 || own.length === 1) return own[0] ?? places[0];
		throw new Error(
			places.length === 0
				? `no file below src/ exports the class ${type}, which a prefab binds: export it`
				: `prefabs bind the class ${type}, but there are several: ${places.join(", ")}. Rename all but one`,
		);
	};
}
