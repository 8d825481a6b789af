/*
 * Lets the user choose or type a reason and sends it to cancel an order. The caller supplies both
 * requests, so the same page can serve either side of an order. Reasons load through `useRows`,
 * the input lives in `useEditForm`, and the button submits that form; after a success the page
 * leaves and the order's change is announced.
 */
import { StyleSheet, View } from 'react-native'
import type { Answer } from '@/api/client/operation'
import { useEditForm } from '@/hooks/useEditForm'
import { useRows } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { SH, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { Page } from '../basics/Page'
import { Paragraph } from '../basics/Placeholders'
import { GuardedButton } from '../buttons/GuardedButton'
import { ReasonChoice } from '../forms/ReasonChoice'
import type { Reason } from '../forms/ReasonPicker'
import { announceOrder } from './orderChanges'

/**
 * Starts as an empty text with nothing chosen, and is handed to `cancel` in that shape, even if
 * the user has touched nothing.
 */
interface Grounds {
  chosen?: Reason
  /** What was typed for "其他". */
  text: string
}

interface Props {
  order_id: Id
  /** Of the side that cancels. */
  loadReasons(): Promise<Answer<Reason[]>>
  placeholder: string
  cancel(grounds: Grounds): Promise<Answer>
}

/** The page that asks why an order is cancelled. Whether it can be without a reason, the server decides. */
export function CancelForm({ order_id, loadReasons, placeholder, cancel }: Props) {
  // `loadReasons` is itself the dependency, so callers should pass a function that keeps its
  // identity between renders.
  const reasons = useRows(() => loadReasons(), [loadReasons])
  const { form, change, submit } = useEditForm(
    {
      empty: { text: '' } as Grounds,
      save: cancel,
      // The order id is announced last, after the page has been told to leave.
      after(_, leave) {
        toast('取消成功')
        leave()
        announceOrder(order_id)
      },
    },
    [order_id],
  )

  return (
    <Page
      {...reasons.page}
      skeleton={
        <View style={styles.skeleton}>
          <Paragraph widths={[60, 80, 50]} />
        </View>
      }
    >
      <ReasonChoice reasons={reasons.data} placeholder={placeholder} {...form} onChange={change} />
      <View style={styles.button}>
        <GuardedButton title={t('submit')} uploadTo={submit} />
      </View>
    </Page>
  )
}

const styles = StyleSheet.create({ skeleton: { padding: SW(30) }, button: { marginVertical: SH(60) } })
