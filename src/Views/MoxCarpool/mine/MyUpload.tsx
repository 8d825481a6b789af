import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { CarApi } from '@/api/CarApi'
import { CarpoolApi } from '@/api/CarpoolApi'
import { quietly } from '@/api/client/ApiClient'
import { FilterOptionPanel } from '@/components/bars/FilterOptionPanel'
import { SortHeader } from '@/components/bars/SortHeader'
import { PictureButton } from '@/components/buttons/PictureButton'
import { CarpoolItemCard, carpoolKinds, type CarpoolPost } from '@/components/cards/CarpoolItemCard'
import { Backdrop } from '@/components/dialogs/Backdrop'
import { confirm } from '@/components/dialogs/confirm'
import { PagedList } from '@/components/lists/PagedList'
import { useFilter } from '@/hooks/useFilter'
import { useLoad } from '@/hooks/useLoad'
import { usePagedList } from '@/hooks/usePagedList'
import { useRemoval } from '@/hooks/useRemoval'
import { NavigationService } from '@/router/NavigationService'
import { CarpoolKind, Shelf } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { isSame, type Id } from '@/utils/values'
import { kindsFor, standingOf, standings, type CarpoolIdentity, type Standing } from '../codes'
import { PostPlaceholder, PostRow } from '../components/PostRow'

interface OwnPost extends CarpoolPost, Standing {
  /** Of the order for its fee. */
  order_id: Id
}

/** The kind with the user's vehicle stands first. */
const TABS = [CarpoolKind.seats, CarpoolKind.lorry, CarpoolKind.ride, CarpoolKind.load]

const ALL = 0
const CHOICES = [{ asked: ALL, name: '全部' }, ...standings]

/** What the user has put up, in every state. */
export default function MyUpload() {
  const [filter, change] = useFilter<{ type: number; status: Id }>({ type: ALL, status: '' })
  const { type: chosen, status } = filter.fields
  const [isChoosing, setChoosing] = useState(false)
  const posts = usePagedList(
    (page, limit) => CarpoolApi.MyPublishList<OwnPost[]>({ ...filter.fields, page, limit }),
    [filter],
    { id: 'id' },
  )
  const remove = useRemoval(posts)
  const discard = (post: OwnPost) =>
    remove(
      post,
      async () =>
        (await confirm('删除后将无法返回，是否还要删除')) &&
        CarpoolApi.delUserPublish({ id: post.id, status: Shelf.deleted }),
    )

  const identity = useLoad(() => quietly(() => CarApi.UserIdentity<CarpoolIdentity>()), [])
  const kinds = TABS.filter((kind) => kindsFor(identity.data).includes(kind))
  const choices = CHOICES.map((choice) => ({ ...choice, isSelect: isSame(choice.asked, status) }))
  const headings = [
    {
      name: choices.find(({ isSelect }) => isSelect)?.name ?? '全部',
      hasChild: true,
      isOpen: isChoosing,
      isSelect: isChoosing,
    },
    ...kinds.map((kind) => ({ name: carpoolKinds.get(kind)!.name, isSelect: kind === chosen })),
  ]
  function press(position: number) {
    const type = position ? kinds[position - 1] : ALL
    setChoosing(type === ALL && !isChoosing)
    if (type || chosen) change({ type })
  }
  function choose({ asked, isSelect }: (typeof choices)[number]) {
    setChoosing(false)
    if (!isSelect) change({ status: asked })
  }

  return (
    <>
      {/* They come together: none may move from under a finger. */}
      <SortHeader list={identity.state === 'loading' ? [] : headings} handleClickTab={press} />
      <View style={styles.list}>
        <PagedList
          {...posts}
          skeleton={<PostPlaceholder />}
          renderList={({ item }) => (
            <PostRow>
              <OwnCard post={item} onDelete={() => discard(item)} />
            </PostRow>
          )}
        />
        {isChoosing && (
          <FilterOptionPanel list={choices} handleClickPanel={choose} closeModal={() => setChoosing(false)} />
        )}
      </View>
    </>
  )
}

/** A long press covers it with the way to delete it. */
function OwnCard({ post, onDelete }: { post: OwnPost; onDelete(): void }) {
  const [isCovered, setCovered] = useState(false)
  const { id, order_id, type } = post
  return (
    <View>
      <CarpoolItemCard
        item={post}
        showType={1}
        standing={standingOf(post)?.name}
        jumpDetail={() => NavigationService.navigate('CarpoolOrderDetail', { id, order_id, type })}
        onLongPress={() => setCovered(true)}
      />
      {isCovered && (
        <View style={styles.layer}>
          <Backdrop onPress={() => setCovered(false)}>
            <PictureButton label="删除" picture="/MoxCarpool/delBigIcon.png" width={120} onPress={onDelete} />
          </Backdrop>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  layer: { ...StyleSheet.absoluteFill, borderRadius: SW(16), overflow: 'hidden' },
})
