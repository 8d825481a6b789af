import { StyleSheet, View } from 'react-native'
import { Facts } from '@/components/basics/DetailPart'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { Cut, Gap, Line } from '@/components/cards/listing'
import { OrderBlock } from '@/components/orders/OrderBlock'
import { BlocksPage } from '@/components/orders/OrderPage'
import { useAction } from '@/hooks/useAction'
import { useLoad } from '@/hooks/useLoad'
import { toast } from '@/platform/overlays'
import { look } from '@/styles'
import { SH } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { invoiceName, ReviewMark, reviewName, type Invoice } from './Invoice'
import { companyLine } from './lines'

interface WholeInvoice extends Invoice {
  invoice_title: string
  taxpayer_num: string
  taker_name: string
  taker_email: string
}

/** An invoice that a company has asked for, and the e-mail that brings it. `type` is a `CompanyLine`. */
export default function InvoiceInfo({ id, type }: { id: Id; type: Id }) {
  const { data: invoice, ...loading } = useLoad(
    () => companyLine(type).invoice<WholeInvoice>({ invoice_id: id }),
    [id, type],
  )
  const act = useAction()
  const send = () =>
    act(
      () => companyLine(type).sendInvoice({ id }),
      ({ msg }) => toast(msg),
    )
  const kind = invoiceName('invoice_type', invoice.invoice_type)

  return (
    <BlocksPage {...loading}>
      <OrderBlock>
        <Line>
          <Cut lines={2} style={look.cardTitle}>
            订单编号：{invoice.order_sn}
          </Cut>
          <Gap />
          <ReviewMark status={invoice.examine_status} />
        </Line>
      </OrderBlock>
      <OrderBlock>
        <Facts
          facts={[
            ['审核状态：', reviewName(invoice.examine_status)],
            ['下单时间：', invoice.create_time],
            ['发票类型：', kind],
          ]}
        />
      </OrderBlock>
      <OrderBlock title={kind}>
        <Facts
          facts={[
            ['发票抬头：', invoice.invoice_title],
            ['纳税人识别号：', invoice.taxpayer_num],
            ['发票内容：', invoiceName('invoice_content', invoice.invoice_content)],
          ]}
        />
      </OrderBlock>
      <OrderBlock title="收票人信息">
        <Facts
          facts={[
            ['姓名：', invoice.taker_name],
            ['邮箱：', invoice.taker_email],
          ]}
        />
      </OrderBlock>
      <View style={styles.send}>
        <GuardedButton title="发送邮箱" uploadTo={send} />
      </View>
    </BlocksPage>
  )
}

const styles = StyleSheet.create({ send: { marginVertical: SH(40) } })
