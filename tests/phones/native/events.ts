type Callable = Record<string, (...values: unknown[]) => void>

/** What the app's script lets the system call. */
export const callables: Record<string, () => Callable> = {}

/** Tells the app of an event. */
export const emit = (...event: unknown[]) => callables.RCTDeviceEventEmitter().emit(...event)
