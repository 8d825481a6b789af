/*
 * Draws the message screen: a band of tiles above a list of conversations. The two are loaded
 * separately, so either can fail or be renewed without the other. UPDATE_MSG and the list's own
 * reload renew both, while ON_SESSIONS renews only the conversations. A swipe deletes a
 * conversation at the server, then its row and its stored entry here, and an event tells the rest
 * of the app.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { ChatApi } from '@/api/ChatApi'
import { FailedView } from '@/components/basics/EmptyView'
import { refreshBadge } from '@/components/buttons/unread'
import { PagedList } from '@/components/lists/PagedList'
import { SwipeDeleteRow } from '@/components/lists/SwipeDeleteRow'
import { useSwipes } from '@/components/lists/useSwipes'
import { useAction } from '@/hooks/useAction'
import { useAppEvent } from '@/hooks/useAppEvent'
import { useRows } from '@/hooks/useLoad'
import { NavigationService } from '@/router/NavigationService'
import { color } from '@/styles'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { SW } from '@/utils/ScreenUtils'
import { Storage } from '@/utils/Storage'
import { ConversationCard, ConversationPlaceholder, type ConversationRow } from './components/ConversationCard'
import { MessageTiles } from './components/MessageTiles'
import { loadTiles } from './tiles'

export default function HomeMsg() {
  const tiles = useRows(loadTiles, [])
  const conversations = useRows(() => ChatApi.getUserFriendList<ConversationRow[]>(), [])
  const act = useAction()

  // PagedList gets this after the spread of conversations, so it overrides their own reload. In
  // the other order, reloading the list would leave the tiles' counts old.
  function reload() {
    tiles.reload()
    conversations.reload()
  }
  useAppEvent(AppEvents.UPDATE_MSG, reload)
  useAppEvent(AppEvents.ON_SESSIONS, () => {
    void refreshBadge()
    conversations.reload()
  })
  // Has the bells count anew. It stands below this screen's own listeners, which are gone by then.
  useEffect(() => () => emitEvent(AppEvents.UPDATE_MSG), [])

  const openChat = (row: ConversationRow) =>
    NavigationService.navigate('ChatPages', {
      fromType: 0,
      customData: {
        to_user_id: String(row.to_user_id),
        to_user_name: row.to_user_name,
        user_id: String(row.user_id),
        // The chat's title and picture: the peer's, whatever the names say.
        user_name: row.to_user_name,
        user_pic: row.to_user_pic,
      },
      infoShow: false,
      notDisconnect: false,
      refreshBackData: conversations.reload,
    })

  const remove = ({ band_id, user_id, to_user_id }: ConversationRow) =>
    act(
      () => ChatApi.delUserFriende({ band_id: String(band_id) }),
      () => {
        // Matched by band_id, the key that the list and the swipes go by as well, so the list
        // needn't be fetched again.
        conversations.removeRow((row) => row.band_id === band_id)
        // Stored under the pair of ids, the user's own first, both as strings. Nothing waits for
        // the removal.
        void Storage.remove(String(user_id), String(to_user_id))
        // Carries the peer's id, not band_id, so a listener has to compare it with to_user_id as a
        // string.
        emitEvent(AppEvents.DELETE_CONVERSATION, String(to_user_id))
      },
    )
  const { scrollEnabled, swipeOf } = useSwipes(conversations.data, 'band_id', remove)

  // If both loads fail, the tiles' small notice stays away and the failure is left to the list,
  // whose reload fetches both anyway.
  return (
    <View style={styles.screen}>
      <MessageTiles tiles={tiles.data} isLoading={tiles.state === 'loading'} />
      {tiles.state === 'failed' && conversations.state !== 'failed' && (
        <FailedView isSmall {...tiles.page} style={styles.failed} />
      )}
      <PagedList
        {...conversations}
        groupList={conversations.data}
        keyOf={(row) => row.band_id}
        reload={reload}
        scrollEnabled={scrollEnabled}
        hideBottomTip
        skeleton={<ConversationPlaceholder />}
        renderList={({ item }) => (
          <SwipeDeleteRow
            btnType={1}
            rightBtnWidth={200}
            paddingLeftLength={-10}
            backgroundColor={color.inputBackground}
            {...swipeOf(item)}
          >
            <ConversationCard row={item} onPress={() => openChat(item)} />
          </SwipeDeleteRow>
        )}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.white },
  failed: { height: SW(230), borderBottomWidth: SW(20), borderColor: color.inputBackground },
})
