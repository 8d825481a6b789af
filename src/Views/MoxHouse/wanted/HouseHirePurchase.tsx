import { StyleSheet, View } from 'react-native'
import { HouseApi } from '@/api/HouseApi'
import { ContactBar } from '@/components/bars/ContactBar'
import { SearchBar } from '@/components/bars/SearchBar'
import { TopTabList } from '@/components/bars/tabs'
import { useFilter } from '@/hooks/useFilter'
import { usePagedList } from '@/hooks/usePagedList'
import { t } from '@/i18n'
import { color, CommonStyles } from '@/styles'
import { WantedPosts, type WantedPost } from '../components/WantedPosts'

const TABS = [
  { type_id: 0, type_name: t('all') },
  { type_id: 1, type_name: t('askForRent') },
  { type_id: 2, type_name: t('wantToBuy') },
]

/** Homes that people look for, to rent or to buy. */
export default function HouseHirePurchase() {
  const [filter, change] = useFilter({ publish_type: 0, keywords: '' })
  const posts = usePagedList(
    (page, limit) => HouseApi.rentBuyList<WantedPost[]>({ page, limit, ...filter.fields }),
    [filter],
    { id: 'id' },
  )

  return (
    <View style={CommonStyles.greyContainer}>
      <View style={styles.head}>
        <SearchBar removeShadow searchTo={(keywords) => change({ keywords })} />
        <TopTabList
          TopTabList={TABS}
          activeIndex={filter.fields.publish_type}
          handleClick={(publish_type) => change({ publish_type })}
        />
      </View>
      <WantedPosts {...posts} foot={(post) => <ContactBar item={post} />} />
    </View>
  )
}

const styles = StyleSheet.create({ head: { backgroundColor: color.white } })
