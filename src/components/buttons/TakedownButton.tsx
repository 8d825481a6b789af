/*
 * Draws a floating button for administrators and, after a confirmation, sends the take-down
 * request that fits the record on the page. Two gates come first: the outer component needs a
 * login token from the store, the inner one an answer from the server that the user is an
 * administrator. A press finds the request by `module_type` in a table and opens a popup, and only
 * the popup's second button sends it. An answer or a refusal closes the popup, while a failure
 * without a refusal is told without closing it.
 */
import { StyleSheet } from 'react-native'
import { CarpoolApi } from '@/api/CarpoolApi'
import { quietly, tellFailure } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { CommonApi } from '@/api/CommonApi'
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { FamilyShopManageApi } from '@/api/FamilyShopManageApi'
import { GroupApi } from '@/api/GroupApi'
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { LocalInformationApi } from '@/api/LocalInformationApi'
import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { SecondHandApi } from '@/api/SecondHandApi'
import { ShopManageApi } from '@/api/ShopManageApi'
import { useAction } from '@/hooks/useAction'
import { useLoad } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { $popRef, toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { useAppState } from '@/store/useAppState'
import { look } from '@/styles'
import { TakedownModule, type ValueOf } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, isOne, type Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { Icon } from '../media/Picture'

/**
 * One shape for the whole table, so that the button can call an entry without knowing which. The
 * second argument is read by the house entry alone.
 */
type Call = (id: Id, house_type?: Id) => Promise<Answer>

/** Taken down, as opposed to deleted by its author. */
const status = 2

/**
 * The requests differ in the name under which they expect the id, such as `discuss_id`, `job_id`
 * or `goods_id`, so each entry maps it itself. The annotation makes a lookup by number possibly
 * undefined, which is why `ask` tests the result, while `satisfies` checks the entries against the
 * values of `TakedownModule`.
 */
const CALLS: Partial<Record<number, Call>> = {
  [TakedownModule.news]: (id) => LocalInformationApi.delNews({ id, status }),
  [TakedownModule.circlePost]: (discuss_id) => GroupApi.delTiding({ discuss_id, status }),
  [TakedownModule.secondHand]: (id) => SecondHandApi.delMyPublish({ id, status }),
  [TakedownModule.job]: (job_id) => RecruitmentApi.delJob({ job_id, status }),
  // The house's kind travels as `type`, and is undefined if the page gives no `house_type`.
  [TakedownModule.house]: (id, type) => HouseAgencyApi.delMyHouse({ id, type, status }),
  [TakedownModule.goods]: (goods_id) => ShopManageApi.setShopGoods({ goods_id, status }),
  [TakedownModule.homeService]: (service_id) => FamilyShopManageApi.setShopService({ service_id, status }),
  [TakedownModule.consulting]: (id) => ProfessionalServicesApi.delPublishService({ id, status }),
  [TakedownModule.errandRoute]: (id) => DeliverOrderApi.delRouteLine({ id, status }),
  [TakedownModule.carpool]: (id) => CarpoolApi.delUserPublish({ id, status }),
  [TakedownModule.resume]: (resume_id) => RecruitmentApi.delMyResume({ resume_id, status }),
  [TakedownModule.development]: (id) => ProfessionalServicesApi.delDevScience({ id, status }),
  [TakedownModule.expert]: (id) => ProfessionalServicesApi.delExpert({ id, status }),
} satisfies Record<ValueOf<typeof TakedownModule>, Call>

interface Props {
  /** A `TakedownModule`. */
  module_type: Id
  /**
   * May be missing; a press then does nothing.
   */
  id?: Id
  /** For houses: a `HouseListKind`. */
  house_type?: Id
}

/** Lets an administrator take what a page shows off the platform. It floats over the page, whose last child it is. */
export function TakedownButton(props: Props) {
  const token = useAppState(({ LoginReducer }) => LoginReducer.appUserInfo?.user_token)
  // The key remounts `ForUser` when the token changes. Without it the answer loaded for one user
  // would stay in place for the next, since the load below has no dependencies.
  return token ? <ForUser key={token} {...props} /> : null
}

function ForUser({ module_type, id, house_type }: Props) {
  const user = useLoad(() => quietly(() => CommonApi.userInfo<{ is_admin: Id }>({})), [])
  const act = useAction()
  // Stands after the hooks, because React needs the same hooks to run on every render.
  if (!isOne(user.data.is_admin)) return null

  function ask() {
    // 0 is a valid id and goes on; undefined and an empty string stop here, before any popup
    // opens.
    if (!id && id !== 0) return
    const call = CALLS[int(module_type)]
    if (!call) return console.warn(`Nothing can be taken down for module_type ${module_type}`)
    // Uses `close`, which is declared further down. That works because this runs on a press in the
    // popup, when `show` has already returned.
    const takeDown = () =>
      act(
        () => call(id, house_type),
        ({ msg }) => {
          // The popup goes first, then the server's message appears with a request to refresh, as
          // nothing here reloads the page.
          close()
          toast(`${msg}，请自行刷新数据~`)
        },
        (refusal) => (refusal ? close() : tellFailure()),
      )
    // Keeps the function that `show` returns, so that the outcome of the request can close the
    // popup later.
    const close = $popRef.show({
      title: '温馨提示',
      content: '您将执行下架操作，请再次确认该数据是否存在违规内容。',
      btn: [
        { text: '取消', onPress: $popRef.close },
        { text: '下架', style: 'active', onPress: takeDown },
      ],
    })
  }

  return (
    <Pressable role="button" hitSlop={SW(14)} style={styles.button} onPress={ask}>
      <Icon picture="/Phase2/common/IllegalOff.png" width={60} />
      <Text style={look.secondary}>{t('off')}</Text>
    </Pressable>
  )
}

/**
 * Absolute, so the button takes no room in the page's layout.
 */
const styles = StyleSheet.create({
  button: { position: 'absolute', top: SH(400), right: SW(30), alignItems: 'center', gap: SH(4) },
})
