/** Helper functions for the whole game. New functions belong in a file of the folder Helpers. */
export * as CommonHelper from "./Helpers/all";
