/*
 * Puts a RoleBoard on a node of its own under the page.
 */
import { RoleBoard } from "@/Gallery/Components/RoleBoard";

export default (
	<node name="Roles">
		<node name="board">
			<RoleBoard />
		</node>
	</node>
);
