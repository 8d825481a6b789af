/*
 * Shows what one person has brought a shopkeeper, with the person in the head and the single
 * earnings below. `fromPage` chooses between two requests whose answers have the same shape, so
 * everything after that is shared. The person's details and the sum arrive with the list, not by a
 * request of their own.
 */
import { StyleSheet, View } from 'react-native'
import { HomeApi } from '@/api/HomeApi'
import { Text } from '@/components/basics/Text'
import { Photo } from '@/components/media/Picture'
import { Ledger, LedgerRow, useFigures } from '@/components/wallet/Ledger'
import { useSpan } from '@/components/wallet/useSpan'
import { WalletCard, WalletDivider, WalletSum, walletWords } from '@/components/wallet/WalletCard'
import { usePagedList } from '@/hooks/usePagedList'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { int, isOne, isSum, yuan, type Id } from '@/utils/values'
import { Lapse } from '../components/Lapse'

/**
 * The two codes are read apart: a `distribution_money_type` other than 1 shows as 已入账, while a
 * `type` that `SIGNS` doesn't know leaves the amount out.
 */
interface InviteeIncomeRecord {
  title: string
  log_time: string
  /** 1: not yet credited. */
  distribution_money_type: Id
  /** 1: came in, 2: taken back. */
  type: Id
  money: string
}

/**
 * `expire_time` also decides whether the countdown line is drawn: without a number there, it is
 * left out.
 */
interface Person {
  username: string
  user_pic: string
  total_income: Id
  /** Seconds until nothing more comes from them, 0 once that is over. */
  expire_time: Id
}

/**
 * Only the id that belongs to `fromPage` is sent; the other may be missing.
 */
interface Params {
  /** 1: a member of the team, by `shopkeeper_id`. Else whom the user has invited, by that invitation's `id`. */
  fromPage: Id
  shopkeeper_id?: Id
  id?: Id
}

/** What a shopkeeper has earned by one person. */
export default function SeeProfit({ fromPage, shopkeeper_id, id }: Params) {
  const { span, select } = useSpan('全部', '近一周', '近30天')
  const log = usePagedList(
    (page, limit) => {
      // What both requests share; each adds its own kind of id, as the two aren't interchangeable.
      const fields = { page, limit, time_range: span.code }
      return isOne(fromPage)
        ? HomeApi.getFromTeamUserIncomeList<InviteeIncomeRecord[], Person>({ ...fields, shopkeeper_id })
        : HomeApi.getFromUserIncomeList<InviteeIncomeRecord[], Person>({ ...fields, id })
    },
    [span, fromPage, shopkeeper_id, id],
  )
  // The name, picture and expiry go through `useFigures`, while the sum is taken straight from the
  // log's present answer.
  const person = useFigures(log)
  const { total_income } = log.beside // of the chosen span

  return (
    <Ledger
      log={log}
      head={
        <WalletCard>
          <View style={styles.line}>
            <Photo uri={person.user_pic} style={styles.picture} />
            <Text numberOfLines={2} style={[look.cardTitle, styles.name]}>
              {person.username}
            </Text>
            <WalletDivider />
            <WalletSum title="来自Ta的收益" amount={total_income} room={230} />
          </View>
          {isSum(person.expire_time) && <Lapse of={person} style={walletWords} />}
        </WalletCard>
      }
      title="收益明细"
      select={select}
      sum={isSum(total_income) ? `收益 +${total_income}` : ''}
      renderList={({ item: { title, log_time, distribution_money_type, type, money } }) => (
        <LedgerRow
          title={title}
          lines={[log_time]}
          state={isOne(distribution_money_type) ? '未入账' : '已入账'}
          amount={SIGNS.has(int(type)) ? yuan(money, SIGNS.get(int(type))) : undefined}
          isIncome={isOne(type)}
        />
      )}
    />
  )
}

/** By `type`. */
const SIGNS = new Map([
  [1, '+￥'],
  [2, '-￥'],
])

/**
 * The picture's radius of 46 is half its side of 92, which makes it round. `name` takes the room
 * left over, so a long one wraps instead of pushing the sum out.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: SW(20) },
  picture: { width: SW(92), height: SW(92), borderRadius: SW(46), borderWidth: SW(4), borderColor: color.white },
  name: { flex: 1, color: color.white },
})
