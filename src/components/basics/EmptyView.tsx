import { use, useLayoutEffect } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { says } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { IsOnTop } from '@/router/screens'
import { CommonStyles, look } from '@/styles'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { Icon } from '../media/Picture'
import { Text } from './Text'

const TEXTS: Record<number, string> = {
  1: '还没有评论，赶紧来评论吧！',
  2: '已经被下架了哦，换个看看吧~',
}

interface Props {
  notFoundType?: Id
  style?: StyleProp<ViewStyle>
}

const picture = () => <Icon picture="/common/notFound.png" width={200} height={172} style={styles.picture} />

/** Stands where there is nothing to show. */
export const EmptyView = ({ notFoundType, style }: Props) => (
  <View style={[CommonStyles.contentCenter, style]}>
    {picture()}
    <Text style={CommonStyles.fourTeenTextText}>{TEXTS[int(notFoundType)] ?? '数据努力更新中！'}</Text>
  </View>
)

interface Failed {
  retry?(): void
  /** The server's reason, where it has given one. */
  refusal?: string
  /** Told in place of that reason. */
  gone?: string
  /** As below the rows of a list. */
  isSmall?: boolean
  style?: StyleProp<ViewStyle>
}

/** Stands where something could not be loaded. */
export function FailedView({ retry, refusal, gone = refusal, isSmall, style }: Failed) {
  // A refusal brings a toast before anybody knows that a page will say it, and what else was asked is refused alike.
  const isSaid = use(IsOnTop) && !!refusal
  useLayoutEffect(() => (isSaid ? says(refusal) : undefined), [isSaid, refusal])
  const tryAgain = () => {
    retry?.()
    emitEvent(AppEvents.TRIED_AGAIN)
  }
  return (
    <Pressable role="button" hitSlop={SH(20)} style={[CommonStyles.contentCenter, style]} onPress={tryAgain}>
      {!isSmall && picture()}
      <Text style={[CommonStyles.fourTeenTextText, styles.words]}>
        {refusal ? `${gone}\n` : '加载失败，'}
        <Text style={look.link}>点此重试</Text>
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  picture: { marginBottom: SH(30) },
  words: { marginHorizontal: SW(60), textAlign: 'center' },
})
