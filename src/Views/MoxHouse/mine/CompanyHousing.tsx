import { StyleSheet, View } from 'react-native'
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { OutlinedPill } from '@/components/buttons/small'
import { usePagedList } from '@/hooks/usePagedList'
import { toast } from '@/platform/overlays'
import { color } from '@/styles'
import { convert, HouseListKind, HouseRouteKind } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { isOne, plus } from '@/utils/values'
import { HouseRows } from '../components/HouseRows'
import { useKindTabs } from '../components/useKindTabs'
import { isShared, type OwnListing } from './ownListing'
import { useRecord } from './useRecord'

const { secondHandHome, rental, commercial, transfer, newDevelopment } = HouseRouteKind

/** The agency's listings, which its agents may take among their own. */
export default function CompanyHousing() {
  const [kind, tabs] = useKindTabs([secondHandHome, rental, commercial, transfer, newDevelopment])
  const type = convert(kind, HouseRouteKind, HouseListKind)
  const houses = usePagedList(
    (page, limit) => HouseAgencyApi.intermediaryHouseList<OwnListing[]>({ page, limit, type }),
    [type],
    { id: 'id' },
  )
  const record = useRecord(houses, kind)

  return (
    <HouseRows
      {...houses}
      kind={kind}
      bar={tabs}
      open={() => undefined}
      foot={(listing) => {
        const isRecorded = isOne(listing.is_record)
        return (
          <View style={styles.buttons}>
            {isRecorded && (
              <OutlinedPill title="取消收录" tint={color.textGrayColorTwo} onPress={() => record(listing)} />
            )}
            {isShared(listing) && (
              <OutlinedPill
                title={`${isRecorded ? '已收录' : '收录'}(${plus(listing.record_num, 0)})`}
                onPress={() => (isRecorded ? toast('已经收录') : record(listing))}
              />
            )}
          </View>
        )
      }}
    />
  )
}

const styles = StyleSheet.create({
  buttons: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: SW(16),
    paddingHorizontal: SW(20),
    paddingBottom: SW(20),
  },
})
