import { useEffect, useEffectEvent } from 'react'
import { AppConfig } from '@/config/AppConfig'
import { useScreen } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { AppStore } from '@/store/AppStore'
import { int, type Id } from '@/utils/values'
import { announceOrder } from './orderChanges'

/** A shop has taken one of the user's codes. */
interface WriteOffNotice {
  type: 'write_off'
  /** Of the lottery that follows, if one does. */
  activity_id: Id
  goods_id: Id
  order_id: Id
  shop_name?: string
}
type Frame = WriteOffNotice | { type: 'init'; client_id: Id }

/** By the keys of their screens. */
const listeners = new Map<string | undefined, (notice: WriteOffNotice) => void>()
let socket: WebSocket | undefined

/**
 * For a screen that shows a code. All of them share one connection, which closes with the last. A write-off is announced
 * as any change of an order is, so `useOrderChanges` loads the screen again.
 */
export function useWriteOffSocket(onNotice?: (notice: WriteOffNotice) => void) {
  const { key } = useScreen()
  const hear = useEffectEvent((notice: WriteOffNotice) => onNotice?.(notice))
  useEffect(() => {
    listeners.set(key, (notice) => hear(notice))
    // A lost connection stays lost until another screen wants one.
    if (!socket || socket.readyState > WebSocket.OPEN) socket = connect()
    return () => {
      listeners.delete(key)
      if (!listeners.size) socket?.close()
    }
  }, [key])
}

function connect() {
  const own = new WebSocket(AppConfig.WS_BASE_Path)
  own.onopen = () => console.debug('WS_OPEN')
  own.onclose = () => console.debug('WS_CLOSE')
  own.onerror = (error) => console.debug('WS_ERROR::', error)
  own.onmessage = ({ data }) => {
    const frame = frameOf(data)
    if (frame?.type === 'write_off') tell(frame)
    else if (frame?.type === 'init') {
      const user_id = AppStore.getState().LoginReducer.appUserInfo?.user_id
      own.send(JSON.stringify({ user_id, type: 'draw', client_id: frame.client_id }))
    }
  }
  return own
}

function frameOf(text: string): Frame | null {
  try {
    return JSON.parse(text)
  } catch {
    return null
  }
}

function tell(notice: WriteOffNotice) {
  const { activity_id, goods_id, order_id } = notice
  const uppermost = NavigationService.openScreens().findLast(({ key }) => listeners.has(key))
  if (!uppermost) return
  listeners.forEach((hear) => hear(notice))
  toast('核销成功')
  if (int(activity_id)) {
    // Only the code makes way: what covers it may be a payment.
    const screen = NavigationService.screen(uppermost.key)
    const open = screen.isOnTop() ? screen.replace : NavigationService.push
    open('VerificationLottery', { activity_id, goods_id, order_id })
  }
  announceOrder(order_id)
}
