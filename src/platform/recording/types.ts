import type { PickedFile } from '../picker/types'

/** Its file. */
export type Recording = Pick<PickedFile, 'uri' | 'mimeType'>

/** A recording that runs. */
export interface Take {
  /** How long it is so far. */
  seconds(): number
  /** False once something else has ended or halted it, as a call or an unplugged microphone. */
  isOn(): boolean
  /** Ends it, and gives its file; asked again, the same. */
  stop(): Promise<Recording>
}

/** Begins to record what the microphone hears. Rejects when it may not, or there is none. */
export type StartRecording = () => Promise<Take>
