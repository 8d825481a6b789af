import { StyleSheet, View } from 'react-native'
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { RoundButton } from '@/components/buttons/RoundButton'
import { Cut, Line } from '@/components/cards/listing'
import { HomeFromType } from '@/components/chat/openChat'
import { CardList } from '@/components/lists/CardList'
import { Photo } from '@/components/media/Picture'
import { usePagedList } from '@/hooks/usePagedList'
import { look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { useHouseChat } from '../components/useHouseChat'

interface Customer {
  user_id: Id
  user_pic?: string
  username?: string
  log_time?: string
  /** What they are interested in. */
  title?: string
}

/** The peer is a user, not an agent. */
const USER = { homeFromType: HomeFromType.agent, userType: 2 }

/** Who may want a home of the agency or the agent. */
export default function PotentialCustomers() {
  const customers = usePagedList(
    (page, limit) => HouseAgencyApi.getIntentionCustomerList<Customer[]>({ page, limit }),
    [],
  )
  const chat = useHouseChat()

  return (
    <CardList
      {...customers}
      draw={(customer) => (
        <>
          <Line style={styles.row}>
            <Photo uri={customer.user_pic} style={styles.face} />
            <View style={styles.words}>
              <Cut style={look.cardTitle}>{customer.username}</Cut>
              <Cut style={look.time}>{customer.log_time}</Cut>
            </View>
            <RoundButton
              title="在线沟通"
              btnWidth={SW(160)}
              btnHeight={SH(56)}
              textSize={24}
              sure={() => chat({ id: customer.user_id, customData: USER })}
            />
          </Line>
          {!!customer.title && <Cut lines={2}>{customer.title}</Cut>}
        </>
      )}
    />
  )
}

const styles = StyleSheet.create({
  row: { columnGap: SW(20) },
  face: { width: SW(96), height: SW(96), borderRadius: SW(48) },
  words: { flex: 1, gap: SW(8) },
})
