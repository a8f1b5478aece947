import { engine } from "@/Engine/Running";

/** Version of a manifest, and the version of one bundle in this manifest. */
export interface BundleVersion {
	manifest: string;
	bundle?: string;
}

/** Chooses the version of a bundle. `first` comes from the app, `local` from the device, `remote` from the server. */
export class BundleVersionInfo {
	readonly Version: string;
	/** Version of the chosen manifest: that of the app, the device or the server. */
	readonly ManifestVersion: string;
	readonly IsRemoteLoad: boolean;
	/** True if the server's manifest was chosen. */
	readonly IsRemoteNew: boolean;

	constructor(first: BundleVersion, local: BundleVersion, remote: BundleVersion) {
		const isBundleNewer_RemoteThenFirst = isAtLeastAsNew(remote, first);
		const isBundleNewer_LocalThenFirst = isAtLeastAsNew(local, first) && local.bundle !== first.bundle;
		const isBundleNewer_RemoteThenLocal = isAtLeastAsNew(remote, local) && remote.bundle !== local.bundle;
		this.IsRemoteLoad = isBundleNewer_RemoteThenFirst || isBundleNewer_LocalThenFirst;
		this.IsRemoteNew = isBundleNewer_RemoteThenFirst && isBundleNewer_RemoteThenLocal;
		const choice = this.IsRemoteNew ? remote : isBundleNewer_LocalThenFirst ? local : first;
		// An empty version is replaced by the version stored on the device or by the app's version.
		this.Version = choice.bundle || local.bundle || first.bundle || "";
		this.ManifestVersion = choice.manifest;
		logReasons({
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

	/** Returns whether `first` is at least as new as `second`. "1.10" is newer than "1.9". */
	static IsNewManifestVersion(first: string, second: string): boolean {
		const [a, b] = [numbersOf(first), numbersOf(second)];
		const length = Math.max(a.length, b.length);
		for (let i = 0; i < length; i++) {
			const difference = (a[i] ?? 0) - (b[i] ?? 0);
			if (difference !== 0) return difference > 0;
		}
		return true;
	}
}

function isAtLeastAsNew(one: BundleVersion, other: BundleVersion): boolean {
	return one.bundle !== undefined && BundleVersionInfo.IsNewManifestVersion(one.manifest, other.manifest);
}

/** Logs why a version was chosen, for developers. */
function logReasons(reasons: Record<string, string | boolean>): void {
	const lines = Object.entries(reasons).map(([name, value]) => `${name}:${value}`);
	engine.platform.console.log(lines.join("\n"));
}

function numbersOf(version: string): number[] {
	return String(version)
		.split(".")
		.map((part) => Number.parseInt(part, 10) || 0);
}
