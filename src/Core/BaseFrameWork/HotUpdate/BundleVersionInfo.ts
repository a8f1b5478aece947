import { engine } from "@/Engine/Running";

/** A bundle's version, if it is known, and that of the manifest which names it. */
export interface BundleVersion {
	manifest: string;
	bundle?: string;
}

/** Which version of a bundle to load: the one built into the app, the one used last on this device, or the one offered. */
export class BundleVersionInfo {
	readonly Version: string;
	/** The manifest's version that goes with it. */
	readonly ManifestVersion: string;
	readonly IsRemoteLoad: boolean;
	/** The offered version replaces what the device had. */
	readonly IsRemoteNew: boolean;

	constructor(first: BundleVersion, local: BundleVersion, remote: BundleVersion) {
		const isBundleNewer_RemoteThenFirst = isOver(remote, first);
		const isBundleNewer_LocalThenFirst = isOver(local, first) && local.bundle !== first.bundle;
		const isBundleNewer_RemoteThenLocal = isOver(remote, local) && remote.bundle !== local.bundle;
		this.IsRemoteLoad = isBundleNewer_RemoteThenFirst || isBundleNewer_LocalThenFirst;
		this.IsRemoteNew = isBundleNewer_RemoteThenFirst && isBundleNewer_RemoteThenLocal;
		const choice = this.IsRemoteNew ? remote : isBundleNewer_LocalThenFirst ? local : first;
		// A manifest may name a bundle without a version.
		this.Version = choice.bundle || local.bundle || first.bundle || "";
		this.ManifestVersion = choice.manifest;
		logLines({
			firstManifestVersion: first.manifest,
			localManifestVersion: local.manifest,
			remoteManifestVersion: remote.manifest,
			isBundleNewer_RemoteThenFirst,
			isBundleNewer_LocalThenFirst,
			isBundleNewer_RemoteThenLocal,
			isRemoteLoad: this.IsRemoteLoad,
			isRemoteNew: this.IsRemoteNew,
		});
	}

	/** Whether the first version is at least the second: "1.10" is above "1.9", "1" is as good as "1.0". */
	static IsNewManifestVersion(first: string, second: string): boolean {
		const [a, b] = [partsOf(first), partsOf(second)];
		const length = Math.max(a.length, b.length);
		for (let i = 0; i < length; i++) {
			const difference = (a[i] ?? 0) - (b[i] ?? 0);
			if (difference !== 0) return difference > 0;
		}
		return true;
	}
}

function isOver(one: BundleVersion, other: BundleVersion): boolean {
	return one.bundle !== undefined && BundleVersionInfo.IsNewManifestVersion(one.manifest, other.manifest);
}

/** So that a developer sees why a bundle came from where it did. */
function logLines(reasons: Record<string, string | boolean>): void {
	const lines = Object.entries(reasons).map(([name, value]) => `${name}:${value}`);
	engine.platform.console.log(lines.join("\n"));
}

function partsOf(version: string): number[] {
	return String(version)
		.split(".")
		.map((part) => Number.parseInt(part, 10) || 0);
}
