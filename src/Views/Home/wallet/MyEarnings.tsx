import { StyleSheet, View } from 'react-native'
import { HomeApi } from '../../../api/HomeApi'
import { Text } from '../../../components/basics/Text'
import { RoundButton } from '../../../components/buttons/RoundButton'
import { Ledger, LedgerRow, useFigures } from '../../../components/wallet/Ledger'
import { useSpan } from '../../../components/wallet/useSpan'
import { WalletCard, WalletRules, WalletSum, walletWords } from '../../../components/wallet/WalletCard'
import { usePagedList } from '../../../hooks/usePagedList'
import { t } from '../../../i18n'
import { NavigationService } from '../../../router/NavigationService'
import { color, look } from '../../../styles'
import { SW } from '../../../utils/ScreenUtils'
import { isOne, isSum, yuan, type Id } from '../../../utils/values'

interface EarningsEntry {
  title: string
  log_time: string
  /** Who has brought it. */
  username: string
  /** 1: came in, else gone out. */
  type: Id
  money: string
}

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
          <View style={styles.line}>
            <WalletSum title="可提现余额" amount={total_balance} room={420} />
            <RoundButton
              title={t('Withdrawal')}
              btnWidth={SW(150)}
              backColor={color.white}
              textColor={color.themeColor}
              textSize={26}
              sure={() => navigate('Withdrawal')}
            />
          </View>
          <View style={styles.line}>
            <Figure title="昨日收益" amount={yesterday_income} />
            <Figure title="累计收益" amount={total_income} />
          </View>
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

const NONE = '暂无数据'

const Figure = ({ title, amount }: { title: string; amount?: Id }) => (
  <Text style={walletWords}>
    {title}
    {isSum(amount) && <Text style={[look.cardTitle, styles.white]}> +{amount}</Text>}
  </Text>
)

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: SW(10),
  },
  white: { color: color.white },
})
