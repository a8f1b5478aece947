import { Figure } from "@/Components/Pieces/Figure";

/** What is left of a beaten monster. */
export default <Figure name="die" clips={["Games/Role/Die/die"]} />;
