/** The phone system whose looks and ways the app follows. */
export type System = 'android' | 'ios'
