import { StyleSheet } from 'react-native'
import { Facts } from '@/components/basics/DetailPart'
import { Text } from '@/components/basics/Text'
import { card, Cut, Gap, Line } from '@/components/cards/listing'
import { CardList } from '@/components/lists/CardList'
import { Icon } from '@/components/media/Picture'
import { usePagedList } from '@/hooks/usePagedList'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { invoiceName, ReviewMark, type Invoice } from './Invoice'
import { companyLine } from './lines'

interface ListedInvoice extends Invoice {
  invoice_id: Id
}

/** The invoices that a company has asked for. `type` is a `CompanyLine`. */
export default function InvoiceManagement({ type }: { type: Id }) {
  const invoices = usePagedList((page, limit) => companyLine(type).invoices<ListedInvoice[]>({ page, limit }), [type], {
    id: 'invoice_id',
  })
  return (
    <CardList
      {...invoices}
      draw={(invoice) => (
        <>
          <Pressable
            role="link"
            hitSlop={{ top: SW(24), left: SW(24), right: SW(24) }}
            style={[styles.head, card.hairline]}
            onPress={() => NavigationService.navigate('InvoiceInfo', { id: invoice.invoice_id, type })}
          >
            <Line>
              <Cut lines={2}>订单编号：{invoice.order_sn}</Cut>
              <Gap />
              <ReviewMark status={invoice.examine_status} />
              <Icon picture="/zorGroup/more.png" width={12} height={20} />
            </Line>
          </Pressable>
          <Text style={look.cardTitle}>{invoiceName('invoice_type', invoice.invoice_type)}</Text>
          <Facts
            facts={[
              ['发票类型：', invoiceName('invoice_content', invoice.invoice_content)],
              ['审核时间：', invoice.create_time],
              ['抬头类型：', invoiceName('title_type', invoice.title_type)],
            ]}
          />
        </>
      )}
    />
  )
}

const styles = StyleSheet.create({ head: { paddingBottom: SW(26) } })
