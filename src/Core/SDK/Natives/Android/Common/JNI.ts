/** Signatures of Java methods. A call to the Android app must contain the signature of the called method. */
export enum JNI {
	noArguments = "()V",
	oneText = "(Ljava/lang/String;)V",
	twoTexts = "(Ljava/lang/String;Ljava/lang/String;)V",
	returnsText = "()Ljava/lang/String;",
	returnsFlag = "()Z",
	flagReturnsFlag = "(Z)Z",
}
