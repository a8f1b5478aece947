export { deleteMember as Del, setMember as Set } from "../Reactive/changeMembers";
export { VM } from "./VM";
