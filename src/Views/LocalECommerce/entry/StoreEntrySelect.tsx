/*
 * Lets somebody choose as what kind of shop they enter and would open the matching form with that
 * choice. The same two kinds are offered for goods and for home services, with different words.
 * Over it lies a dialog that can't be dismissed without leaving the page; it names the platform's
 * hotline once that is loaded and offers to call it.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { Text } from '@/components/basics/Text'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { ConfirmDialog } from '@/components/dialogs/ConfirmDialog'
import { Icon } from '@/components/media/Picture'
import { playReallyCall } from '@/components/modules/ModuleHelpers'
import { useLoad } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { ShopEntryKind } from '../codes'

const { tradeArea, market } = ShopEntryKind

/**
 * `picture` is only the stem of a file name: 'business' becomes businessSelect.png when chosen and
 * businessNoSelect.png otherwise.
 */
const SHOPS = [
  { kind: tradeArea, title: '商圈', about: '支持本地城区/园区/开发区/乡镇实体及公司入驻', picture: 'business' },
  { kind: market, title: '大集', about: '支持本地非实体店经营者/村街合作社/种养殖户入驻', picture: 'market' },
]
/**
 * The spread keeps `kind` and `picture` and replaces just the words, so these entries depend on
 * the order of `SHOPS`.
 */
const HOME_SERVICES = [
  { ...SHOPS[0], title: '企业/个体工商户', about: '支持企业/个体工商户需上传营业执照/许可证/资质证书' },
  { ...SHOPS[1], title: '个人商家', about: '支持个人商家（没有营业执照）需上传身份证正反面' },
]

/** The `entryShopType` of who offers home services. */
const FOR_HOME_SERVICES = 2

/**
 * As what a shop enters. For now nobody enters by themselves: a dialog that sends them to the platform's people lies over
 * the choice until they leave.
 */
export default function StoreEntrySelect({ entryShopType }: { entryShopType?: Id }) {
  const { close, replace } = useScreen()
  // Asked for once on opening. Until the answer is there `hotline` is undefined, and the dialog's
  // title leaves out the number.
  const platform = useLoad(() => RecruitmentApi.getPlatformIdSetInfo<{ hotline?: string }>(), [])
  const { hotline } = platform.data
  // One kind is always chosen, beginning with the trade area, so `enter` never lacks a type.
  const [type, choose] = useState<number>(tradeArea)
  const isForHome = int(entryShopType) === FOR_HOME_SERVICES
  const call = () => {
    // The reload can't help this press: the call below still gets the `hotline` of the current
    // render.
    if (!hotline) platform.reload() // for the next press
    playReallyCall(hotline)
  }
  // The form takes the place of the choice, so going back from it doesn't lead here again. The
  // chosen kind arrives there as `type` and sets the form's `entry_type`.
  const enter = () => replace(isForHome ? 'ReachHomeStoryEntry' : 'StoreEntry', { type })

  // `modalVisible` is fixed, so the dialog closes only with the page. Calling leaves it open,
  // which allows another try when there was no number yet.
  return (
    <View style={styles.page}>
      <View style={styles.box}>
        <Text role="heading" style={look.heading}>
          {t('storeEntrySelect')}
        </Text>
        <View role="radiogroup" style={styles.kinds}>
          {(isForHome ? HOME_SERVICES : SHOPS).map(({ kind, title, about, picture }) => (
            <Pressable
              key={kind}
              role="radio"
              aria-checked={kind === type}
              style={styles.kind}
              onPress={() => choose(kind)}
            >
              <Icon
                picture={`/LocalECommerce/user/${picture}${kind === type ? 'Select' : 'NoSelect'}.png`}
                width={194}
              />
              {kind === type && <Icon picture="/MoxAdvertise/user/selectCircle.png" width={194} style={styles.ring} />}
              <Text style={[look.cardTitle, styles.words]}>{title}</Text>
              <Text style={[look.hint, styles.words]}>{about}</Text>
            </Pressable>
          ))}
        </View>
        <GuardedButton title={t('sure')} uploadTo={enter} />
      </View>
      <ConfirmDialog
        modalVisible
        title={`暂不支持自行入驻，请联系客服协助入驻${hotline ? `，客服电话：${hotline}` : ''}`}
        cancleText="再看看"
        sureText="联系客服"
        clickCancel={close}
        clickSure={call}
      />
    </View>
  )
}

/**
 * `ring` is taken out of the flow so that it lies over the picture of the chosen kind, which has
 * the same width, and doesn't push the words down.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', padding: SW(30), backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  box: {
    alignItems: 'center',
    gap: SH(40),
    paddingVertical: SH(40),
    paddingHorizontal: SW(30),
    borderRadius: SW(16),
    backgroundColor: color.white,
  },
  kinds: { flexDirection: 'row', gap: SW(30) },
  kind: { flex: 1, alignItems: 'center', gap: SH(16) },
  ring: { position: 'absolute' },
  words: { textAlign: 'center' },
})
