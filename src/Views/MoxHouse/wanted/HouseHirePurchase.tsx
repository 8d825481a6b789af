import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { HouseApi } from '../../../api/HouseApi'
import { ContactBar } from '../../../components/bars/ContactBar'
import { SearchBar } from '../../../components/bars/SearchBar'
import { TopTabList } from '../../../components/bars/tabs'
import { Paragraph } from '../../../components/basics/Placeholders'
import { HouseWantedCard } from '../../../components/cards/HouseWantedCard'
import { PagedList } from '../../../components/lists/PagedList'
import { RowOrAdvert } from '../../../components/lists/RowOrAdvert'
import type { OrAdvert } from '../../../components/media/AdvertItem'
import { useFilter } from '../../../hooks/useFilter'
import { usePagedList } from '../../../hooks/usePagedList'
import { t } from '../../../i18n'
import { color } from '../../../styles'
import { SW } from '../../../utils/ScreenUtils'

type WantedPost = ComponentProps<typeof ContactBar>['item']

const TABS = [
  { type_id: 0, type_name: t('all') },
  { type_id: 1, type_name: t('askForRent') },
  { type_id: 2, type_name: t('wantToBuy') },
]

/** Homes that people look for, to rent or to buy. */
export default function HouseHirePurchase() {
  const [filter, change] = useFilter({ publish_type: 0, keywords: '' })
  const posts = usePagedList(
    (page, limit) => HouseApi.rentBuyList<OrAdvert<WantedPost>[]>({ page, limit, ...filter.fields }),
    [filter],
    { id: 'id' },
  )

  return (
    <View style={styles.page}>
      <View style={styles.head}>
        <SearchBar removeShadow searchTo={(keywords) => change({ keywords })} />
        <TopTabList
          TopTabList={TABS}
          activeIndex={filter.fields.publish_type}
          handleClick={(publish_type) => change({ publish_type })}
        />
      </View>
      <PagedList
        {...posts}
        skeleton={<PostPlaceholder />}
        contentContainerStyle={styles.list}
        maxToRenderPerBatch={4}
        renderList={({ item }) => (
          <RowOrAdvert row={item} style={styles.advert}>
            <View style={styles.card}>
              <HouseWantedCard info={item} />
              <ContactBar item={item} />
            </View>
          </RowOrAdvert>
        )}
      />
    </View>
  )
}

const PostPlaceholder = () => (
  <View style={[styles.card, styles.placeholder]}>
    <Paragraph widths={[70, 40, 60, 100, 50]} />
  </View>
)

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.inputBackground },
  head: { backgroundColor: color.white },
  list: { paddingTop: SW(20), paddingHorizontal: SW(30) },
  advert: { marginTop: 0, marginBottom: SW(20) },
  card: { marginBottom: SW(20), borderRadius: SW(16), overflow: 'hidden', backgroundColor: color.white },
  placeholder: { padding: SW(24) },
})
