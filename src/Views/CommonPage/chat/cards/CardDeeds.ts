import { createContext } from 'react'
import type { Id } from '@/utils/values'

export interface Deeds {
  /** 1: the chat is about a job to which résumés are delivered. */
  chatResumeType?: Id
  /** The user sends the résumé for which the other one asks. */
  suressClick?(): void
  rejectClick?(): void
  /** The message with which the user has last done either: its id. */
  answeredBy?: number
}

/** What the page knows and does for the cards among its messages. */
export const CardDeeds = createContext<Deeds>({})
