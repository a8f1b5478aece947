import { expect, test, vi } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import type { HttpNotices, HttpRequest } from "@/Engine/Platform/HttpClient";
import { RemoteTime } from "./RemoteTime";

test("a browser's own clock is good enough", async () => {
	const { clock } = new HeadlessRun();
	expect(await RemoteTime()).toBe(clock.now());
});

test.each<[why: string, answer: (notices: HttpNotices, request: HttpRequest) => void, time: number]>([
	["the time", (notices) => notices.complete(200, '{"data":{"t":"1798804800000"}}'), 1_798_804_800_000],
	["a reply without a time", (notices) => notices.complete(200, '{"data":{}}'), 0],
	["no reply at all", (notices, { timeout }) => timeout > 0 && notices.timeout(), 0],
])("elsewhere the time source answers %s", async (_why, answer, time) => {
	vi.stubEnv("VITE_TIME_SOURCE", "https://time.example/now");
	const { device } = new HeadlessRun().engine.platform;
	const asked: string[] = [];
	const send = (request: HttpRequest, notices: HttpNotices) => {
		asked.push(request.address);
		answer(notices, request);
		return () => {};
	};
	new HeadlessRun({ device: { ...device, isBrowser: false }, http: { send } });
	expect(await RemoteTime()).toBe(time);
	expect(asked).toEqual(["https://time.example/now"]);
});
