/*
 * Sends a write-off code to the API of its kind when the page mounts, and shows what became of it.
 * The answer or the failure ends in `tell`, which stores the `result` from which title, picture
 * and details are derived. There are three outcomes, not two: a code whose answer got lost may
 * have counted, so it is shown as unknown rather than as refused.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { BenefitsApi } from '@/api/BenefitsApi'
import { isLost, quietly } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { FamilyOrderApi } from '@/api/FamilyOrderApi'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { PageHeader } from '@/components/bars/PageHeader'
import { Guard } from '@/components/basics/Guard'
import { Page } from '@/components/basics/Page'
import { Text } from '@/components/basics/Text'
import { ButtonPair } from '@/components/buttons/ButtonPair'
import { SmallButton } from '@/components/buttons/small'
import { card } from '@/components/cards/listing'
import { Icon } from '@/components/media/Picture'
import { OrderGoodsRow, type OrderGoods } from '@/components/orders/OrderGoodsRow'
import { useAction } from '@/hooks/useAction'
import { useScreen } from '@/hooks/useScreen'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { color, CommonStyles, look } from '@/styles'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { WriteOffKind } from '@/utils/numberings'
import { SH, ST, SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'

/**
 * The goods lie in the same record as the status; `Details` separates them again.
 */
interface Result extends OrderGoods {
  status: Id
  /** Why it was refused. */
  message?: string
}

/**
 * All share one signature, so `send` needs only the `goods_code`. For a `type` that has no entry
 * no request goes out.
 */
const CALLS = new Map<number, typeof GoodsOrderApi.writeOffGoods>([
  [WriteOffKind.homeServices, FamilyOrderApi.writeOffHomeGoods],
  [WriteOffKind.goods, GoodsOrderApi.writeOffGoods],
  [WriteOffKind.benefits, BenefitsApi.writeWelfareOffGoods],
])

const TAKEN = 1
const REFUSED = 2

const OUTCOMES = new Map([
  [TAKEN, { title: t('successCancel'), picture: '/LocalECommerce/myShop/auditYes.png' }],
  [REFUSED, { title: t('failedCancel'), picture: '/LocalECommerce/myShop/auditNo.png' }],
])
/**
 * For any status but the two above, and for none: `{}` finds no entry in `OUTCOMES` and ends here.
 */
const UNKNOWN = { title: '没有收到结果', picture: '/MoxCarpool/waitAuditInfo.png' }
const outcomeOf = ({ status }: Partial<Result>) => OUTCOMES.get(int(status)) ?? UNKNOWN

/** Sends a code, once and never again, and tells in large letters whether it counted. */
export default function LocalECommerceSuccessCancel({ goods_code, type }: { goods_code: string; type: Id }) {
  const screen = useScreen()
  const act = useAction()
  // Undefined while waiting, when the page's body stays empty. `{}` is already a result, the
  // unknown one.
  const [result, setResult] = useState<Partial<Result>>()

  // The toast names the code, since a seller who has left the page no longer sees which one is
  // meant.
  const tell = (told: Partial<Result>) => {
    setResult(told)
    if (!screen.isOpen()) toast(`核销码${goods_code}：${outcomeOf(told).title}`) // the seller hasn't waited
  }
  // An answer without data is told as `{}`, so it never passes for a success.
  const take = ({ data }: Answer<Result>) => {
    tell(data || {})
    // A refused code changes no order, so the event is kept for accepted home services.
    if (int(type) === WriteOffKind.homeServices && int(data?.status) === TAKEN) emitEvent(AppEvents.UPDATE_HOME_ORDER)
  }
  // An effect event, so the effect below can do without dependencies and still reach the current
  // props and functions. A lost answer becomes `{}`; any other failure becomes REFUSED, with the
  // answer's `msg` as the reason.
  const send = useEffectEvent(() =>
    act(
      async () => quietly(async () => CALLS.get(int(type))?.<Result>({ goods_code })),
      take,
      (answer) => tell(isLost(answer) ? {} : { status: REFUSED, message: answer?.msg }),
    ),
  )
  // The empty list keeps later renders from sending the code again.
  useEffect(() => send(), [])

  // "返回" also closes the page named here, and does so first, while this one still lies above it.
  // "继续核销" closes this page alone.
  const leave = () => {
    screen.closeBelow('LocalECommerceWriteOffQRCode')
    screen.close()
  }
  const outcome = result && outcomeOf(result)
  return (
    <View style={CommonStyles.container}>
      <PageHeader navTitle={outcome?.title} showLeftBtn type={2} />
      <Page style={styles.page}>
        {outcome && (
          <>
            <Icon picture={outcome.picture} width={240} />
            <Text style={styles.outcome}>{outcome.title}</Text>
            <Guard>
              <Details {...result} />
            </Guard>
            <SmallButton onPress={() => screen.replace('LocalECommerceSuccessRecode')}>
              <Text style={[look.link, styles.underlined]}>核销记录</Text>
            </SmallButton>
          </>
        )}
      </Page>
      <View style={styles.foot}>
        <ButtonPair plain={{ title: '返回', onPress: leave }} filled={{ title: '继续核销', onPress: screen.close }} />
      </View>
    </View>
  )
}

/**
 * The order of the checks matters: refused gives the reason, then everything that isn't accepted
 * gives the warning, so the goods show only for status 1.
 */
function Details({ status, message, ...goods }: Partial<Result>) {
  if (int(status) === REFUSED)
    return (
      <View style={styles.reason}>
        <Text style={look.hint}>失败原因：</Text>
        <Text style={[look.title, styles.words]}>{message}</Text>
      </View>
    )
  if (int(status) !== TAKEN)
    return <Text style={[look.title, styles.words]}>{'这个码可能已经核销，\n请先查看核销记录，以免重复。'}</Text>
  // `!!` turns an empty name into false; a bare empty string inside a View could make React Native
  // complain about text outside a Text.
  return (
    !!goods.goods_name && (
      <View style={[card.frame, styles.goods]}>
        <OrderGoodsRow goodInfo={goods} type={1} amount={goods.goods_price ? undefined : null} />
      </View>
    )
  )
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: SW(36), paddingTop: SH(60), paddingHorizontal: SW(30), paddingBottom: SH(30) },
  outcome: { fontSize: ST(72), fontWeight: '700', color: color.textGrayColor },
  reason: { alignItems: 'center', gap: SW(12) },
  words: { lineHeight: ST(52), textAlign: 'center' },
  goods: { alignSelf: 'stretch', paddingHorizontal: SW(24) },
  underlined: { textDecorationLine: 'underline' },
  foot: { paddingVertical: SH(22), paddingHorizontal: SW(30) },
})
