/** The phone system whose looks and ways the app follows. */
export type System = 'android' | 'ios'

/** The screen that sizes are made for, given the window's points. */
export type PhoneIn = (width: number, height: number) => { width: number; height: number }
