import { useEffect, useMemo, useRef } from 'react'
import { ActivityIndicator, FlatList, StyleSheet, View, type ListRenderItem } from 'react-native'
import { Text } from '@/components/basics/Text'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SH } from '@/utils/ScreenUtils'
import type { History } from '../Conversation'
import { idOf, type ChatMessage } from '../message'
import { MessageBubble } from './MessageBubble'

interface Props extends Omit<History, 'state'> {
  loadOlder(): void
}

const keyOf = (message: ChatMessage) => String(idOf(message))
const renderItem: ListRenderItem<ChatMessage> = ({ item }) => <MessageBubble content={item} />

/** Drawn upside down: so it begins at the newest message, and keeps its place when older ones join. */
export function MessageList({ msgList, refreshing, dataFlag, loadOlder }: Props) {
  const list = useRef<FlatList<ChatMessage>>(null)
  const newestFirst = useMemo(() => [...msgList].reverse(), [msgList])
  const [newest] = newestFirst
  useEffect(() => list.current?.scrollToOffset({ offset: 0 }), [newest])

  return (
    <FlatList
      ref={list}
      testID="messages"
      inverted
      data={newestFirst}
      keyExtractor={keyOf}
      renderItem={renderItem}
      onEndReached={loadOlder}
      onEndReachedThreshold={0.1}
      ListFooterComponent={
        <View style={styles.older}>
          {dataFlag ? (
            <Text style={look.hint}>没有更多消息了</Text>
          ) : refreshing ? (
            <ActivityIndicator color={color.themeColor} />
          ) : (
            // After a failure the list doesn't ask again by itself.
            <Pressable role="button" hitSlop={SH(24)} onPress={loadOlder}>
              <Text style={look.hint}>查看更早的消息</Text>
            </Pressable>
          )}
        </View>
      }
      windowSize={7}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  )
}

const styles = StyleSheet.create({
  // No higher than its rows, so that a few messages stand at the top.
  list: { flexGrow: 0 },
  content: { paddingTop: SH(20) },
  older: { alignItems: 'center', justifyContent: 'center', height: SH(72) },
})
