/*
 * Checks both sources of `RemoteTime`: the device clock in a browser, and a request elsewhere.
 * Every failed request must end in 0.
 */
import { expect, test, vi } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import type { HttpCallbacks, HttpRequest } from "@/Engine/Platform/HttpClient";
import { RemoteTime } from "./RemoteTime";

test("a browser uses the device clock", async () => {
	const { clock } = new HeadlessRun();
	expect(await RemoteTime()).toBe(clock.now());
});

// The last case answers only if the request has a time limit. Without one, the promise would stay
// open and the test would fail.
test.each<[why: string, answer: (callbacks: HttpCallbacks, request: HttpRequest) => void, time: number]>([
	[
		"a reply with the time",
		(callbacks) => callbacks.complete(200, '{"data":{"t":"1798804800000"}}'),
		1_798_804_800_000,
	],
	["a reply without a time", (callbacks) => callbacks.complete(200, '{"data":{}}'), 0],
	["no reply at all", (callbacks, { timeout }) => timeout > 0 && callbacks.timeout(), 0],
])("outside a browser, the time source is asked; $0 gives the time $2", async (_why, answer, time) => {
	vi.stubEnv("VITE_TIME_SOURCE", "https://time.example/now");
	// The first run only lends its default device. The second one must come later, because
	// `RemoteTime` has to use its device and its `send`.
	const { device } = new HeadlessRun().engine.platform;
	const requests: string[] = [];
	const send = (request: HttpRequest, callbacks: HttpCallbacks) => {
		requests.push(request.address);
		answer(callbacks, request);
		return () => {};
	};
	new HeadlessRun({ device: { ...device, isBrowser: false }, http: { send } });
	expect(await RemoteTime()).toBe(time);
	expect(requests).toEqual(["https://time.example/now"]);
});
