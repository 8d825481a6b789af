import { StyleSheet, View } from 'react-native'
import type { Answer } from '../../../api/client/operation'
import { HouseAgencyApi } from '../../../api/HouseAgencyApi'
import { DetailBar } from '../../../components/bars/DetailBar'
import { DetailPart, DetailSkeleton } from '../../../components/basics/DetailPart'
import { EmptyView } from '../../../components/basics/EmptyView'
import { Page } from '../../../components/basics/Page'
import { Strip } from '../../../components/basics/Strip'
import { Text } from '../../../components/basics/Text'
import { FormRow } from '../../../components/forms/FormRow'
import { PickRow } from '../../../components/forms/PickRow'
import { Icon } from '../../../components/media/Picture'
import { payBy, wasFree } from '../../../components/payment/payBy'
import { usePayment } from '../../../components/payment/usePayment'
import { DateSelectField } from '../../../components/pickers/DateSelectField'
import { useEditForm, type Rule } from '../../../hooks/useEditForm'
import { useLoad, useRows } from '../../../hooks/useLoad'
import { toast } from '../../../platform/overlays'
import { Pressable } from '../../../platform/Pressable'
import { NavigationService } from '../../../router/NavigationService'
import { color, CommonStyles, look } from '../../../styles'
import { HouseListKind, PayType } from '../../../utils/numberings'
import { SH, SW } from '../../../utils/ScreenUtils'
import { isSame, type Id } from '../../../utils/values'

/** A place at the top of a kind's lists. */
interface Position {
  id: Id
  position: Id
  /** In yuan, for a day. */
  price: Id
  /** The first day on which it is free. */
  start_time: string
}

const empty = {
  position_id: '' as Id,
  start_time: '',
  end_time: '',
  house_id: '' as Id,
  house_name: '',
  house_type: '' as Id,
}

const RULES: Rule<typeof empty>[] = [
  [({ start_time }) => start_time, '请选择开始时间'],
  [({ end_time }) => end_time, '请选择结束时间'],
  [({ house_name }) => house_name, '请选择置房源'],
]

const askTotal = ({
  position_id,
  start_time,
  end_time,
}: Pick<typeof empty, 'position_id' | 'start_time' | 'end_time'>) =>
  HouseAgencyApi.calcHousePositionPrice<{ price?: Id }>({ position_id, start_time, end_time })

/** Buys such a place for some days. `type` is a `HouseListKind`. */
export default function MoxHouseSetJobTop({ type = HouseListKind.secondHandHome }: { type?: Id }) {
  const positions = useRows(() => HouseAgencyApi.topHousePositionList<Position[]>({ type }), [type])
  const buy = useBuy()
  const { form, change, submit } = useEditForm({
    empty,
    rules: RULES,
    save: (filled) => buy({ ...filled, position_id }),
    after(answer, leave) {
      toast(wasFree(answer) ? answer.msg : '购买成功！')
      leave()
    },
  })
  const { start_time, end_time } = form
  const chosen: Position | undefined =
    positions.data.find(({ id }) => isSame(id, form.position_id)) ?? positions.data[0]
  const position_id: Id = chosen?.id ?? ''
  const total = useLoad(() => askTotal({ position_id, start_time, end_time }), [position_id, start_time, end_time], {
    when: !!(chosen && start_time && end_time),
  })

  const pickHouse = () =>
    NavigationService.navigate('SelectHousing', {
      type,
      refreshData: ({ id, title, type }) => change({ house_id: id, house_name: title, house_type: type }),
    })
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
              <FormRow title="起止时间">
                <DateSelectField currentDate={start_time} timeType="next" pickTime={pickStart} />
                <Text style={[look.body, styles.between]}>至</Text>
                <DateSelectField currentDate={end_time} timeType="next" pickTime={(day) => change({ end_time: day })} />
              </FormRow>
            </DetailPart>
            <DetailPart title="选择置顶房源">
              <PickRow title="选择置顶房源" value={form.house_name} onPress={pickHouse} />
            </DetailPart>
          </>
        ) : (
          <EmptyView style={styles.empty} />
        )}
      </Page>
      {chosen && (
        <DetailBar buttons={[{ title: '立即购买', onPress: submit }]}>
          <Text numberOfLines={1} style={[look.body, styles.total]}>
            共计：
            <Text style={look.price}>￥{total.data.price ?? chosen.price}</Text>
            {total.data.price === undefined && <Text style={look.hint}>/天</Text>}
          </Text>
        </DetailBar>
      )}
    </View>
  )
}

/** Gives `buy`, for a deed. */
function useBuy() {
  const pay = usePayment()

  return async function buy(form: typeof empty) {
    const total = await askTotal(form) // the one in the page may be on its way, or have been refused
    if (total.code !== 200) return total
    const amount = total.data?.price
    const { house_name, ...fields } = form
    let bought: Answer | undefined
    const order = async (pay_type: number) =>
      (bought = await HouseAgencyApi.buyHouseTopPosition({ ...fields, pay_type, source: 1 }))
    const end = await (Number(amount) === 0 ? payBy(PayType.balance, { order }) : pay({ amount, order }))
    if (end === 'failed') toast('支付失败！')
    return end === 'paid' && bought
  }
}

interface CardProps {
  position: Position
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
  between: { marginHorizontal: SW(16) },
  empty: { marginTop: SH(160) },
  total: { flex: 3, marginLeft: SW(18) },
  card: { justifyContent: 'center', gap: SW(10), width: SW(CARD.width), height: SW(CARD.height), paddingLeft: SW(20) },
  chosen: { color: color.white },
  corner: { position: 'absolute', top: SW(8), right: SW(14), color: color.white, fontWeight: '700' },
  chosenCorner: { color: color.themeColor },
})
