/*
 * Gives monsters their own state type, which adds nothing to `RoleBlack`.
 */
import { RoleBlack } from "../Base/RoleBlack";

export class MonsterBlack extends RoleBlack {}
