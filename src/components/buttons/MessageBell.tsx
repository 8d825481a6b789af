/*
 * Shows a picture button with a dot that depends on a flag in the store, and asks for fresh counts
 * after mounting and on three app events. The bell passes no result on itself: the refresh
 * functions run, the store changes, and each mounted bell redraws from it.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppEvent } from '@/hooks/useAppEvent'
import { afterFirstRow } from '@/router/firstRow'
import { NavigationService } from '@/router/NavigationService'
import { useAppState } from '@/store/useAppState'
import { color } from '@/styles'
import { AppEvents } from '@/utils/AppEvents'
import { SW } from '@/utils/ScreenUtils'
import { PictureButton } from './PictureButton'
import { refreshBadge, refreshChats, refreshUnread } from './unread'

const BELLS = {
  1: { picture: '/LocalInformation/message.png', width: 46 },
  2: { picture: '/home/messageWhite.png', width: 46 },
  3: { picture: '/home/News/message2x.png', width: 42 },
}

/** For a light ground, a coloured one, or the open platform's home. */
export type BellType = keyof typeof BELLS

/** The way to the message centre. Every screen of the stack may have one, so what is unread stands in the store. */
export function MessageBell({ imgType = 1 }: { imgType?: BellType }) {
  // The comparison is strict, so the store must hold the number 1; a string "1" would show no dot.
  const hasDot = useAppState(({ EventReducer }) => EventReducer.is_message === 1)
  // What `afterFirstRow` returns becomes the effect's cleanup.
  useEffect(() => afterFirstRow(refreshUnread), [])
  useAppEvent(AppEvents.UPDATE_PAGE, refreshUnread)
  useAppEvent(AppEvents.UPDATE_MSG, refreshUnread)
  // Both requests start at once, neither waiting for the other.
  useAppEvent(AppEvents.ON_SESSIONS, () => void Promise.all([refreshChats(), refreshBadge()]))

  return (
    <View style={imgType === 3 && styles.apart}>
      <PictureButton
        {...BELLS[imgType]}
        label={hasDot ? '消息，有未读' : '消息'}
        onPress={() => NavigationService.navigate('HomeMsg')}
      />
      {hasDot && <View style={styles.dot} />}
    </View>
  )
}

/**
 * The dot lets presses through, so the corner it covers still opens the message centre.
 */
const styles = StyleSheet.create({
  apart: { marginLeft: SW(15) },
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: SW(13),
    height: SW(13),
    borderRadius: SW(7),
    backgroundColor: color.littleRed,
    pointerEvents: 'none',
  },
})
