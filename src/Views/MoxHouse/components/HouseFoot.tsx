import { BenefitsApi } from '../../../api/BenefitsApi'
import { TakedownButton } from '../../../components/buttons/TakedownButton'
import { ChatFromType, openChat } from '../../../components/chat/openChat'
import type { ShareRecord } from '../../../components/share/prepareShare'
import { openShareSheet } from '../../../components/share/ShareSheet'
import { askLogin } from '../../../hooks/askLogin'
import { useAction } from '../../../hooks/useAction'
import { useToggle, type Held } from '../../../hooks/useToggle'
import { toast } from '../../../platform/overlays'
import {
  convert,
  HouseListKind,
  HouseRouteKind,
  HouseServerKind,
  ShareTitleKind,
  TakedownModule,
} from '../../../utils/numberings'
import { int, type Id } from '../../../utils/values'
import { HOUSES } from '../codes'
import { HouseDetailActionBar } from './HouseDetailActionBar'

/** The points for a share. */
const SHARED_HOUSE = { type: 19, target: 6 }

interface Props {
  id: Id
  /** Its `HouseRouteKind`. */
  kind: Id
  isReady: boolean
  house: Held<{ is_collect?: Id; phone?: string }>
  share: Omit<ShareRecord, 'share_module'>
  /** What a chat shows of it. */
  card: object
}

/** What can be done about a house, at the foot of its page. */
export function HouseFoot({ id, kind, isReady, house, share, card }: Props) {
  const act = useAction()
  const toggle = useToggle()
  const { collect, task } = HOUSES.get(int(kind)) ?? {}
  const house_type = convert(kind, HouseRouteKind, HouseServerKind)

  const shareSuccess = () =>
    void BenefitsApi.doTheTask({ ...SHARED_HOUSE, other_id: id, house_type: task }).catch(() => undefined)
  const customData = { ...card, houseType: house_type, type: int(kind), homeFromType: 6 }
  const chat = () =>
    act(async () => (await askLogin()) && openChat({ fromType: ChatFromType.house, id, customData, infoShow: true }))

  return (
    <>
      <HouseDetailActionBar
        isReady={isReady}
        report={{ id, house_type }}
        share={() => openShareSheet({ ...share, share_module: ShareTitleKind.house }, { shareSuccess })}
        is_collect={house.data.is_collect}
        collect={() =>
          collect &&
          toggle(
            house,
            'is_collect',
            () => collect({ id }),
            (_, { msg }) => house_type !== HouseServerKind.newDevelopment && toast(msg),
          )
        }
        chat={chat}
        phone={house.data.phone}
      />
      <TakedownButton
        id={id}
        module_type={TakedownModule.house}
        house_type={convert(kind, HouseRouteKind, HouseListKind)}
      />
    </>
  )
}
