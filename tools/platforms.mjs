// Launch configuration for each platform name in `npm start <name>`.
const PLATFORMS = {
	android: { Environment: 3, Platform: 2 },
	ios: { Environment: 4, Platform: 2 },
	minigame: { Environment: 2, Platform: 1 },
	wechat: { Environment: 2, Platform: 2 },
	pemrick: { Environment: 2, Platform: 3 },
};

/**
 * Sets the environment variables for the platform, except variables that are already set. Returns false if the platform
 * is unknown.
 */
export function choosePlatform(name) {
	const platform = PLATFORMS[name];
	for (const [key, value] of Object.entries({ ...platform, IsOnline: true })) {
		if (platform) process.env[`LAUNCH_${key}`] ??= String(value);
	}
	return platform !== undefined;
}

export const PLATFORM_NAMES = Object.keys(PLATFORMS);
