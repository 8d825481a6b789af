/*
 * Joins the action bar of a house's page with the takedown button, and prepares what sharing,
 * collecting and chatting need. The parts of the app number the kinds of houses differently, so
 * `kind` is converted for each of them. `HOUSES` supplies the operation that collects this kind
 * and the number under which its points are counted.
 */
import { BenefitsApi } from '@/api/BenefitsApi'
import { TakedownButton } from '@/components/buttons/TakedownButton'
import { HomeFromType } from '@/components/chat/openChat'
import type { ShareRecord } from '@/components/share/prepareShare'
import { PosterKind, type PosterData } from '@/components/share/SharePoster/kinds'
import { openShareSheet } from '@/components/share/ShareSheet'
import { useToggle, type Held } from '@/hooks/useToggle'
import { toast } from '@/platform/overlays'
import {
  convert,
  HouseListKind,
  HouseRouteKind,
  HouseServerKind,
  ShareTitleKind,
  ShareTokenModule,
  TakedownModule,
} from '@/utils/numberings'
import { int, type Id } from '@/utils/values'
import { HOUSES } from '../codes'
import { HouseDetailActionBar } from './HouseDetailActionBar'
import { useHouseChat } from './useHouseChat'

/** The points for a share. */
const SHARED_HOUSE = { type: 19, target: 6 }

/** What the pages of all houses know. */
interface House {
  title?: string
  covers?: string
  logo?: string
  intermediary_name?: string
  share_link_id?: Id
  is_collect?: Id
  phone?: string
}

interface Props {
  id: Id
  /** Its `HouseRouteKind`. */
  kind: Id
  isReady: boolean
  /**
   * The held record and not just its data, because `toggle` is given it together with the field
   * `is_collect`.
   */
  house: Held<House>
  /** What is shared of it besides. */
  share: Pick<ShareRecord, 'des' | 'linkUrl'>
  poster: PosterData
  /** What a chat shows of it. */
  card: object
}

/** What can be done about a house, at the foot of its page. */
export function HouseFoot({ id, kind, isReady, house, share, poster, card }: Props) {
  const openChat = useHouseChat()
  const toggle = useToggle()
  // A kind that is not in `HOUSES` leaves both undefined; pressing collect then does nothing.
  const { collect, logged } = HOUSES.get(int(kind)) ?? {}
  // Used for the report and the chat, and below to recognise a new development.
  const house_type = convert(kind, HouseRouteKind, HouseServerKind)

  const { title, covers, logo, intermediary_name, share_link_id, is_collect, phone } = house.data
  // `share` and `poster` are spread first, so the fields written after them win over fields of the
  // same name.
  const record: ShareRecord = {
    ...share,
    title,
    imgPath: covers,
    share_module: ShareTitleKind.house,
    share_link_id,
    tokenParameter: { jump_id: id, module_type: convert(kind, HouseRouteKind, ShareTokenModule) },
    posterData: {
      ...poster,
      type: PosterKind.house,
      typeSecond: 2,
      house_type: int(kind),
      logo,
      name: intermediary_name,
      covers,
    },
  }
  // Claims the points after a share. A failure is swallowed, since the share itself has already
  // succeeded and the user need not hear of it.
  const shareSuccess = () =>
    void BenefitsApi.doTheTask({ ...SHARED_HOUSE, other_id: id, house_type: logged }).catch(() => undefined)
  // Carries the kind in two numberings: `houseType` is the converted one, `type` the route's own.
  const customData = { ...card, houseType: house_type, type: int(kind), homeFromType: HomeFromType.house }

  // After collecting, the server's message is shown for each kind except a new development.
  return (
    <>
      <HouseDetailActionBar
        isReady={isReady}
        report={{ id, house_type }}
        share={() => openShareSheet(record, { shareSuccess })}
        is_collect={is_collect}
        collect={() =>
          collect &&
          toggle(
            house,
            'is_collect',
            () => collect({ id }),
            (_, { msg }) => house_type !== HouseServerKind.newDevelopment && toast(msg),
          )
        }
        chat={() => openChat({ id, customData, infoShow: true })}
        phone={phone}
      />
      <TakedownButton
        id={id}
        module_type={TakedownModule.house}
        house_type={convert(kind, HouseRouteKind, HouseListKind)}
      />
    </>
  )
}
