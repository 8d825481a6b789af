import { RecruitmentApi } from '@/api/RecruitmentApi'
import { useAction } from '@/hooks/useAction'
import { useLoad } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { ActsAs, Review } from '@/utils/numberings'
import { int, isOne, type Id } from '@/utils/values'
import { openOwnResume } from '../components/openOwnResume'
import type { Recruit } from '../components/useRecruitIdentity'
import { useSwitchIdentity } from '../components/useSwitchIdentity'
import { Banner, Centre, menuEntry } from './Centre'
import { useEntrance } from './useEntrance'

const { navigate } = NavigationService

interface Seeker {
  user_id: Id
  user_name: string
  user_pic: string
}

interface Counts {
  get_audition_num: Id
  collect_position: Id
  follow_me: Id
  see_me: Id
}

const MENU = [
  menuEntry('投递记录', 'toudijilu', () => navigate('AdvertiseHistory')),
  menuEntry('职位浏览', 'zhiweiliulan', () => navigate('AdvertisePositionView')),
  menuEntry('关注企业', 'guanzhuqiye', () => navigate('AdvertiseFocusCompany')),
  menuEntry('兼职管理', 'jianzhiguanli', () => navigate('AdvertiseQuickJobMan')),
  menuEntry('招聘零工', 'zhaopinlingong', () => navigate('AdvertiseQuickRecruitment')),
]

/** Asks for its own records while the identity is still on its way: most people here look for work. */
export function SeekerCentre({ identity, user, ...recruit }: Recruit) {
  const me = useLoad(() => RecruitmentApi.userDetail<Seeker>(), [])
  const counts = useLoad(() => RecruitmentApi.userNumDetail<Counts>(), [])
  const reload = () => {
    recruit.reload()
    me.reload()
    counts.reload()
  }

  const act = useAction()
  const openResume = (isScroll: boolean) => act(() => openOwnResume(isScroll))
  const enter = useEntrance(identity.data)
  const switchIdentity = useSwitchIdentity(reload)
  const isApproved = int(identity.data.examine_status) === Review.approved

  return (
    <Centre
      identity={identity}
      records={[me, counts]}
      reload={reload}
      picture={me.data.user_pic}
      name={me.data.user_name}
      badge={isOne(identity.data.is_auth) && { picture: '/common/realName.png', 'aria-label': '已实名' }}
      line={me.data.user_id && `ID:${me.data.user_id}`}
      completion={{ title: '简历完善度', ratio: user.resume_completion_ratio, improve: () => openResume(true) }}
      counters={[
        ['收到面试', counts.data.get_audition_num, () => navigate('AdvertiseInterview')],
        ['职位收藏', counts.data.collect_position, () => navigate('AdvertiseJobCollect')],
        ['关注我的', counts.data.follow_me, () => navigate('AdvertiseAttend', { type: 1 })],
        ['谁看过我', counts.data.see_me, () => navigate('AdvertiseAttend', { type: 2 })],
      ]}
      banner={
        identity.state === 'ready' && (
          <Banner title={t('enterpriseSettlement')} line="轻松招人" action="立即入驻" onPress={enter} />
        )
      }
      menu={[menuEntry(t('myResume'), 'my_resume', () => openResume(false)), ...MENU]}
      others={isApproved ? [menuEntry('切换身份', 'qiehuanshenfen', () => switchIdentity(ActsAs.employer))] : []}
    />
  )
}
