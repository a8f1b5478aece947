import { themes } from "./themes";

// Start of the program that `buildThemes` builds. Measures the theme whose name is the first argument, and prints the
// rows as JSON.
console.log(JSON.stringify(await themes.get(process.argv[2])?.()));
