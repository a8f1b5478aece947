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
		const isRemoteOverFirst = isOver(remote, first);
		const isLocalOverFirst = isOver(local, first) && local.bundle !== first.bundle;
		this.IsRemoteNew = isRemoteOverFirst && isOver(remote, local) && remote.bundle !== local.bundle;
		const choice = this.IsRemoteNew ? remote : isLocalOverFirst ? local : first;
		this.Version = choice.bundle ?? "";
		this.ManifestVersion = choice.manifest;
		this.IsRemoteLoad = isRemoteOverFirst || isLocalOverFirst;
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

function partsOf(version: string): number[] {
	return String(version)
		.split(".")
		.map((part) => Number.parseInt(part, 10) || 0);
}
