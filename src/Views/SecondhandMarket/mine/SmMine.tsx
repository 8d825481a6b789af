/*
 * Draws the user's own second-hand centre: a profile, three counters and a menu that leads to the
 * collected posts, the user's own posts and the browsing log. One request feeds both the profile
 * and the counters, and the same load is handed to `CentreBody`, which wraps the menu.
 */
import { SecondHandApi } from '@/api/SecondHandApi'
import { CentreBody, CentreMenu } from '@/components/basics/CentreCard'
import { Counters, Profile, UserCentre } from '@/components/basics/Profile'
import { useLoad } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import type { Id } from '@/utils/values'
import { usePublishChooser } from '../components/usePublishChooser'

/**
 * Taken off the service, so the menu calls it without a receiver.
 */
const { navigate } = NavigationService

// prettier-ignore
const MENU = [
  { name: t('myCollect'), picture: '/scondHandMarket/myCollect.png', width: 32, height: 30, open: () => navigate('SmMyCollect') },
  { name: t('myRelease'), picture: '/scondHandMarket/myFabu.png', width: 32, height: 28, open: () => navigate('SmMyRelase') },
  { name: t('browerLog'), picture: '/scondHandMarket/myBrower.png', width: 32, height: 22, open: () => navigate('SmBrowsingLog') },
]

interface Seller {
  user_pic: string
  username: string
  phone: string
  gain_common_num: Id
  gain_collect_num: Id
  publish_num: Id
}

export default function SmMine() {
  usePublishChooser()
  const me = useLoad(() => SecondHandApi.userBaseInfo<Seller>(), [], { onReturn: true })
  // Read without waiting for the load, so the fields can be undefined at first, and the profile
  // and counters are drawn with that.
  const { user_pic, username, phone, gain_common_num, gain_collect_num, publish_num } = me.data
  return (
    <UserCentre>
      <Profile picture={user_pic} name={username} line={['用户联系电话:', phone]} />
      <Counters
        counters={[
          ['被评论', gain_common_num],
          ['被收藏', gain_collect_num],
          ['发布数量', publish_num],
        ]}
      />
      <CentreBody me={me}>
        <CentreMenu list={MENU} />
      </CentreBody>
    </UserCentre>
  )
}
