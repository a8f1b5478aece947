/*
 * Runs readFile inside retryIfOffline with a fake fetch that takes one prepared answer per call,
 * so the number of answers left over shows whether the file was requested again.
 */
import { afterEach, expect, test, vi } from "vitest";
import { readFile, retryIfOffline } from "./readFile";

afterEach(() => {
	vi.useRealTimers();
	vi.unstubAllGlobals();
});

test.each<{ why: string; answers: (Error | Response)[]; result: unknown; left: number }>([
	{
		why: "the connection is lost, also in the middle of the file: the file is read again",
		answers: [new TypeError("Failed to fetch"), brokenOff(), new Response("town")],
		result: "town",
		left: 0,
	},
	{
		why: "the server refuses the file: the file is not read again",
		answers: [new Response("", { status: 404 }), new Response("town")],
		result: new Error('the file "town.txt" cannot be read: the server answered 404'),
		left: 1,
	},
])("$why", async ({ answers, result, left }) => {
	vi.useFakeTimers();
	vi.stubGlobal("fetch", async () => {
		const answer = answers.shift();
		if (answer instanceof Error) throw answer;
		return answer;
	});
	// The rejection becomes an ordinary value before the timers run, so it is not reported as
	// unhandled, and the same check works for texts and errors.
	const reading = retryIfOffline(() => readFile("town.txt", (answer) => answer.text())).catch((error) => error);
	// Skips the pauses of 500 and 1000 ms after the two lost connections.
	await vi.runAllTimersAsync();
	expect(await reading).toEqual(result);
	expect(answers).toHaveLength(left);
});

/**
 * The status is 200, so readFile accepts the answer. Only reading the body rejects.
 */
function brokenOff(): Response {
	return new Response(new ReadableStream({ start: (body) => body.error(new TypeError("network error")) }));
}
