interface Answerer<Url extends PropertyKey> {
	/** Argument and result type of each request. The field has no value when the game runs. */
	readonly Requests: Record<Url, { argument: unknown; result: unknown }>;
	AnswerUrl(url: Url, member: string): void;
}

/** Marks the method of a server logic that answers the request `url`. One method can answer several requests. */
export function OnUrl<Url extends string | number>(url: Url) {
	return <Logic extends Answerer<Url>>(
		_method: (argument: Logic["Requests"][Url]["argument"]) => MaybePromise<Logic["Requests"][Url]["result"]>,
		context: ClassMethodDecoratorContext<Logic>,
	): void => {
		context.addInitializer(function () {
			this.AnswerUrl(url, String(context.name));
		});
	};
}

type MaybePromise<Result> = Result | Promise<Result>;
