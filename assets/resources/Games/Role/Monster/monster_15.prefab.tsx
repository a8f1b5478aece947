/*
 * Supplies the body of monster kind 15 through the shared `MonsterBody`.
 */
import { MonsterBody } from "@/Components/Pieces/roles";

export default <MonsterBody kind={15} />;
