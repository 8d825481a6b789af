/*
 * Sets up `GigMarket` for quick jobs by giving it the request, the search bar and the card for a
 * job.
 */
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { JobCallCard } from '@/components/cards/JobCards'
import { ListSearchBar } from '../components/ListSearchBar'
import { GigMarket } from './GigMarket'

export default function AdvertiseJobQuick() {
  return (
    <GigMarket
      list={RecruitmentApi.quickList}
      drawSearch={(searchTo) => <ListSearchBar onSubmitEditingHandle={searchTo} />}
      JobCard={JobCallCard}
    />
  )
}
