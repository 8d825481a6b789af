import { NavigationService } from '@/router/NavigationService'
import { SearchModule } from '@/utils/numberings'

/** Through the home services. */
export const openSearch = () => NavigationService.navigate('SmSearch', { fromPage: SearchModule.homeServices })
