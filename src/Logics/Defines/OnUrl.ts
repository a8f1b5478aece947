interface Answerer<Url extends PropertyKey> {
	/** What each request carries and what it answers; there only for the compiler. */
	readonly Requests: Record<Url, { argument: unknown; result: unknown }>;
	AnswerUrl(url: Url, member: string): void;
}

/** Marks the method of a server logic that answers the request. A method may answer several. */
export function OnUrl<Url extends string | number>(url: Url) {
	return <Logic extends Answerer<Url>>(
		_method: (argument: Logic["Requests"][Url]["argument"]) => Soon<Logic["Requests"][Url]["result"]>,
		context: ClassMethodDecoratorContext<Logic>,
	): void => {
		context.addInitializer(function () {
			this.AnswerUrl(url, String(context.name));
		});
	};
}

type Soon<Result> = Result | Promise<Result>;
