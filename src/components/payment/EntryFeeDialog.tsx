import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { ShopEntryApi } from '@/api/ShopEntryApi'
import { useRows } from '@/hooks/useLoad'
import { toast } from '@/platform/overlays'
import { color, look } from '@/styles'
import { SH, ST } from '@/utils/ScreenUtils'
import { isSame, type Id } from '@/utils/values'
import { ImgContent } from '../basics/Placeholders'
import { Text } from '../basics/Text'
import { Price } from '../cards/Price'
import { FormDialog } from '../dialogs/SendingDialog'
import { Chip, Chips } from '../forms/Chip'
import { RetryLink } from '../forms/RowButton'

/** For how many days a shop can enter, and for how much. */
export interface EntryPackage {
  id: Id
  entry_fee_title: string
  entry_days: Id
  /** In yuan. */
  entry_fee: Id
}

interface Props {
  shop_id?: Id
  clickSure(chosen: EntryPackage): void
  clickCancel(): void
}

/** Asks a shop for its entry fee, and for how long it wants to enter. */
export function EntryFeeDialog({ shop_id, clickSure, clickCancel }: Props) {
  const packages = useRows(() => ShopEntryApi.getEntryDaysFeeList<EntryPackage[]>({ shop_id }), [shop_id])
  const [id, choose] = useState<Id>()
  const chosen = packages.data.find((one) => isSame(one.id, id)) ?? packages.data[0]

  const isKnown = packages.state === 'ready'
  const accept = () => (chosen ? clickSure(chosen) : toast('当前系统尚未设置入驻费，请联系工作人员。'))
  return (
    <FormDialog
      sureBgColor={isKnown ? undefined : color.textGrayColorTwo}
      clickSure={isKnown ? accept : undefined}
      clickCancel={clickCancel}
    >
      <View style={styles.body}>
        <Text style={[look.body, styles.text]}>
          入驻需要缴<Text style={styles.fee}>入驻费</Text>，为了不影响您的店铺正常使用，请尽早缴纳入驻费
        </Text>
        <Text style={look.cardTitle}>选择入驻套餐：</Text>
        <ScrollView style={styles.packages}>
          <Chips>
            {packages.state === 'loading' && <ImgContent width={210} height={56} radius={8} />}
            {packages.data.map((one) => (
              <Chip
                key={one.id}
                role="radio"
                label={`${one.entry_fee_title}/${one.entry_days}天`}
                isChosen={one === chosen}
                onPress={() => choose(one.id)}
              />
            ))}
            <RetryLink {...packages} />
          </Chips>
        </ScrollView>
        <View style={styles.sum}>
          <Text style={look.cardTitle}>支付入驻费用：</Text>
          {chosen && <Price amount={chosen.entry_fee} />}
        </View>
      </View>
    </FormDialog>
  )
}

const styles = StyleSheet.create({
  body: { flexShrink: 1, gap: SH(24), marginBottom: SH(34) },
  text: { lineHeight: ST(40) },
  packages: { flexGrow: 0 }, // however many there are, the buttons stay in reach
  fee: { color: color.orange, fontWeight: '700' },
  sum: { flexDirection: 'row', alignItems: 'center', minHeight: SH(50) },
})
