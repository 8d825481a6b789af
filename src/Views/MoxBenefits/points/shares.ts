/*
 * Works out where a recommended entry leads, both inside the app and as a link for others.
 * `targetOf` looks the entry up in `targets` and builds its `Target`; `openEntry` uses the `open`
 * of that, and `shareEntry` hands the rest to the share sheet. A new kind of entry therefore needs
 * one more item in the map, and both ways follow.
 */
import { openHouse } from '@/components/cards/openHouse'
import { openShareSheet } from '@/components/share/ShareSheet'
import { NavigationService } from '@/router/NavigationService'
import {
  convert,
  HouseRouteKind,
  HouseServerKind,
  NewsType,
  ShareTitleKind,
  ShareTokenModule,
} from '@/utils/numberings'
import { SharePaths } from '@/utils/SharePaths'
import { int, type Id } from '@/utils/values'

/** What the platform recommends for sharing, with what that has brought the user. */
export interface ShareEntry {
  /**
   * The recommendation's own id, sent as `share_link_id`. The record that it points to is
   * `detail_id`, sent as `jump_id`.
   */
  id: Id
  share_type: Id
  /** Among what is shared of the recruitment: 1 a company, 2 a job. */
  job_type?: Id
  /** The job's `JobKind`. */
  position_type?: Id
  /** A `NewsType`. */
  news_type?: Id
  /** A `HouseServerKind`. */
  house_type?: Id
  /** The shared record's own. */
  detail_id: Id
  share_title: string
  share_cover?: string
  share_num: Id
  /** How many neighbours have opened the user's link. */
  read_num: Id
  my_integral_num: Id
}

/**
 * Page and link are built from the same entry, so that both lead to the same record.
 */
interface Target {
  open(): void
  linkUrl: string
  /** A `ShareTitleKind`. */
  share_module: number
  /** A `ShareTokenModule`. */
  module_type?: number
}

/**
 * Taken off their objects, so both are called without a `this`.
 */
const { navigate } = NavigationService
const { getPath } = SharePaths

/** By the `share_type`, and for the recruitment by the `job_type` after it. */
const targets = new Map<string, (entry: ShareEntry) => Target | undefined>([
  [
    '1.1',
    ({ detail_id: company_id }) => ({
      // Renaming `detail_id` in the parameter gives the shorthand the key that this page and its
      // link use.
      open: () => navigate('AdvertiseCompanyDetail', { company_id }),
      linkUrl: getPath(14, { company_id }),
      share_module: ShareTitleKind.jobs,
      module_type: ShareTokenModule.company,
    }),
  ],
  [
    '1.2',
    ({ detail_id: job_id, position_type: type }) => ({
      open: () => navigate('AdvertiseJobDetail', { job_id, type }),
      linkUrl: getPath(13, { job_id, type }),
      share_module: ShareTitleKind.jobs,
      module_type: ShareTokenModule.job,
    }),
  ],
  [
    '2',
    ({ detail_id: id }) => ({
      // The page takes the id as `discuss_id`, the link as plain `id`.
      open: () => navigate('ArticleDetail', { discuss_id: id }),
      linkUrl: getPath(3, { id }),
      share_module: ShareTitleKind.circle,
      module_type: ShareTokenModule.circlePost,
    }),
  ],
  [
    '3',
    ({ detail_id: id, news_type: type }) => ({
      open: () => navigate('InformationDetail', { id, type }),
      linkUrl: getPath(1, { id, type, is_interaction: 2 }),
      share_module: int(type) === NewsType.article ? ShareTitleKind.news : ShareTitleKind.release,
      module_type: ShareTokenModule.news,
    }),
  ],
  [
    '4',
    ({ detail_id: id, house_type }) => {
      // If this comes out undefined, so does the target, and `openEntry` does nothing.
      const type = convert(house_type, HouseServerKind, HouseRouteKind)
      return (
        type && {
          open: () => openHouse({ id }, type),
          linkUrl: type === HouseRouteKind.newDevelopment ? getPath(9, { id }) : getPath(8, { id, type }),
          share_module: ShareTitleKind.house,
          module_type: convert(house_type, HouseServerKind, ShareTokenModule),
        }
      )
    },
  ],
])

/**
 * Tries the pair first, then the `share_type` alone. Types 1 and 2 give '1.2', a job; type 3
 * without a `job_type` gives '3.undefined', which misses, and then finds '3'. Type 1 with an
 * unknown `job_type` misses both times and has no target.
 */
function targetOf(entry: ShareEntry) {
  const { share_type, job_type } = entry
  return (targets.get(`${share_type}.${job_type}`) ?? targets.get(String(share_type)))?.(entry)
}

export const openEntry = (entry: ShareEntry) => targetOf(entry)?.open()

export function shareEntry(entry: ShareEntry, shareSuccess: () => void) {
  // The empty object keeps the destructuring from throwing when there is no target; the sheet
  // opens even then.
  const { linkUrl = '', share_module, module_type } = targetOf(entry) ?? {}
  openShareSheet(
    {
      title: entry.share_title,
      des: '我发现了一个好东西，一起来看看吧~',
      linkUrl,
      share_module,
      tokenParameter: { jump_id: entry.detail_id, module_type },
      share_link_id: entry.id,
      notShow: 8,
    },
    { shareSuccess },
  )
}
