import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { TopTabList } from '@/components/bars/tabs'
import { useAction } from '@/hooks/useAction'
import { usePagedList } from '@/hooks/usePagedList'
import { useRemoval } from '@/hooks/useRemoval'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { CommonStyles } from '@/styles'
import { HouseListKind } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { WantedPosts, type WantedPost } from '../components/WantedPosts'
import { OwnFoot } from './OwnFoot'
import { useRefreshSale } from './useRefreshSale'

const TABS = [
  { type_id: 1, type_name: t('askForRent') },
  { type_id: 2, type_name: t('wantToBuy') },
]

/** What homes the user looks for, first of all those of the type `first`. */
export default function RentAndPurchase({ first = 1 }: { first?: Id }) {
  const [publish_type, setType] = useState(int(first))
  const posts = usePagedList(
    (page, limit) => HouseAgencyApi.userRankBuyList<WantedPost[]>({ page, limit, publish_type }),
    [publish_type],
    { id: 'id' },
  )
  const act = useAction()
  const remove = useRemoval(posts)
  const buyRefresh = useRefreshSale()

  const refresh = ({ id }: WantedPost) => act(() => buyRefresh(id, HouseListKind.houseWanted))
  const edit = ({ id }: WantedPost) => NavigationService.navigate('HouseRentPublish', { id, type: publish_type })
  const discard = (post: WantedPost) =>
    remove(
      post,
      () => HouseAgencyApi.delUserRankBuy({ id: post.id }),
      () => toast('删除成功'),
    )

  return (
    <View style={CommonStyles.greyContainer}>
      <TopTabList TopTabList={TABS} activeIndex={publish_type} handleClick={setType} />
      <WantedPosts
        {...posts}
        foot={(post) => (
          <OwnFoot
            of={post}
            style={styles.foot}
            deeds={[
              { title: t('refresh'), picture: '/MoxHouse/mine/refresh.png', run: refresh },
              { title: t('edit'), picture: '/MoxHouse/mine/editor.png', run: edit },
              { title: t('delete'), picture: '/MoxHouse/mine/del.png', run: discard },
            ]}
          />
        )}
      />
    </View>
  )
}

const styles = StyleSheet.create({ foot: { paddingVertical: SW(16), paddingHorizontal: SW(24) } })
