import { themes } from "./themes";

// Built by `buildThemes`: measures the theme that it is started with, and writes the rows as JSON.
console.log(JSON.stringify(await themes.get(process.argv[2])?.()));
