/*
 * Shows one estate and its homes in a sheet that slides in below the map. A single request brings
 * both: the homes fill the rows, the estate's details become the head of the list. The back key
 * closes the sheet through the same close that the caller passes in.
 */
import { StyleSheet, View } from 'react-native'
import { HouseApi } from '@/api/HouseApi'
import { Text } from '@/components/basics/Text'
import { Icon } from '@/components/media/Picture'
import { useBackKey } from '@/hooks/useBackKey'
import { useRows } from '@/hooks/useLoad'
import { Transition } from '@/platform/Transition'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { HouseRows, type HouseRow } from '../components/HouseRows'

interface Estate {
  /**
   * The price can be a number or a text such as '面议'.
   */
  residential_quarters?: string
  average_price?: Id
  address?: string
}

interface Found {
  residential_quarters_info: Estate
  list: HouseRow[]
}

interface Props {
  /**
   * The type serves twice, as a field of the request and as the kind of the rows.
   */
  asked: { region_id?: Id; type: number; residential_quarters: string }
  close(): void
}

/** An estate and its homes, below the map. */
export function EstateSheet({ asked, close }: Props) {
  useBackKey(close)
  const homes = useRows(async () => {
    // The answer's list takes the place of data, and the head below is read from beside.data, so
    // the two must change together.
    const answer = await HouseApi.residentialQuartersInfo<Found>(asked)
    return { ...answer, data: answer.list }
  }, [asked])
  // Undefined until there is an answer, and the list then has no head.
  const estate = homes.beside.data?.residential_quarters_info

  return (
    <Transition way="slide" isLeaving={false} style={styles.sheet}>
      <HouseRows
        {...homes}
        kind={asked.type}
        groupList={homes.data}
        keyOf={({ id }) => id}
        ListHeaderComponent={estate && <Head {...estate} />}
      />
    </Transition>
  )
}

/**
 * The unit follows real prices only: 8500 reads 8500/㎡, while '面议' or a missing price stands
 * without it.
 */
const Head = ({ residential_quarters, average_price, address }: Estate) => (
  <View style={styles.head}>
    <View style={styles.line}>
      <Text numberOfLines={2} style={[look.heading, styles.name]}>
        {residential_quarters}
      </Text>
      <Text style={look.price}>
        {average_price}
        {!!average_price && average_price !== '面议' && <Text style={look.hint}>/㎡</Text>}
      </Text>
    </View>
    <View style={styles.line}>
      <Icon picture="/MoxHouse/loca.png" width={24} height={28} />
      <Text style={[look.secondary, styles.name]}>{address}</Text>
    </View>
  </View>
)

/**
 * Both the overlap and the radius, so that the map shows behind the rounded corners.
 */
const ROUNDING = SW(24)

const styles = StyleSheet.create({
  sheet: {
    height: SH(604),
    marginTop: -ROUNDING, // over the map
    borderTopLeftRadius: ROUNDING,
    borderTopRightRadius: ROUNDING,
    overflow: 'hidden',
    backgroundColor: color.white,
  },
  head: { gap: SH(12), padding: SW(30), paddingBottom: SH(10) },
  line: { flexDirection: 'row', alignItems: 'center', gap: SW(12) },
  name: { flex: 1 },
})
