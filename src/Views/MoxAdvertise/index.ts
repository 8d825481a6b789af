export { CompanyCard, type CompanyListItem } from './components/CompanyCard'
export { TalentCard, type Talent } from './components/TalentCard'
export { deliverResume } from './jobDetail/deliverResume'
export { useInterviewInvite } from './components/useInterviewInvite'
