import { Figure } from "@/Components/Pieces/Figure";

/** Puff of smoke that appears when a monster dies. */
export default <Figure name="die" clips={["Games/Role/Die/die"]} />;
