/*
 * Shows a shopkeeper's withdrawable balance, yesterday's income and total income over a paged list
 * of single earnings. One request feeds both: the figures come along with the list and are picked
 * out by `useFigures`. Choosing another span asks for the list again with that span's code.
 */
import { StyleSheet } from 'react-native'
import { HomeApi } from '@/api/HomeApi'
import { Text } from '@/components/basics/Text'
import { Ledger, LedgerRow, useFigures } from '@/components/wallet/Ledger'
import { useSpan } from '@/components/wallet/useSpan'
import { Balance, WalletCard, WalletLine, WalletRules, walletWords } from '@/components/wallet/WalletCard'
import { usePagedList } from '@/hooks/usePagedList'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { isOne, isSum, yuan, type Id } from '@/utils/values'

/**
 * Blank texts are replaced by `NONE` in the row. A `type` of 1 gives '+￥' and the income mark, any
 * other '-￥'.
 */
interface EarningsEntry {
  title: string
  log_time: string
  /** Who has brought it. */
  username: string
  /** 1: came in, else gone out. */
  type: Id
  money: string
}

/**
 * The second type given to the list request: what the answer holds besides the entries.
 */
interface Figures {
  total_balance: Id
  total_income: Id
  yesterday_income: Id
}

const { navigate } = NavigationService

/** What a shopkeeper has earned. */
export default function MyEarnings() {
  const { span, select } = useSpan('全部', '近一周', '近30天')
  const log = usePagedList(
    (page, limit) => HomeApi.getShopkeeperIncomeList<EarningsEntry[], Figures>({ limit, page, time_range: span.code }),
    [span],
  )
  const { total_balance, total_income, yesterday_income } = useFigures(log)

  return (
    <Ledger
      log={log}
      head={
        <WalletCard>
          <WalletRules title="结算规则" open={() => navigate('NoticeEntry', { comeType: 9 })} />
          <Balance title="可提现余额" amount={total_balance} />
          <WalletLine>
            <Figure title="昨日收益" amount={yesterday_income} />
            <Figure title="累计收益" amount={total_income} />
          </WalletLine>
        </WalletCard>
      }
      title="收益明细"
      select={select}
      renderList={({ item: { title, log_time, username, type, money } }) => (
        <LedgerRow
          title={title || NONE}
          lines={[log_time || NONE, `来源：${username || NONE}`]}
          amount={isSum(money) ? yuan(money, isOne(type) ? '+￥' : '-￥') : undefined}
          isIncome={isOne(type)}
        />
      )}
    />
  )
}

/**
 * Declared below the component that uses it, which works because it is read on rendering, after
 * the whole module has run.
 */
const NONE = '暂无数据'

/**
 * Until there is an amount only the title stands, so no lone plus sign appears.
 */
const Figure = ({ title, amount }: { title: string; amount?: Id }) => (
  <Text style={walletWords}>
    {title}
    {isSum(amount) && <Text style={[look.cardTitle, styles.white]}> +{amount}</Text>}
  </Text>
)

const styles = StyleSheet.create({ white: { color: color.white } })
