import { ScrollView, StyleSheet, View } from 'react-native'
import { tabsOf, TopTabList } from '@/components/bars/tabs'
import { Text } from '@/components/basics/Text'
import { ImgContent } from '@/components/basics/Placeholders'
import type { OrAdvert } from '@/components/media/AdvertItem'
import { Icon } from '@/components/media/Picture'
import type { LoadState } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { int } from '@/utils/values'
import type { Broker } from '../../components/brokers'
import { HouseAgencyStripCard } from './HouseAgencyStripCard'

const TABS = tabsOf('房产中介', '经纪人')

interface Props {
  data: OrAdvert<Broker>[]
  state: LoadState
  /** The position of the open tab. */
  tab: number
  openTab(tab: number): void
}

/** Who brings homes and people together: agencies, or their agents. */
export function AgencyStrip({ data, state, tab, openTab }: Props) {
  const isLoading = state === 'loading'
  const shown = data.filter(({ is_ad }) => int(is_ad) === 2)
  return (
    <View>
      <View style={styles.head}>
        <View style={styles.tabs}>
          <TopTabList TopTabList={TABS} activeIndex={tab} handleClick={openTab} />
        </View>
        <Pressable
          role="link"
          style={styles.more}
          onPress={() => NavigationService.navigate('HouseIntermediaryList', {})}
        >
          <Text style={look.hint}>{t('more')}</Text>
          <Icon picture="/MoxHouse/more.png" width={14} height={24} />
        </Pressable>
      </View>
      {(isLoading || shown.length > 0) && (
        <ScrollView key={tab} horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
          {isLoading && [1, 2, 3].map((place) => <ImgContent key={place} width={320} height={430} radius={16} />)}
          {shown.map((broker, index) => (
            <HouseAgencyStripCard key={index} item={broker} />
          ))}
        </ScrollView>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center' },
  tabs: { flex: 1 },
  more: { flexDirection: 'row', alignItems: 'center', gap: SW(8), padding: SW(30) },
  cards: { gap: SW(20), paddingHorizontal: SW(30), paddingBottom: SW(20) },
})
