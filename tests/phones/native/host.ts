import type { View } from '../tree'

/** What a test hands to its phone, before anything here runs. */
export interface Host {
  system: 'android' | 'ios'
  /** In points, and how much larger the user has set the letters. */
  window: { width: number; height: number; fontScale: number }
  /** What the app keeps, also from former runs. */
  storage: Record<string, string>
  /** The link that has started the app. */
  link: string | null
  /** The vendors' modules that the build has. */
  vendors: Record<string, object>
  offers: Offers
  encode(text: string): Uint8Array
  setTimeout(run: () => unknown, ms?: number): number
  /** The phone's line to the server. Without a reply there is none. */
  send(request: Request, answer: (reply?: Reply) => void): Promise<void>
  /** Tells where the system puts each view. */
  layOut(views: View[], tell: (view: View, frame: Frame) => void): void
  /** Something went wrong in the app. */
  report(fault: string): void
}

export interface Frame {
  x: number
  y: number
  width: number
  height: number
  /** In the window. */
  pageX: number
  pageY: number
}

/** By the module's name: what it offers, and whether that is a `Function`, a `Class` … */
export type Offers = Record<string, Record<string, string>>

export interface Request {
  url: string
  method: string
  headers: [string, string][]
  body?: Uint8Array<ArrayBuffer> | null
}

export interface Reply {
  status: number
  headers: [string, string][]
  text: string
}

export const { host } = globalThis as unknown as { host: Host }
/** Calls back once the caller has gone on, as the system does. */
export const later = (tell: () => unknown) => void host.setTimeout(tell)
export const isIos = host.system === 'ios'
