import { ChatApi } from '@/api/ChatApi'
import { quietly } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { rowsOf } from '@/hooks/rows'
import type { ImMessage } from '@/platform/im/types'
import { Storage } from '@/utils/Storage'
import { isOne, listOf, type Id } from '@/utils/values'
import { bodyOf, idOf, type ChatMessage } from './message'

const PAGE = 10

/** A sent message that takes longer to come back isn't coming by itself, as while the socket is down. */
const ECHO_MS = 2000

export interface History {
  /** The shown messages, the oldest first. */
  msgList: ChatMessage[]
  /** Of the latest request for newer messages. What is stored shows in every state. */
  state: 'loading' | 'ready' | 'failed'
  /** Older messages are on their way. */
  refreshing: boolean
  /** Nothing older exists. */
  dataFlag: boolean
}

export const NO_HISTORY: History = { msgList: [], state: 'loading', refreshing: false, dataFlag: false }

interface ServerItem {
  is_login_user: Id
  content: unknown
}

const messagesOf = (answer: Answer<ServerItem[]>) =>
  rowsOf(answer).map((item): ChatMessage => ({
    flow: isOne(item?.is_login_user) ? 'out' : 'in',
    content: JSON.stringify(item?.content),
  }))

const contentOf = (content: unknown) => (typeof content === 'string' ? content.trim() : null)

/** The messages of two users. Storage, the server's answers and live messages all go through it; pages only draw it. */
export class Conversation {
  private static open = new Map<string, Conversation>()

  /** The same for all pages that show it, and forgotten once the last has called `release`. */
  static hold(userId: string, peerId: string) {
    const pair = `${userId} ${peerId}`
    const conversation = Conversation.open.get(pair) ?? new Conversation(userId, peerId)
    Conversation.open.set(pair, conversation)
    conversation.holders++
    return conversation
  }

  history = NO_HISTORY

  private holders = 0
  private listeners = new Set<() => void>()
  /** All that are known, the oldest first. */
  private entries: { id: number; message: ChatMessage }[] = []
  private firstShownId = 0
  /** Up to here none is missing. Only these are stored: the next opening asks for what follows the last stored one. */
  private completeUpTo = 0
  /** Live messages wait here while newer ones are asked for. */
  private waiting: ChatMessage[] = []
  /** What was sent from here and hasn't come back yet. */
  private expected: { content: string | null }[] = []
  private echoes: ReturnType<typeof setTimeout>[] = []
  private restored: Promise<void>
  private newer?: Promise<'new' | 'known' | 'failed'>
  private turn = 0
  private hasCaughtUp = false

  private constructor(
    readonly userId: string,
    readonly peerId: string,
  ) {
    this.restored = this.restore()
  }

  release() {
    if (--this.holders > 0) return
    Conversation.open.delete(`${this.userId} ${this.peerId}`)
    this.echoes.forEach(clearTimeout)
  }

  subscribe(listener: () => void) {
    this.listeners.add(listener)
    return () => void this.listeners.delete(listener)
  }

  /** Asks for the messages after the last known one. Ends as 'new' when the two have never written to each other. */
  catchUp() {
    this.show({ state: 'loading' })
    return (this.newer = this.askNewer(++this.turn))
  }

  /** Shows the next older ones: first those that are stored, then the server's. */
  async loadOlder() {
    const { refreshing, dataFlag, msgList } = this.history
    if (refreshing || dataFlag || !msgList.length) return
    const hidden = this.entries.length - msgList.length
    if (hidden > 0) {
      this.firstShownId = this.entries[Math.max(0, hidden - PAGE)].id
      return this.show()
    }
    const first_id = this.entries[0].id
    this.show({ refreshing: true })
    const answer = await quietly(() =>
      ChatApi.getUserBeforeMessageInfo<ServerItem[]>({ to_user_id: this.peerId, first_id }),
    )
    if (answer?.code !== 200 || first_id !== this.entries[0]?.id) return this.show({ refreshing: false })
    this.add(messagesOf(answer))
    this.firstShownId = 0
    this.save()
    this.show({ refreshing: false, dataFlag: first_id === this.entries[0].id })
  }

