/*
 * Supplies the body of hero 2 by passing its number to `HeroBody`.
 */
import { HeroBody } from "@/Components/Pieces/roles";

export default <HeroBody id={2} />;
