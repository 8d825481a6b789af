/*
 * Supplies the lists below a user's profile: one of posts, and one grid of three columns for
 * pictures or videos. Both load page by page for one `user_id` and take the profile as their
 * header. In the grid, `type` decides what is requested and also how a tile is drawn.
 */
import type { ReactElement } from 'react'
import { StyleSheet } from 'react-native'
import { GroupApi } from '@/api/GroupApi'
import { PagedList } from '@/components/lists/PagedList'
import { Photo } from '@/components/media/Picture'
import { showPictures } from '@/components/media/showPictures'
import { VideoThumbnail, type PlayableVideo } from '@/components/media/VideoThumbnail'
import { usePagedList } from '@/hooks/usePagedList'
import { Pressable } from '@/platform/Pressable'
import { screenW, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { JumpType, UserTab } from '../../codes'
import type { CirclePost } from '../../components/CirclePost'
import { PostList } from '../../components/PostList'

interface Props {
  user_id?: Id
  header: ReactElement
}

export function UserPosts({ user_id, header }: Props) {
  const posts = usePagedList(
    (page, limit) => GroupApi.UserDiscussList<CirclePost[]>({ page, limit, user_id }),
    [user_id],
    { id: 'discuss_id' },
  )
  return <PostList {...posts} ListHeaderComponent={header} card={() => ({ jumpType: JumpType.push })} />
}

type Medium = PlayableVideo & { file_path: string }

/** The pictures or the videos of a user's posts. */
export function UserMedia({ user_id, header, type }: Props & { type: number }) {
  // `type` is in the request and in the dependencies alike, so pictures and videos do not end up
  // in one list.
  const media = usePagedList(
    (page, limit) => GroupApi.userInfoPicList<Medium[]>({ page, limit, user_id, type }),
    [user_id, type],
  )
  // Kept in the order of `groupList`, so a tile's `index` is also the place of its picture in the
  // viewer.
  const addresses = media.groupList.map((medium) => medium.file_path)
  return (
    <PagedList
      {...media}
      ListHeaderComponent={header}
      column={3}
      columnStyle={styles.row}
      renderList={({ item, index }) =>
        type === UserTab.videos ? (
          <VideoThumbnail videoItem={item} videoWidth={TILE} />
        ) : (
          <UserPictureTile imgItem={item} imageShow={() => showPictures(addresses, index)} />
        )
      }
    />
  )
}

const UserPictureTile = ({ imgItem, imageShow }: { imgItem: Medium; imageShow(): void }) => (
  <Pressable role="button" aria-label="查看图片" onPress={imageShow}>
    <Photo uri={imgItem.file_path} style={styles.picture} />
  </Pressable>
)

/**
 * In design units: `VideoThumbnail` takes the bare number, the styles use `SW(TILE)`. Where `SW`
 * changes nothing and the screen is 750 wide, `GAP` is (750 - 60 - 636) / 2 = 27.
 */
const TILE = 212
const MARGIN = SW(30)
/** What three tiles leave: sizes are rounded up, so their sum would reach over the edge. */
const GAP = (screenW - 2 * MARGIN - 3 * SW(TILE)) / 2

/**
 * Only the left margin is set. Three tiles and two gaps then end one `MARGIN` short of the right
 * edge.
 */
const styles = StyleSheet.create({
  row: { gap: GAP, marginBottom: GAP, paddingLeft: MARGIN },
  picture: { width: SW(TILE), height: SW(TILE), borderRadius: SW(12) },
})
