/** Tells the analytics service what the user has done. Nobody waits for it. */
export type Track = (event: string, details: Record<string, string>) => void
