import { BenefitsApi } from '@/api/BenefitsApi'
import type { Answer } from '@/api/client/operation'
import { CommonApi } from '@/api/CommonApi'
import { settings } from '@/config/settings'
import type { LinkCard } from '@/platform/share/types'
import { AppStore } from '@/store/AppStore'
import { int, type Id } from '@/utils/values'
import { getShareTitle } from '../modules/ModuleHelpers'
import { ShareTitleKind, ShareTokenModule, titleModules } from '@/utils/numberings'
import type { PosterData } from './SharePoster/kinds'

/** What a screen shares. */
export interface ShareRecord {
  title?: string
  /** The server's words for the `share_module` take its place. */
  des?: string
  imgPath?: string
  /** A whole address, or with a `share_module` a path of `SharePaths`. */
  linkUrl: string
  /** A `ShareTitleKind`. Without one, the title, the description and the address stay as they are. */
  share_module?: number
  /** The path is one of the activity pages; those of the benefits always are. */
  useActivityLink?: boolean
  /** For shops and jobs: the title gets no module's name. */
  noProcessTitle?: boolean
  /** For jobs: the description and the address stay as they are. */
  noProcessDes?: boolean
  share_link_id?: Id
  /** Leaves out DingTalk and the poster. */
  notShow?: 8
  /** What a token points to: its id and its `ShareTokenModule`. */
  tokenParameter?: { jump_id?: Id; module_type?: number }
  /** Without it no poster is offered. */
  posterData?: PosterData
}

const login = () => AppStore.getState().LoginReducer

/** The card that goes to a channel, whose link tells who has shared it. A refused request only leaves out its part. */
export async function prepareShare(record: ShareRecord): Promise<LinkCard> {
  const { share_link_id, tokenParameter: target } = record
  const share_module = record.share_module === ShareTitleKind.jobs && record.noProcessDes ? 0 : record.share_module
  const page = pageOf({ ...record, share_module })

  const [words, log, jobLog] = await Promise.all([
    dataOf(!!share_module && CommonApi.getShareKeywords<{ keywords: string }>({ share_module })),
    dataOf(
      !page.includes('log_id') &&
        BenefitsApi.addShareLog<{ log_id: Id }>({ activity_id: '', activity_type: '', share_link_id }),
    ),
    dataOf(
      target?.module_type === ShareTokenModule.job &&
        CommonApi.getAddShareLogId<{ share_log_id: Id }>({ job_id: target.jump_id }),
    ),
  ])

  return {
    title: titleOf(record),
    des: words?.keywords ?? record.des ?? 'Ovani服务分享描述',
    imgPath: record.imgPath || settings.sharePicture,
    linkUrl: withFields(page, {
      log_id: log?.log_id,
      share_link_id: int(share_link_id) ? share_link_id : undefined,
      platform_name: login().curPlatformName,
      platformid: login().appUserInfo?.present_platform_id,
      share_log_id: jobLog?.share_log_id,
    }),
  }
}

function titleOf({ title, share_module = 0, noProcessTitle }: ShareRecord) {
  const own = title ?? 'Ovani服务分享标题'
  const mayStay = share_module === ShareTitleKind.shops || share_module === ShareTitleKind.jobs
  const module = titleModules.get(share_module)
  return !module || (mayStay && noProcessTitle) ? own : getShareTitle(module, own)
}

function pageOf({ linkUrl, share_module, useActivityLink }: ShareRecord) {
  const { shareBaseLink, shareActivityLink } = login()
  if (!linkUrl) return shareBaseLink
  if (!share_module || /^https?:/i.test(linkUrl)) return linkUrl
  return (useActivityLink || share_module === ShareTitleKind.benefits ? shareActivityLink : shareBaseLink) + linkUrl
}

async function dataOf<Data>(asked: Promise<Answer<Data>> | false) {
  const answer = await asked
  return answer && answer.code === 200 ? answer.data : undefined
}

/** Those without a value are left out. */
export function withFields(page: string, fields: Record<string, Id | undefined>) {
  const query = Object.entries(fields).flatMap(([name, value]) =>
    value === undefined || value === null ? [] : `${name}=${encodeURIComponent(value)}`,
  )
  return page + (query.length ? (page.includes('?') ? '&' : '?') + query.join('&') : '')
}
