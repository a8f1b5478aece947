/** Signatures of Java methods, in the format that calls to the host app need. */
export enum JNI {
	run = "()V",
	takeText = "(Ljava/lang/String;)V",
	takeTwoTexts = "(Ljava/lang/String;Ljava/lang/String;)V",
	giveText = "()Ljava/lang/String;",
	giveFlag = "()Z",
	changeFlag = "(Z)Z",
}
