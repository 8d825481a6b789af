/*
 * Lets the user pick a brand from an indexed list and then a series from a drawer that slides over
 * part of it. A tap on a brand asks for its series, and the answer opens the drawer with both.
 * Choosing a series closes the drawer and the screen and passes the series to the caller.
 */
import { useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { answerOf, tellFailure } from '@/api/client/ApiClient'
import { CommonApi } from '@/api/CommonApi'
import { Text } from '@/components/basics/Text'
import { IndexedList } from '@/components/lists/IndexedList'
import { Photo } from '@/components/media/Picture'
import { rowsOf } from '@/hooks/rows'
import { useBackKey } from '@/hooks/useBackKey'
import { useRows } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { Pressable } from '@/platform/Pressable'
import { askFor } from '@/router/screens'
import { color, CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { listOf, type Id } from '@/utils/values'

export interface Series {
  /**
   * For a brand this is also the `pid` under which its series are asked for.
   */
  id: Id
  classify_name: string
}
interface Brand extends Series {
  brand_logo?: string
}
interface BrandGroup {
  /**
   * Becomes the `name` of a section in the indexed list.
   */
  first_letter: string
  list: Brand[]
}
/**
 * Brand and series are kept in one state value, so the drawer's heading can't belong to another
 * brand than its rows.
 */
interface Opened {
  brand: Brand
  series: Series[]
}

/** The user picks a vehicle's model: a brand from the list, then one of its series from a drawer. */
export default function SelectVehicle({ refreshData }: { refreshData?(series: Series): void }) {
  const groups = useRows(() => CommonApi.getFirstCarBrand<BrandGroup[]>(), [])
  // Undefined while no drawer is open.
  const [drawer, setDrawer] = useState<Opened>()
  // A ref, because `open` has to see the latest tap after its wait; a state value would still be
  // the one of the render it started in.
  const lastAsked = useRef<Brand>(undefined)
  const screen = useScreen()

  // Not one deed at a time: a later tap takes the place of one that still waits.
  const open = async (brand: Brand) => {
    lastAsked.current = brand
    const answer = await answerOf(askFor(screen, () => CommonApi.getSecondCarBrand<Series[]>({ pid: brand.id })))
    // With brand A tapped and then B, A's answer finds B here and is dropped, whichever comes
    // first. That goes for A's failure too, so no message appears for a brand the user has left.
    if (lastAsked.current !== brand) return
    // The drawer opens only now, with its rows at hand. A missing answer counts as a failure like
    // any other code.
    if (answer?.code === 200) setDrawer({ brand, series: rowsOf(answer) })
    else tellFailure(answer)
  }

  // The caller hears of the choice last, when the drawer and the screen have already been told to
  // close.
  const choose = (series: Series) => {
    setDrawer(undefined)
    screen.close()
    refreshData?.(series)
  }

  // The list stays beside the open drawer and can still be tapped. Such a tap only closes the
  // drawer, and a second one is needed to open another brand.
  return (
    <View style={CommonStyles.container}>
      <IndexedList
        {...groups}
        data={groups.data.map(({ first_letter, list }) => ({ name: first_letter, list: listOf(list) }))}
        signOf={({ brand_logo }) => <Photo uri={brand_logo} style={styles.logo} />}
        labelOf={({ classify_name }) => classify_name}
        onChoose={(brand) => (drawer ? setDrawer(undefined) : open(brand))}
      />
      {drawer && <SeriesDrawer {...drawer} onChoose={choose} close={() => setDrawer(undefined)} />}
    </View>
  )
}

interface DrawerProps extends Opened {
  onChoose(series: Series): void
  close(): void
}

function SeriesDrawer({ brand, series, onChoose, close }: DrawerProps) {
  // The drawer is mounted only while it is open, so the back key closes it then and is left to the
  // screen otherwise.
  useBackKey(close)
  return (
    <View testID="series" style={styles.drawer}>
      <View style={styles.brand}>
        <Photo uri={brand.brand_logo} style={styles.logo} />
        <Text role="heading" numberOfLines={2} style={[look.heading, styles.name]}>
          {brand.classify_name}
        </Text>
      </View>
      <Text style={[look.secondary, styles.bar]}>选择车系</Text>
      <ScrollView>
        {series.map((one, at) => (
          <Pressable key={at} role="button" style={styles.row} onPress={() => onChoose(one)}>
            <Text style={look.body}>{one.classify_name}</Text>
          </Pressable>
        ))}
      </ScrollView>
    </View>
  )
}

/**
 * The drawer hangs on the right edge at full height and leaves the list visible at its left.
 */
const styles = StyleSheet.create({
  logo: { width: SW(56), height: SW(56), borderRadius: SW(28) },
  drawer: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: SW(528),
    backgroundColor: color.white,
    boxShadow: '-4px 0 16px rgba(0, 0, 0, 0.12)',
  },
  brand: { flexDirection: 'row', alignItems: 'center', gap: SW(20), padding: SW(30) },
  name: { flex: 1 },
  bar: { paddingHorizontal: SW(30), paddingVertical: SH(12), backgroundColor: color.inputBackground },
  row: {
    justifyContent: 'center',
    minHeight: SH(96),
    marginHorizontal: SW(30),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color.borderBottomColor,
  },
})
