export { alchemy } from "./alchemy";
export { antique } from "./antique";
export { armour } from "./armour";
export { clinic } from "./clinic";
export { general } from "./general";
export { smithy } from "./smithy";
export { stable } from "./stable";
export { tavern } from "./tavern";
