/** What a request carries and what it answers. */
interface Exchange {
	argument: unknown;
	result: unknown;
}

interface Answerer {
	readonly Requests: { [Url in string | number]: Exchange };
	AnswerUrl(url: string | number, member: string): void;
}

/** Marks the method of a server logic that answers the request. A method may answer several. */
export function OnUrl<Url extends string | number>(url: Url) {
	return <Logic, Argument, Result>(
		_method: (this: Logic, argument: Argument) => Result,
		context: ClassMethodDecoratorContext<Logic, (this: Logic, argument: Argument) => Result> & Check<Logic, Url, Argument, Result>,
	): void => {
		context.addInitializer(function () {
			(this as Answerer).AnswerUrl(url, String(context.name));
		});
	};
}
type Check<Logic, Url extends string|number, Argument, Result> = Logic extends Answerer ? Logic["Requests"][Url]["argument"] extends Argument ? Result extends Logic["Requests"][Url]["result"] | Promise<Logic["Requests"][Url]["result"]> ? unknown : "wrong result": "wrong argument" : "no server logic";
