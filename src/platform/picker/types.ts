/** A file on the phone. Its address can be shown and uploaded. */
export interface PickedFile {
  uri: string
  /** In bytes. */
  size: number
  mimeType?: string
  /** In pixels, where the system can tell. */
  width?: number
  height?: number
}

export interface Wanted {
  kind: 'image' | 'video'
  /** One, unless it says more. */
  most?: number
  /** The user cuts one picture to a square, where the system offers that. */
  cropping?: boolean
}

export type PickSource = 'album' | 'camera'

/** The files in the order of their selection, maybe more than were wanted; none when the user leaves without a pick. */
export type OpenPicker = (source: PickSource, wanted: Wanted) => Promise<PickedFile[]>
