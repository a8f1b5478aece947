/** Signatures of Java methods, in the format that calls to the host app need. */
export enum JNI {
	noArguments = "()V",
	oneText = "(Ljava/lang/String;)V",
	twoTexts = "(Ljava/lang/String;Ljava/lang/String;)V",
	returnsText = "()Ljava/lang/String;",
	returnsFlag = "()Z",
	flagReturnsFlag = "(Z)Z",
}
