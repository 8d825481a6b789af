import { lazy } from 'react'
import { insetsKnown } from '@/platform/insets/known'

/** Styles are made for the phone's window, so no module that has some runs before it is known. */
export default lazy(() => insetsKnown().then(() => import('./Root')))
