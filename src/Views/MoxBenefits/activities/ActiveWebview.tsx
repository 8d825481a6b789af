import { useState } from 'react'
import { BenefitsApi } from '@/api/BenefitsApi'
import { Page } from '@/components/basics/Page'
import { jumpDirection, type JumpRecord } from '@/components/links/LinkDispatcher'
import { positionNow } from '@/components/place/position'
import { withFields } from '@/components/share/prepareShare'
import { loadShareDomain } from '@/components/share/shareDomain'
import { PosterKind } from '@/components/share/SharePoster/kinds'
import { openShareSheet } from '@/components/share/ShareSheet'
import { useAction } from '@/hooks/useAction'
import { useLoad } from '@/hooks/useLoad'
import { useOnReturn, useScreen } from '@/hooks/useScreen'
import { useShellTitle } from '@/hooks/useShellTitle'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { useAppState } from '@/store/useAppState'
import { BenefitActivity, ShareTitleKind, ShareTokenModule } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'
import { GamePage } from './GamePage'

interface Params {
  /** A `BenefitActivity`. */
  type?: Id
  /** Of whoever has shared the game. */
  log_id?: Id
  /** The coupon that is given away on a page of type 4. */
  give_coupon_id?: Id
}

/** On the website of the activities, which holds the games themselves. */
const PAGES: Record<number, string> = {
  [BenefitActivity.luckyBag]: 'LuckyBag',
  [BenefitActivity.goldenEggs]: 'smashingGoldenEggs',
  [BenefitActivity.wheel]: 'bigTurntable',
  [BenefitActivity.couponSharing]: 'couponSharing',
}

/** What the page tells of its activity, for the title and for who shares it. */
interface Told {
  title?: string
  info?: { activity_name?: string; share_cover?: string; start_end_time?: string; join_num?: Id }
}

interface Parameter extends Told {
  activity_id?: Id
  prize_id?: Id
  data?: JumpRecord
  routerName?: string
  params?: object
  methods?: string
}

/** The page's own words: nobody has checked them. */
type Jump = (route: string, params?: object) => void

const { navigate, open, push } = NavigationService
const INVITATION = '我正在Ovaniapp参与抽奖，来帮我助力一下吧'
const LOGIN_DELAY = 500

export default function ActiveWebview({ type, log_id, give_coupon_id }: Params) {
  const site = useLoad(loadShareDomain, [])
  const base = useAppState(({ LoginReducer }) => LoginReducer.shareActivityLink)
  const user = useAppState(({ LoginReducer }) => LoginReducer.appUserInfo)
  const [told, setTold] = useState<Told>({})
  const [visit, setVisit] = useState(0)
  const screen = useScreen()
  const act = useAction()
  useShellTitle(told.title)
  const reload = () => setVisit((last) => last + 1)
  useOnReturn(reload) // what was claimed or exchanged meanwhile is no longer on offer

  // The shops' links to a given coupon name no type.
  const activity_type = int(type) || (give_coupon_id ? BenefitActivity.couponSharing : 0)
  const page = PAGES[activity_type] ?? ''

  function share(activity_id?: Id, sharedType?: Id) {
    const { activity_name, share_cover, start_end_time, join_num } = told.info ?? {}
    const opened = activity_type === BenefitActivity.couponSharing ? activity_type : sharedType
    act(
      () => BenefitsApi.addShareLog<{ log_id: Id }>({ activity_id, activity_type: sharedType }),
      ({ data }) =>
        openShareSheet({
          title: activity_name ? `我正在参与${activity_name}，来帮助力一下吧` : INVITATION,
          des: INVITATION,
          imgPath: share_cover,
          linkUrl: withFields(page, { give_coupon_id, log_id: data.log_id, type: opened }),
          share_module: ShareTitleKind.benefits,
          tokenParameter: { jump_id: activity_id, module_type: ShareTokenModule.activity },
          posterData: { type: PosterKind.activity, activity_name, share_cover, start_end_time, join_num },
        }),
    )
  }

  const jumps: Record<string, Jump> = {
    navigate: open,
    push: push as Jump,
    replace: screen.replace as Jump,
    goBack: screen.close,
  }

  const deeds: Record<string, (parameter: Parameter, activity_type?: Id) => unknown> = {
    share: ({ activity_id }, sharedType) => share(activity_id, sharedType),
    exchange: ({ activity_id }) => navigate('BenefitsRedeem', { activity_type, activity_id }),
    receive: ({ prize_id }) => navigate('ConfirmOrder', { isReceive: 1, id: prize_id }),
    leave: screen.close,
    myprize: ({ activity_id }) => navigate('BenefitsRedeem', { activity_type, activity_id, isMy: 1 }),
    clickSwiper: ({ data }) => data && jumpDirection(data),
    setTitle: ({ title, info }) => setTold({ title, info }),
    jumpPage: ({ routerName = '', params, methods = 'navigate' }) =>
      Object.hasOwn(jumps, methods) && jumps[methods](routerName, params),
  }

  /** What makes no sense changes nothing, nor does a late message, once another screen lies above. */
  function hear(text: string) {
    if (!screen.isOnTop()) return
    try {
      const { eventName, parameter, activity_type } = JSON.parse(text)
      if (Object.hasOwn(deeds, eventName)) deeds[eventName](parameter ?? {}, activity_type)
    } catch (error) {
      console.warn(error)
    }
  }

  function turnAway() {
    toast('请您先登录再来访问此页面~')
    setTimeout(() => {
      const instead = NavigationService.openScreens().at(-1)
      if (screen.isOnTop()) screen.replace('HomeLogin', { source_page_title_login: '活动', instead })
    }, LOGIN_DELAY)
  }

  if (site.state !== 'ready') return <Page {...site.page} />
  return (
    <GamePage
      key={visit}
      url={base + withFields(page, { give_coupon_id, log_id: log_id || undefined })}
      base={base}
      greeting={
        user?.user_token
          ? { token: user.user_token, ...positionNow(), platformId: user.present_platform_id, where: 'OvaniApp' }
          : undefined
      }
      hear={hear}
      onLoad={() => user?.user_token || turnAway()}
      reload={reload}
    />
  )
}
