/*
 * Shows banners, a grid of four ways into the line and a paged list of recommended services.
 * Banners and grid are handed over as the header of the list rather than placed above it. Each way
 * carries its own `open`, so the grid just runs what was pressed. An `UPDATE_PAGE` event starts
 * the list anew and reloads the banners.
 */
import { StyleSheet, View } from 'react-native'
import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { LineHome } from '@/components/bars/LineHome'
import { SectionTitle } from '@/components/basics/SectionTitle'
import type { ProServiceItem } from '@/components/cards/ServiceItemCard'
import { NavGrid } from '@/components/feed/NavGrid'
import { Banners, useBanners } from '@/components/media/BannerSwiper'
import { useAppEvent } from '@/hooks/useAppEvent'
import { usePagedList } from '@/hooks/usePagedList'
import { NavigationService } from '@/router/NavigationService'
import { color } from '@/styles'
import { AppEvents } from '@/utils/AppEvents'
import { ProServiceType } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { ServiceRows } from '../components/CardRows'

const { navigate } = NavigationService

/**
 * The extra `open` travels with the item through `NavGrid` and comes back in its `onPress`.
 */
const way = (button_name: string, picture: string, open: () => void) => ({
  button_name,
  button_pic: `/ProfessionalServices/navbars/${picture}.png`,
  open,
})
/**
 * It returns a function because `way` wants something to run at the press. Navigating directly
 * would happen while `WAYS` is being built.
 */
const list = (service_type: number) => () => navigate('ProfessionalServicesLists', { service_type })

const WAYS = [
  way('咨询服务', 'consultingService', list(ProServiceType.consulting)),
  way('开发服务', 'developmentServices', list(ProServiceType.development)),
  way('科创服务', 'ScienceAndTechnologyInnovationService', list(ProServiceType.innovation)),
  way('专家智库', 'expertThinkTank', () => navigate('ListOfExpertThinkTanks')),
]

/** `bannerList`'s `type`. */
const BANNERS = 11

/** The home of the line: the ways to its experts, and what others ask them for. */
export default function ProfessionalServicesHome() {
  const banners = useBanners(BANNERS)
  // An `id` alone could stand for two services here. Service 7 of type 1 and service 7 of type 2
  // become '1 7' and '2 7', and the space keeps type 1 with id 17 apart from type 11 with id 7.
  const services = usePagedList(
    (page, limit) => ProfessionalServicesApi.serviceIndex<ProServiceItem[]>({ page, limit }),
    [],
    { id: (service) => `${service.service_type} ${service.id}` }, // each kind counts its own
  )
  // The two are loaded separately, so each has to be told.
  useAppEvent(AppEvents.UPDATE_PAGE, () => {
    services.restart()
    banners.reload()
  })

  return (
    <LineHome line="professional">
      <ServiceRows
        {...services}
        ListHeaderComponent={
          <View style={styles.head}>
            <Banners {...banners} />
            <NavGrid navList={WAYS} column={4} onPress={({ open }) => open()} />
            <SectionTitle leftTitle="热门推荐" />
          </View>
        }
      />
    </LineHome>
  )
}

const styles = StyleSheet.create({ head: { rowGap: SW(24), paddingTop: SW(10), backgroundColor: color.white } })
