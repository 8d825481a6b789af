/*
 * Lists wanted posts page by page, drawing each as a card with a foot that the caller supplies.
 * `RowOrAdvert` wraps each row, because a row of the list may be an advert instead of a post.
 */
import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Paragraph } from '@/components/basics/Placeholders'
import { HouseWantedCard, type HouseWantedPost } from '@/components/cards/HouseWantedCard'
import { PagedList } from '@/components/lists/PagedList'
import { RowOrAdvert } from '@/components/lists/RowOrAdvert'
import type { OrAdvert } from '@/components/media/AdvertItem'
import { color } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'

export type WantedPost = OrAdvert<HouseWantedPost & { id: Id; phone?: string }>

/**
 * `renderList` is left out because the component sets it itself. The other props are spread first,
 * so a caller's `skeleton`, `contentContainerStyle` or `maxToRenderPerBatch` gives way to the ones
 * set here.
 */
interface Props extends Omit<ComponentProps<typeof PagedList<WantedPost>>, 'renderList'> {
  foot(post: WantedPost): ReactNode
}

/** Posts by which people look for a home, each in a card with what can be done about it. */
export const WantedPosts = ({ foot, ...list }: Props) => (
  <PagedList
    {...list}
    skeleton={<PostPlaceholder />}
    contentContainerStyle={styles.list}
    maxToRenderPerBatch={4}
    renderList={({ item }) => (
      <RowOrAdvert row={item} style={styles.advert}>
        <View style={styles.card}>
          <HouseWantedCard info={item} />
          {foot(item)}
        </View>
      </RowOrAdvert>
    )}
  />
)

/**
 * Shares the card style with real posts, so margin and corners stay the same when they take its
 * place.
 */
const PostPlaceholder = () => (
  <View style={[styles.card, styles.placeholder]}>
    <Paragraph widths={[70, 40, 60, 100, 50]} />
  </View>
)

const styles = StyleSheet.create({
  list: { paddingTop: SW(20), paddingHorizontal: SW(30) },
  advert: { marginTop: 0, marginBottom: SW(20) },
  card: { marginBottom: SW(20), borderRadius: SW(16), overflow: 'hidden', backgroundColor: color.white },
  placeholder: { padding: SW(24) },
})
