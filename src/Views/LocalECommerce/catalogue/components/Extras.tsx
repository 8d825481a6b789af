import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { SmallButton } from '@/components/buttons/small'
import { CANCEL_OR_CONFIRM, confirm } from '@/components/dialogs/confirm'
import { FormDialog } from '@/components/dialogs/SendingDialog'
import { FormPart } from '@/components/forms/FormPart'
import { FormRow } from '@/components/forms/FormRow'
import { RowLink } from '@/components/forms/RowButton'
import { TextRow } from '@/components/forms/TextRow'
import { Icon } from '@/components/media/Picture'
import { MultiImageUploader } from '@/components/upload/MultiImageUploader'
import { present } from '@/hooks/present'
import { useAction } from '@/hooks/useAction'
import { t } from '@/i18n'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import type { ShopKind } from '../../components/shopKinds'
import type { Contained, Priced } from '../specifications'

interface Props {
  kind: ShopKind
  priced: Pick<Priced, 'spec_pic' | 'contain_goods_id'>
  change(to: (now: Priced) => Partial<Priced>): void
}

/** The picture of one specification, and what comes with it. */
export function Extras({ kind: { contained: texts }, priced: { spec_pic, contain_goods_id }, change }: Props) {
  const act = useAction()
  const changeItems = (to: (items: Contained[]) => Contained[]) =>
    change((now) => ({ contain_goods_id: to(now.contain_goods_id) }))
  /** At the end stands none yet: a new one. */
  const write = (at: number) =>
    act(async () => {
      const item = await present<Contained | undefined>(
        (answer) => <ItemDialog texts={texts} first={contain_goods_id[at] ?? NOTHING} onEnd={answer} />,
        undefined,
      )
      if (item) changeItems((now) => [...now.slice(0, at), item, ...now.slice(at + 1)])
    })
  const remove = (at: number) =>
    act(async () => {
      if (await confirm('确定要删除该商品吗', CANCEL_OR_CONFIRM)) changeItems((now) => now.filter((_, i) => i !== at))
    })

  return (
    <>
      <FormPart title="规格图：">
        <MultiImageUploader
          maxLength={1}
          imageList={spec_pic ? [spec_pic] : []}
          imageAdd={(path) => change(() => ({ spec_pic: path }))}
          closeImg={() => change(() => ({ spec_pic: '' }))}
        />
      </FormPart>
      <FormRow
        title={texts.title}
        right={<RowLink onPress={() => write(contain_goods_id.length)}>{texts.add}</RowLink>}
      />
      {contain_goods_id.map((item, at) => (
        <View key={at} style={styles.item}>
          <SmallButton label={`删除${item.contain_goods_name}`} style={styles.shown} onPress={() => remove(at)}>
            <Icon picture="/MoxCarpool/close.png" width={24} tintColor={color.btnBorderColor} />
            <Text numberOfLines={2} style={[look.body, styles.name]}>
              {item.contain_goods_name}
            </Text>
            <Text style={look.body}>￥{item.contain_goods_price}</Text>
            <Text style={look.body}>×{item.contain_goods_num}</Text>
          </SmallButton>
          <RowLink onPress={() => write(at)}>{t('edit')}</RowLink>
        </View>
      ))}
    </>
  )
}

const NOTHING: Contained = { contain_goods_name: '', contain_goods_price: '', contain_goods_num: '' }

interface DialogProps {
  texts: ShopKind['contained']
  first: Contained
  onEnd(item?: Contained): void
}

function ItemDialog({ texts, first, onEnd }: DialogProps) {
  const [item, setItem] = useState(first)
  const typed = (name: keyof Contained) => ({
    placeholder: '必填',
    value: String(item[name]),
    onChangeText: (text: string) => setItem((now) => ({ ...now, [name]: text })),
  })
  return (
    <FormDialog {...CANCEL_OR_CONFIRM} name={texts.heading} clickSure={() => onEnd(item)} clickCancel={() => onEnd()}>
      <TextRow autoFocus title="名称：" {...typed('contain_goods_name')} />
      <TextRow title={texts.price} inputMode="decimal" {...typed('contain_goods_price')} />
      <TextRow title="数量：" inputMode="numeric" {...typed('contain_goods_num')} />
    </FormDialog>
  )
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center', gap: SW(30), minHeight: SH(72) },
  shown: { flex: 1, minWidth: 0, gap: SW(16) },
  name: { flex: 1, minWidth: 0 },
})
