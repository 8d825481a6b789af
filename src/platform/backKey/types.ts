/** Calls `press` each time the user presses the back key; it returns whether the press was used. */
export type ListenToBackKey = (press: () => boolean) => void
