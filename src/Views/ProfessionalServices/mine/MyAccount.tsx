/*
 * Shows an expert's balance, what of it can be withdrawn and the total earned, above a paged log
 * of the entries. One paged request brings both the sums and the entries. The withdrawal rules
 * open in a dialog that exists only while it is being read, so their agreement is not asked for
 * until then.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ProServiceApi } from '@/api/ProServiceApi'
import { useAgreement } from '@/components/agreement/agreements'
import { Page } from '@/components/basics/Page'
import { NewsInfoPlaceholder } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { ConfirmDialog } from '@/components/dialogs/ConfirmDialog'
import { RichTextView } from '@/components/media/RichTextView'
import { Ledger, LedgerRow } from '@/components/wallet/Ledger'
import { Balance, WalletCard, WalletLine, WalletRules, walletWords } from '@/components/wallet/WalletCard'
import { usePagedList } from '@/hooks/usePagedList'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'

/**
 * The sums come beside the entries, in the same answer.
 */
interface Account {
  user_wallet_money: Id
  withdrawal_balance: Id
  total_money: Id
  /**
   * `type` tells withdrawals from income, and `money` is the amount shown in the row.
   */
  list: { title: string; log_time: string; type: Id; money: Id }[]
}

/** The `type` of an entry. All else came in. */
const WITHDRAWN = 2

/** What an expert has earned. */
export default function MyAccount() {
  // The answer is an object and not a bare list, so the sums are read from `log.data` while
  // `Ledger` gets the whole `log` for its rows.
  const log = usePagedList((page, limit) => ProServiceApi.getMoneyInfo<Account>({ page, limit }), [])
  const { user_wallet_money, withdrawal_balance, total_money } = log.data
  // Set by the rules link on the card and cleared by the dialog's button. Clearing it unmounts
  // `Rules`.
  const [isReading, setReading] = useState(false)

  return (
    <>
      <Ledger
        log={log}
        head={
          <WalletCard>
            <WalletRules title="提现规则" open={() => setReading(true)} />
            <Balance title="当前余额" amount={user_wallet_money} />
            <WalletLine>
              <Text style={walletWords}>可提现金额：{withdrawal_balance}</Text>
              <Text style={walletWords}>总收益：{total_money}</Text>
            </WalletLine>
          </WalletCard>
        }
        title="收益明细"
        renderList={({ item: { title, log_time, type, money } }) => (
          <LedgerRow title={title} lines={[log_time]} amount={money} isIncome={int(type) !== WITHDRAWN} />
        )}
      />
      {isReading && <Rules close={() => setReading(false)} />}
    </>
  )
}

/** The scene of its agreement. */
const WITHDRAWAL_RULES = 4

/** Nothing closes it but its button. */
function Rules({ close }: { close(): void }) {
  // The title falls back to a fixed one as long as the agreement has none, so the dialog has a
  // heading while the text is loading.
  const { data, page } = useAgreement(WITHDRAWAL_RULES)
  return (
    <ConfirmDialog
      modalVisible
      name={data.title ?? '提现规则'}
      customMsg
      hideCancelBtn
      sureText="我知道了"
      boxWidth={SW(690)}
      clickSure={close}
    >
      <View style={styles.rules}>
        <Page {...page} skeleton={<NewsInfoPlaceholder />}>
          <RichTextView richText={data.content} />
        </Page>
      </View>
    </ConfirmDialog>
  )
}

/**
 * The fixed height keeps the dialog from jumping when the text replaces its placeholder, and
 * `flexShrink` lets it give way where there is less room.
 */
const styles = StyleSheet.create({
  rules: { flexShrink: 1, height: SH(560) },
})
