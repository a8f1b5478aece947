/**
 * Declares `withLock` for TypeScript callers: the promise carries the result of `work`.
 */
export function withLock<T>(file: string, work: () => Promise<T>): Promise<T>;
