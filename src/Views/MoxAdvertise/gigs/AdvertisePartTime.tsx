/*
 * Sets up `GigMarket` for part-time jobs and puts the recruiting bottom bar below it. The user's
 * role picks the menu in that bar and also decides where a press on it leads.
 */
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { SearchBar } from '@/components/bars/SearchBar'
import { NavigationService } from '@/router/NavigationService'
import type { MenuItem } from '@/store/menus'
import { useAppState } from '@/store/useAppState'
import { ResumeKind } from '@/utils/numberings'
import { JobListCard } from '../components/JobListCard'
import { RecruitBottomBar } from '../components/RecruitBottomBar'
import { useRecruitIdentity } from '../components/useRecruitIdentity'
import { GigMarket } from './GigMarket'

/**
 * Belongs to the menu of those who are no employers; an employer's press is not compared with it.
 */
const SEEK_WORK = 1

export default function AdvertisePartTime() {
  const { menu, isEmployer } = useRecruitIdentity()
  const menus = useAppState((state) => state.BottomTabReducer)
  // Reaches the bar only once `menu` is there, so the role has a say before an entry can be
  // pressed.
  const ownMenu = isEmployer ? menus.gigmarketBottomEnterpriseData : menus.gigmarketBottomPeopleData

  // The role is tested first: an employer goes to the recruitment screen whichever entry was
  // pressed.
  function publish({ id }: MenuItem) {
    if (isEmployer) NavigationService.navigate('AdvertiseRecruitment', { type: 3 })
    else if (id === SEEK_WORK) NavigationService.navigate('AdvertiseAddResumeWhite', { type: ResumeKind.quick })
    else NavigationService.navigate('AdvertiseRecruitment', { type: 6, userType: 1, activeIndex: 2 })
  }
  return (
    <>
      <GigMarket
        list={RecruitmentApi.partTimeListV2}
        drawSearch={(searchTo) => <SearchBar searchTo={searchTo} removeShadow />}
        JobCard={JobListCard}
        talentCard={{ btnType: 2, selectType: 2 }}
      />
      <RecruitBottomBar bottomData={menu && ownMenu} clickNav={publish} />
    </>
  )
}
