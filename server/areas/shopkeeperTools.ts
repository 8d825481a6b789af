// What helps shopkeepers recommend the region: boards, texts, goods and posters.
import { HomeApi } from '@/api/HomeApi'
import { IncomeState } from '@/utils/numberings'
import { pageOf, Refusal, serveUser } from '../answers'
import '../state/colleagues'
import { inviteesOf } from '../state/invitees'
import { sumOf, yuanText } from '../money'
import { bannerPicture } from '../pictures/photo'
import { goodsOnSale } from '../records/goods'
import { goodsDetail } from '../records/goodsDetail'
import { authorRecord } from '../records/people'
import { platformFor } from '../records/platforms'
import { manual, shareTexts } from '../records/shopkeeperTexts'
import { byId, region } from '../region'
import type { User } from '../region/users'
import { isLeader, isShopkeeper, membersOf } from '../state/shopkeepers'
import { incomesOf } from '../state/wallet'
import { timesShared } from './share'

/**
 * Serves the boards that rank shopkeepers, the texts and manual that help them, the goods to
 * promote and the poster templates. serveBoard registers one handler for each board from an
 * operation, the field that carries the figure, a function that measures one person and,
 * optionally, one that tells whose measures are added up. The team boards for money, sharing and
 * inviting use the same measures as the personal ones and differ by passing teamOf. Ranks are
 * worked out afresh on each request.
 */
const earnedByGuests = (user: User) =>
  sumOf(
    incomesOf(user).filter(({ from, state }) => from?.as === 'guest' && state !== IncomeState.refunded),
    ({ cents }) => cents,
  )
const timesInvited = (user: User) => inviteesOf(user).length

/** A leader stands for the whole team. */
const teamOf = (leader: User) => [leader, ...membersOf(leader)]
/**
 * Both the default side and the mark of a personal board: serveBoard compares against this very
 * function, so another one with the same result would turn the board into one for leaders.
 */
const alone = (user: User) => [user]

/** A board ranks all who may see it by what they, or their teams, have reached. */
function serveBoard(
  operation: typeof HomeApi.moneyTopList,
  figure: 'money' | 'share_num' | 'invite_num' | 'team_man_num',
  reachedBy: (user: User) => number,
  sideOf = alone,
) {
  const isOnBoard = sideOf === alone ? isShopkeeper : isLeader
  serveUser(operation, ({ page, limit }, user) => {
    if (!isOnBoard(user)) throw new Refusal(2000, sideOf === alone ? '您还不是掌柜' : '您还没有自己的团队')
    // filter() and map() make new arrays, so sorting leaves region.people alone. Equal figures
    // keep the order of region.people and still get different ranks: 5, 3 and 3 become ranks 1, 2
    // and 3. Money is added and compared in cents and turned into text only in the finished row.
    const rows = region.people
      .filter(isOnBoard)
      .map((one) => ({ one, reached: sumOf(sideOf(one), reachedBy) }))
      .sort((a, b) => b.reached - a.reached)
      .map(({ one, reached }, i) => ({
        user_id: one.id,
        user_rank: i + 1,
        user_pic: authorRecord(one.id).user_pic,
        shopkeeper_name: one.nickname,
        [figure]: figure === 'money' ? yuanText(reached) : reached,
      }))
    // The user's own row is sought among all rows before paging, so someone ranked 40th still gets
    // their rank along with the first page.
    return pageOf(rows, page, limit, { login_user: rows.find(({ user_id }) => user_id === user.id) }).asData
  })
}

serveBoard(HomeApi.moneyTopList, 'money', earnedByGuests)
serveBoard(HomeApi.shareTopList, 'share_num', timesShared)
serveBoard(HomeApi.inviteTopList, 'invite_num', timesInvited)
// teamOf includes the leader: one who earned 300 with two members at 200 and 100 is ranked by 600.
serveBoard(HomeApi.teamMoneyTopList, 'money', earnedByGuests, teamOf)
serveBoard(HomeApi.teamShareTopList, 'share_num', timesShared, teamOf)
serveBoard(HomeApi.teamInviteTopList, 'invite_num', timesInvited, teamOf)
// Each member counts 1 and the leader is left out, so a leader with four members reaches 4, where
// teamOf would give 5.
serveBoard(HomeApi.teamManTopList, 'team_man_num', () => 1, membersOf)

serveUser(HomeApi.getShareCopyList, ({ page, limit }) => pageOf(shareTexts, page, limit))

// Only the platform's own staff ever see how often a text is copied.
serveUser(HomeApi.copyShareCopy, ({ id }) => void byId(shareTexts, id))

serveUser(HomeApi.getShopkeeperManualInfo, () => ({ content: manual }))

/** Crowdfunding has a page of its own. */
const promoted = () => goodsOnSale().filter(({ id, activity }) => id % 6 === 4 && activity?.kind !== 'crowdfunding')

serveUser(HomeApi.getShopkeeperGoodsList, ({ page, limit }, user) =>
  pageOf(
    promoted().map((goods) => ({ ...goodsDetail(goods, user), shopkeeper_show_title: '推广预计赚' })),
    page,
    limit,
  ),
)

const POSTER = [646, 676]

serveUser(HomeApi.getSpreadTemplateList, ({ page, limit }, user, { platformId }) => {
  const { id, name } = platformFor(platformId)
  const { user_pic, user_name } = authorRecord(user.id)
  const posters = region.banners.filter(({ on }) => on === '推广海报')
  // The user's and the platform's details are the same on every template; only the id and the
  // background come from the poster.
  const templates = posters.map((poster) => ({
    id: poster.id,
    background_cover: bannerPicture(poster.id, POSTER),
    user_pic,
    username: user_name,
    logo: '/ovani/icon/home/logo.png',
    platform_name: name,
    content: '“Ovani”让本地生活更方便',
    platform_id: id,
    shopkeeper_id: user.id,
  }))
  return pageOf(templates, page, limit)
})
