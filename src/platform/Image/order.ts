import { createContext } from 'react'

/**
 * Whether pictures wait for what the app asks the server. Browsers load only a few things at a time, and take those in
 * view for as urgent.
 */
export const PicturesLast = createContext(false)
