export { bird_cave, dragon_cave, flame_cave, turtle_cave } from "./caves";
export { market } from "./market";
export { post } from "./post";
export { statue } from "./statue";
export { trader } from "./trader";
