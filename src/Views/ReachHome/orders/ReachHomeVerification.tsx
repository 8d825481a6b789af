/*
 * Fetches one order's voucher and lays it out on a `CertificatePage`. The single reply serves as
 * the code, the goods row and the facts below them, so one `reload` renews them all together.
 */
import { StyleSheet } from 'react-native'
import { FamilyOrderApi } from '@/api/FamilyOrderApi'
import { Text } from '@/components/basics/Text'
import { CertificatePage } from '@/components/orders/CertificatePage'
import type { WriteOffCode } from '@/components/orders/CodeBlock'
import { useOrderChanges } from '@/components/orders/orderChanges'
import { OrderGoodsRow, type OrderGoods } from '@/components/orders/OrderGoodsRow'
import { useLoad } from '@/hooks/useLoad'
import { look } from '@/styles'
import { ST } from '@/utils/ScreenUtils'
import { isOne, type Id } from '@/utils/values'

interface Voucher extends WriteOffCode, OrderGoods {
  /** 1: used. */
  code_is_use?: Id
  business_time?: string
  shop_address_info?: string
}

/** The code that the shop asks for, with where and when that is. */
export default function ReachHomeVerification({ order_id }: { order_id: Id }) {
  // The elements below read `voucher` on every render, before `CertificatePage` can choose what to
  // show. So `data` must be an object even while nothing has come yet: an undefined one would
  // throw at `voucher.code_is_use`.
  const { data: voucher, ...loaded } = useLoad(
    () => FamilyOrderApi.getVerificationCertificate<Voucher>({ order_id }),
    [order_id],
    { onReturn: true },
  )
  useOrderChanges(loaded.reload)
  return (
    <CertificatePage
      {...loaded}
      button="确定"
      code={voucher}
      isUsed={isOne(voucher.code_is_use)}
      goods={<OrderGoodsRow goodInfo={voucher} type={1} />}
      facts={
        <>
          <Text style={[look.secondary, styles.fact]}>营业时间：{voucher.business_time}</Text>
          <Text style={[look.secondary, styles.fact]}>地址：{voucher.shop_address_info}</Text>
        </>
      }
    />
  )
}

const styles = StyleSheet.create({ fact: { lineHeight: ST(36) } })
