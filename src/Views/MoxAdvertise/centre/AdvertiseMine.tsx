import { UserCentre } from '@/components/basics/Profile'
import { ActsAs, Review } from '@/utils/numberings'
import { int } from '@/utils/values'
import { RecruitBottomBar } from '../components/RecruitBottomBar'
import { useRecruitIdentity, type RecruitIdentity } from '../components/useRecruitIdentity'
import { EmployerCentre } from './EmployerCentre'
import { SeekerCentre } from './SeekerCentre'

/** Until they are approved, employers get the seekers' face, whatever they act as. */
const isEmployerFace = ({ current_identity, examine_status }: Partial<RecruitIdentity>) =>
  int(current_identity) === ActsAs.employer && ![Review.waiting, Review.refused].includes(int(examine_status))

export default function AdvertiseMine() {
  const recruit = useRecruitIdentity({ needsLogin: true })
  const Face = isEmployerFace(recruit.identity.data) ? EmployerCentre : SeekerCentre
  return (
    <UserCentre>
      <Face {...recruit} />
      <RecruitBottomBar bottomData={recruit.menu} route="AdvertiseMine" />
    </UserCentre>
  )
}
