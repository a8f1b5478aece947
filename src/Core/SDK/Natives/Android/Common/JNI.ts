/** Kinds of Java methods, as the bridge wants them written. */
export enum JNI {
	run = "()V",
	takeText = "(Ljava/lang/String;)V",
	takeTwoTexts = "(Ljava/lang/String;Ljava/lang/String;)V",
	giveText = "()Ljava/lang/String;",
	giveFlag = "()Z",
	changeFlag = "(Z)Z",
}
