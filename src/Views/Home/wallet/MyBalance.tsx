/*
 * Shows the user's balances above a paged log of what came in and went out. The balances and the
 * log load separately, and the chosen span touches only the log. Refreshing the ledger has to
 * renew both, which is why it gets the log with `restart` in place of its own refresh. Each
 * entry's `type` then decides how its state and sign are found.
 */
import { StyleSheet, View } from 'react-native'
import { BalanceApi } from '@/api/BalanceApi'
import { CommonApi } from '@/api/CommonApi'
import { FailedView } from '@/components/basics/EmptyView'
import { Text } from '@/components/basics/Text'
import { Ledger, LedgerRow } from '@/components/wallet/Ledger'
import { useSpan } from '@/components/wallet/useSpan'
import { WalletCard, WalletDivider, WalletRules, WalletSum, walletWords } from '@/components/wallet/WalletCard'
import { useLoad } from '@/hooks/useLoad'
import { usePagedList } from '@/hooks/usePagedList'
import { NavigationService } from '@/router/NavigationService'
import { IncomeState } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, isOne, type Id } from '@/utils/values'

interface Wallet {
  user_wallet_money: Id
  withdrawal_balance: Id
  not_credited_money: Id
}

/**
 * Which of the optional fields counts depends on `type`: `distribution_money_type` gives the state
 * of incoming money, `is_success_type` that of a withdrawal.
 */
interface BalanceLogEntry {
  title: string
  /** 0 where there is none, as for the next. */
  log_time: string | 0
  write_off_time: string | 0
  /** 1: came in, 2: withdrawn. */
  type: Id
  /** Of what came in. */
  /** An `IncomeState`. */
  distribution_money_type?: Id
  /** 1: it has arrived. */
  is_success_type?: Id
  money: string
  order_type?: Id
  order_id?: Id
}

/**
 * Taken off the service, so it is called without a `this`.
 */
const { navigate } = NavigationService

/** What the user has, as their own record tells it: it takes no sums, since a link could hand it any. */
export default function MyBalance() {
  // A failure here gets a small retry in the head, but only while the log hasn't failed as well.
  const me = useLoad(() => CommonApi.userInfo<Wallet>({}), [], { onReturn: true })
  const { user_wallet_money: current, withdrawal_balance: withdrawable, not_credited_money } = me.data
  const { span, select } = useSpan('全部', '近一个月', '近三个月', '近六个月')
  // `span` is listed as a dependency because the request carries its code; without it the list
  // would stay with the former span.
  const log = usePagedList(
    (page, limit) => BalanceApi.getUserBalanceInfo<BalanceLogEntry[]>({ page, limit, type: span.code }),
    [span],
  )
  // Put after the spread of `log` below, or the log's own `_onRefresh` would win and the balances
  // would stay old.
  function restart() {
    me.reload()
    log.restart()
  }

  return (
    <Ledger
      log={{ ...log, _onRefresh: restart }}
      head={
        <>
          <WalletCard>
            <WalletRules title="余额说明" open={() => navigate('NoticeIssue', { type: 7 })} />
            <View style={styles.sums}>
              <WalletSum title="当前余额" amount={current} besides={withdrawable} />
              <WalletDivider />
              <WalletSum
                title="可提现余额"
                amount={withdrawable}
                besides={current}
                open={() => navigate('Withdrawal')}
              />
            </View>
            <Text style={walletWords}>未入账金额：￥{not_credited_money}</Text>
          </WalletCard>
          {me.state === 'failed' && log.state !== 'failed' && <FailedView isSmall {...me.page} />}
        </>
      }
      title="余额明细"
      select={select}
      renderList={({ item }) => <EntryRow entry={item} />}
    />
  )
}

/**
 * A state that isn't listed, or is missing, finds nothing, and the row is given no state.
 */
const STATES = new Map<number, string>([
  [IncomeState.uncredited, '未入账'],
  [IncomeState.credited, '已入账'],
  [IncomeState.refunded, '已退款'],
  [IncomeState.withdrawable, '可提现'],
])

function EntryRow({ entry }: { entry: BalanceLogEntry }) {
  // Money counts as income unless it was withdrawn or refunded: a refunded entry keeps its 已退款 but
  // loses the income mark.
  const isWithdrawal = int(entry.type) === 2
  // Until the money has arrived, a withdrawal's row has no state.
  const withdrawn = isOne(entry.is_success_type) ? '提现成功' : undefined
  return (
    <LedgerRow
      title={entry.title}
      lines={[
        isTime(entry.log_time) && `下单时间：${entry.log_time}`,
        isTime(entry.write_off_time) && `核销时间：${entry.write_off_time}`,
      ]}
      state={isWithdrawal ? withdrawn : STATES.get(int(entry.distribution_money_type))}
      amount={entry.money}
      isIncome={!isWithdrawal && int(entry.distribution_money_type) !== IncomeState.refunded}
      open={wayTo(entry)}
    />
  )
}

/**
 * The text '0' is truthy, so it needs a check of its own beside the number 0.
 */
const isTime = (time: string | 0) => !!time && time !== '0'

/** To the order that has brought the money. */
function wayTo({ order_type, order_id }: BalanceLogEntry) {
  // As with the times, an id of '0' means no order. Order types other than the two below also end
  // in undefined, so their rows get no way to open.
  if (!order_id || order_id === '0') return undefined
  if (int(order_type) === 6) return () => navigate('LocalECommerceShopOrderDetail', { order_id })
  if (int(order_type) === 7) return () => navigate('ReachHomeOrderDetail', { order_id, userType: 2 })
}

const styles = StyleSheet.create({
  sums: { marginTop: SW(40), flexDirection: 'row', alignItems: 'center', gap: SW(30) },
})
