/*
 * Lists the releases of the signed-in account, each card followed by a line with its number of new
 * comments and a time. Pressing a card leads to `InformationDetail` with the type for releases.
 * The retry goes through the sign-in, since the list may have failed merely for want of an
 * account.
 */
import { StyleSheet, View } from 'react-native'
import { LocalInformationApi } from '@/api/LocalInformationApi'
import { NewsItemPlaceholder } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { NewsItemCard, type NewsItem } from '@/components/cards/NewsItemCard'
import { PagedList } from '@/components/lists/PagedList'
import { usePagedList } from '@/hooks/usePagedList'
import { NavigationService } from '@/router/NavigationService'
import { CommonStyles, look } from '@/styles'
import { NewsType } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { useSignIn } from './account'

/**
 * Both fields may be missing, and they are printed as they come, without a default. With no count,
 * only the words 新评论 remain on the line.
 */
interface Discussed extends NewsItem {
  unread_review_total?: Id
  review_time?: string
}

/** The account's releases, with how much has been said on each since it last looked. */
export default function CommentInteraction() {
  // A row is known by its `id`, or by `notice_id` where `id` is missing or 0: { id: 0, notice_id:
  // 7 } gives 7. The dependencies are empty because the request takes nothing but page and limit.
  const releases = usePagedList(
    (page, limit) => LocalInformationApi.governmentNoticeInteractionDetail<Discussed[]>({ page, limit }),
    [],
    { id: ({ id, notice_id }) => id || notice_id },
  )
  const signIn = useSignIn()

  return (
    <View style={CommonStyles.container}>
      <PagedList
        {...releases}
        retry={signIn}
        skeleton={<NewsItemPlaceholder imagePosi="left" />}
        renderList={({ item }) => (
          <View style={CommonStyles.borderLine_1px}>
            <NewsItemCard
              content={item}
              imagePosi="left"
              hasBottmLine
              handleJumpInfo={(id) => NavigationService.navigate('InformationDetail', { id, type: NewsType.release })}
            />
            <View style={styles.news}>
              <Text style={look.secondary}>新评论 {item.unread_review_total}</Text>
              <Text style={look.time}>{item.review_time}</Text>
            </View>
          </View>
        )}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  news: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: SW(30),
    paddingBottom: SH(20),
  },
})
