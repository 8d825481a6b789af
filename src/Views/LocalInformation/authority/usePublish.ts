import { useRef } from 'react'
import { isLost, quietly } from '@/api/client/ApiClient'
import { LocalInformationApi } from '@/api/LocalInformationApi'
import type { NewsItem } from '@/components/cards/NewsItemCard'
import { confirm } from '@/components/dialogs/confirm'
import { rowsOf } from '@/hooks/rows'
import { GONE } from '@/hooks/useScreen'
import { int, type Id } from '@/utils/values'
import { askAccount } from './account'
import type { Release } from './Release'

/**
 * Gives the deed that publishes a release or what has been changed in one. However it ends, the next press brings no
 * second release.
 */
export function usePublish(id: Id) {
  /** The cover of a new one whose answer was lost. No other has it, so it tells whether that is out. */
  const lostCover = useRef('')

  async function add(release: Release) {
    if (lostCover.current) {
      const newest = await LocalInformationApi.governmentNoticeMagList<NewsItem[]>({ page: 1, limit: 10, keywords: '' })
      if (newest.code !== 200) return newest
      const known = rowsOf(newest).find((one) => (one.information_pic || one.cover_pic) === lostCover.current)
      if (known) return LocalInformationApi.editGovernmentNoticeMag({ ...release, id: known.id })
    }
    const answer = await LocalInformationApi.addGovernmentNoticeMag(release)
    if (isLost(answer)) lostCover.current = release.information_pic
    return answer
  }

  async function edit(release: Release) {
    const answer = await LocalInformationApi.editGovernmentNoticeMag({ ...release, id })
    if (answer.code !== GONE || !(await isGone(id))) return answer
    // Somebody has deleted it meanwhile, but not what is written here.
    return (await confirm('这条内容已不存在，是否重新发布？', { cancleText: '取消', sureText: '发布' })) && add(release)
  }

  return async (release: Release) => (await askAccount()) && (int(id) > 0 ? edit(release) : add(release))
}

const isGone = async (id: Id) =>
  (await quietly(() => LocalInformationApi.governmentNoticeMagDetail({ id })))?.code === GONE
