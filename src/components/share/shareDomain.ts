import { CommonApi } from '../../api/CommonApi'
import { AppActions } from '../../store/AppActions'
import { AppStore } from '../../store/AppStore'

/** Asks where the shared pages lie now. */
export const loadShareDomain = () =>
  CommonApi.getShareDomain<{ domain_url: string }>()
    .then(({ code, data }) => code === 200 && AppStore.dispatch(AppActions.setShareDomainUrl(data.domain_url)))
    .catch(() => {}) // the last known domain stays
