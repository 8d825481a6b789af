import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Answer } from '@/api/client/operation'
import { useEditForm } from '@/hooks/useEditForm'
import { useLoad, useRows } from '@/hooks/useLoad'
import { toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { color, CommonStyles, look } from '@/styles'
import { PayType } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import { isSame, type Id } from '@/utils/values'
import { DetailBar } from '../bars/DetailBar'
import { DetailPart, DetailSkeleton } from '../basics/DetailPart'
import { EmptyView } from '../basics/EmptyView'
import { Page } from '../basics/Page'
import { Strip } from '../basics/Strip'
import { Text } from '../basics/Text'
import { Line } from '../cards/listing'
import { Price } from '../cards/Price'
import { FormPart } from '../forms/FormPart'
import { Icon } from '../media/Picture'
import { DateSelectField } from '../pickers/DateSelectField'
import type { Due } from './paidOrders'
import { payBy, wasFree } from './payBy'
import { useOrderPayment } from './useOrderPayment'

/** A place at the top of a line's lists. */
interface TopPosition {
  id: Id
  position: Id
  /** In yuan, for a day. */
  price: Id
  /** The first day on which it is free. */
  start_time: string
}

const EMPTY = { position_id: '' as Id, start_time: '', end_time: '' }
type Days = typeof EMPTY

interface Props {
  /** What is placed there, "职位". */
  kind: string
  load(): Promise<Answer<TopPosition[]>>
  askTotal(days: Days): Promise<Answer<{ price?: Id }>>
  order(days: Days & { pay_type: number; source: number }): Promise<Answer>
  /** Where and what it is, once it is chosen. */
  chosen?: Pick<Due, 'line' | 'order_id'>
  /** Where it is. */
  children: ReactNode
}

/** Buys such a place for some days. */
export function TopForm({ kind, load, askTotal, order, chosen: placed, children }: Props) {
  const positions = useRows(() => load(), [load])
  const payOrder = useOrderPayment()

  async function buy(days: Days) {
    const total = await askTotal(days) // the one in the page may be on its way, or have been refused
    if (total.code !== 200) return total
    const amount = total.data?.price
    let bought: Answer | undefined
    const start = async (pay_type: number) => (bought = await order({ ...days, pay_type, source: 1 }))
    const end = await (Number(amount) === 0
      ? payBy(PayType.balance, { order: start })
      : payOrder({ ...placed!, part: 'top', canRepeat: true, amount, order: start, alipay: true }))
    if (end === 'failed') toast('支付失败！')
    return end === 'paid' && bought
  }

  const { form, change, submit } = useEditForm({
    empty: EMPTY,
    rules: [
      [({ start_time }) => start_time, '请选择开始时间'],
      [({ end_time }) => end_time, '请选择结束时间'],
      [() => placed, `请选择置${kind}`],
    ],
    save: ({ start_time, end_time }) => buy({ position_id, start_time, end_time }),
    after(answer, leave) {
      toast(wasFree(answer) ? answer.msg : '购买成功！')
      leave()
    },
  })
  const { start_time, end_time } = form
  const chosen: TopPosition | undefined =
    positions.data.find(({ id }) => isSame(id, form.position_id)) ?? positions.data[0]
  const position_id: Id = chosen?.id ?? ''
  const total = useLoad(
    () => askTotal({ position_id, start_time, end_time }),
    [askTotal, position_id, start_time, end_time],
    {
      when: !!(chosen && start_time && end_time),
    },
  )
  const pickStart = (day: string) => {
    change({ start_time: day })
    if (!end_time) toast('请选择结束时间')
  }

  return (
    <View style={CommonStyles.container}>
      <Page {...positions.page} skeleton={<DetailSkeleton />} style={styles.page}>
        {chosen ? (
          <>
            <DetailPart title="请选择置顶位置">
              <Strip>
                {positions.data.map((position) => (
                  <PositionCard
                    key={position.id}
                    position={position}
                    isChosen={position === chosen}
                    onPress={() => change({ position_id: position.id })}
                  />
                ))}
              </Strip>
            </DetailPart>
            <DetailPart title="设置置顶时间">
              <FormPart title="起止时间" hint={`(可从${chosen.start_time ?? ''}开始)`}>
                <View style={styles.days}>
                  <DateSelectField
                    currentDate={start_time}
                    first={chosen.start_time}
                    timeType="next"
                    pickTime={pickStart}
                  />
                  <Text style={[look.body, styles.between]}>至</Text>
                  <DateSelectField
                    currentDate={end_time}
                    first={start_time}
                    timeType="next"
                    pickTime={(day) => change({ end_time: day })}
                  />
                </View>
              </FormPart>
            </DetailPart>
            <DetailPart title={`选择置顶${kind}`}>{children}</DetailPart>
          </>
        ) : (
          <EmptyView style={styles.empty} />
        )}
      </Page>
      {chosen && (
        <DetailBar buttons={[{ title: '立即购买', onPress: submit }]}>
          <Line style={styles.total}>
            <Text style={look.body}>共计：</Text>
            <Price amount={total.data.price ?? chosen.price} room={160} />
            {total.data.price === undefined && <Text style={look.hint}>/天</Text>}
          </Line>
        </DetailBar>
      )}
    </View>
  )
}

interface CardProps {
  position: TopPosition
  isChosen: boolean
  onPress(): void
}

function PositionCard({ position: { position, price, start_time }, isChosen, onPress }: CardProps) {
  const ink = isChosen && styles.chosen
  return (
    <Pressable role="radio" aria-checked={isChosen} style={styles.card} onPress={() => onPress()}>
      <Icon
        picture={`/moxBenefits/enterprise/${isChosen ? 'selectBg' : 'unselectBg'}.png`}
        width={CARD.width}
        height={CARD.height}
        style={StyleSheet.absoluteFill}
      />
      <Text style={[look.cardTitle, ink]}>第{position}位置</Text>
      <Text style={[look.price, ink]}>
        ￥{price}
        <Text style={[look.hint, ink]}>/天</Text>
      </Text>
      <Text numberOfLines={1} style={[look.time, ink]}>
        可从{start_time}日开始
      </Text>
      <Text style={[CommonStyles.TextTenFontF, styles.corner, isChosen && styles.chosenCorner]}>{position}</Text>
    </Pressable>
  )
}

/** As its picture, a little larger. */
const CARD = { width: 264, height: 216 }

const styles = StyleSheet.create({
  page: { paddingBottom: SH(60) },
  days: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  between: { marginHorizontal: SW(16) },
  empty: { marginTop: SH(160) },
  total: { flex: 3, marginLeft: SW(18) },
  card: { justifyContent: 'center', gap: SW(10), width: SW(CARD.width), height: SW(CARD.height), paddingLeft: SW(20) },
  chosen: { color: color.white },
  corner: { position: 'absolute', top: SW(8), right: SW(14), color: color.white, fontWeight: '700' },
  chosenCorner: { color: color.themeColor },
})
