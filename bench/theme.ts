import { themes } from "./themes";

// Measures the theme that the first argument names, and prints the rows as JSON. `buildThemes` builds this program.
console.log(JSON.stringify(await themes.get(process.argv[2])?.()));