  /** Takes a live message, if it is between these two. */
  receive(record: ImMessage) {
    const { user_id, to_user_id } = bodyOf(record)?.extend ?? {}
    const isOurs =
      record.flow === 'in'
        ? String(user_id) === this.peerId
        : String(user_id) === this.userId && String(to_user_id) === this.peerId
    if (!isOurs) return
    this.waiting.push(record as ChatMessage)
    if (this.history.state === 'loading') return
    this.settle(this.history.state)
    // The server may be back, and with it what is missing before this one.
    if (this.history.state === 'failed') void this.catchUp()
  }

  /** To be called before a message goes out: it looks for what doesn't come back. */
  expect(content: unknown) {
    const own = { content: contentOf(content) }
    // Until the first newer messages are here, an equal one that turns up may be an old one.
    const canTell = this.hasCaughtUp
    this.expected.push(own)
    return {
      hasArrived: async () => {
        await this.catchUp()
        return canTell && !this.expected.includes(own)
      },
      /** For one that the server has taken. */
      awaitEcho: () => {
        if (this.holders < 1) return
        this.echoes.push(setTimeout(() => this.expected.includes(own) && void this.catchUp(), ECHO_MS))
      },
      giveUp: () => void (this.expected = this.expected.filter((other) => other !== own)),
    }
  }

  /** The user has deleted it while a covered page still shows it. */
  clear() {
    this.entries = []
    this.waiting = []
    this.completeUpTo = 0
    void this.catchUp()
  }

  private async restore() {
    this.add(listOf(await Storage.loadId<ChatMessage[]>(this.userId, this.peerId).catch(() => undefined)))
    this.completeUpTo = this.entries.at(-1)?.id ?? 0
    this.firstShownId = this.entries.at(-PAGE)?.id ?? 0
    this.show()
  }

  private async askNewer(turn: number): Promise<'new' | 'known' | 'failed'> {
    await this.restored
    const last_id = this.completeUpTo
    const answer = await quietly(() =>
      ChatApi.getUserLastMessageInfo<ServerItem[]>({ to_user_id: this.peerId, last_id }),
    )
    if (turn !== this.turn) return this.newer!
    if (answer?.code !== 200) {
      this.settle('failed')
      return 'failed'
    }
    const newer = messagesOf(answer)
    if (last_id === 0 && newer.length) {
      // These are only the newest. Whatever came live before them is paged in again, so that no hole stays between.
      const firstId = Math.min(...newer.map(idOf).filter(Number.isFinite))
      this.entries = this.entries.filter(({ id }) => id >= firstId)
      this.waiting = this.waiting.filter((message) => idOf(message) >= firstId)
      this.history = { ...this.history, dataFlag: false }
    }
    this.hasCaughtUp = true
    this.settle('ready', newer)
    return last_id === 0 && !newer.length ? 'new' : 'known'
  }

  /** Adds the newer messages and those that have waited, with one write and one drawing. */
  private settle(state: 'ready' | 'failed', newer: ChatMessage[] = []) {
    const added = this.add([...newer, ...this.waiting.splice(0)])
    for (const { message } of added) if (message.flow === 'out') this.tickOff(message)
    const lastId = this.entries.at(-1)?.id ?? 0
    if (state === 'ready' && (added.length || lastId > this.completeUpTo)) {
      this.completeUpTo = lastId
      this.save()
    }
    this.show({ state })
  }

  private tickOff(message: ChatMessage) {
    const content = contentOf(bodyOf(message)?.content)
    const index = this.expected.findIndex((own) => own.content === content)
    if (index >= 0) this.expected.splice(index, 1)
  }

  /** Leaves out doubles and what can't be read; returns the rest. */
  private add(messages: ChatMessage[]) {
    const known = new Set(this.entries.map(({ id }) => id))
    const added = messages
      .map((message) => ({ id: message ? idOf(message) : NaN, message }))
      .filter(({ id }) => Number.isFinite(id) && !known.has(id) && known.add(id))
    this.entries = [...this.entries, ...added].sort((a, b) => a.id - b.id)
    return added
  }

  private save() {
    const complete = this.entries.filter(({ id }) => id <= this.completeUpTo).map(({ message }) => message)
    // Once its pages are closed the user may delete it: a late answer must not bring it back.
    if (this.holders > 0 && complete.length) Storage.saveId(this.userId, this.peerId, complete)?.catch(console.warn)
  }

  private show(change?: Partial<History>) {
    const msgList = this.entries.filter(({ id }) => id >= this.firstShownId).map(({ message }) => message)
    this.history = { ...this.history, ...change, msgList }
    for (const listener of this.listeners) listener()
  }
}
