/* eslint-disable react/jsx-key -- The feed's list keys these rows. */
import { StyleSheet, View } from 'react-native'
import { isAdvert } from '@/hooks/rows'
import { NavigationService } from '@/router/NavigationService'
import { SW } from '@/utils/ScreenUtils'
import { listOf } from '@/utils/values'
import { SectionTitle } from '../basics/SectionTitle'
import { NewsItemCard } from '../cards/NewsItemCard'
import { openNews } from '../cards/openNews'
import { AdvertItem } from '../media/AdvertItem'
import { Ground, Icon } from '../media/Picture'
import type { NewsBlock } from './HomeComponent'

export function newsRows({ template_component_name, list }: NewsBlock, isOpenPlatform: boolean) {
  const entries = listOf(list).map((entry, index, { length }) =>
    isAdvert(entry) ? (
      <AdvertItem advertiseItem={entry} style={isOpenPlatform && styles.advert} />
    ) : (
      <NewsItemCard
        content={entry}
        isHome
        hasBottmLine={index === length - 1}
        handleJumpInfo={(id) => openNews(id, entry.news_type)}
      />
    ),
  )
  if (!isOpenPlatform) return [<SectionTitle leftTitle={template_component_name} jumpMore={openAll} />, ...entries]
  return [
    <View style={[styles.panel, styles.head]}>
      <Ground picture="/home/News/hotspotBG@2x.png" />
      <Icon picture="/home/News/tjtext@2x.png" width={150} height={40} />
    </View>,
    ...entries.map((entry, index) => (
      <View style={[styles.panel, index === entries.length - 1 && styles.foot]}>{entry}</View>
    )),
  ]
}

const openAll = () => NavigationService.navigate('LocalInformation', {})

const styles = StyleSheet.create({
  panel: { alignSelf: 'center', width: SW(690), overflow: 'hidden', backgroundColor: '#FDF9F5' },
  head: {
    justifyContent: 'center',
    height: SW(90),
    paddingLeft: SW(20),
    borderTopLeftRadius: SW(16),
    borderTopRightRadius: SW(16),
  },
  foot: { borderBottomLeftRadius: SW(16), borderBottomRightRadius: SW(16) },
  // An advert is as wide as the panel, and is to stand in line with the cards inside it.
  advert: { marginTop: 0, marginBottom: SW(16), transform: [{ scale: 650 / 690 }] },
})
