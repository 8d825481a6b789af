import { use } from 'react'
import { NavigationService } from '../../../router/NavigationService'
import { IsOnTop } from '../../../router/screens'
import { AppActions } from '../../../store/AppActions'
import { AppStore } from '../../../store/AppStore'
import { PublishMenu, type PublishEntry } from './PublishMenu'

const { navigate } = NavigationService

type Targets = Record<PublishEntry['id'], () => void>

const PUBLISH: Targets = {
  1: () => navigate('SmHome', { isPublish: 1, goods_type: 1, bottomMenuClickStatus: true }),
  2: () => navigate('AdvertiseSelect', {}),
  3: () => navigate('HousePublish'),
  4: () => navigate('CarpoolIndex', { isPublish: 1 }),
  5: () => navigate('Upload'),
  7: () => navigate('HouseRentPublish', { id: '' }),
  8: () => navigate('ReachHomeAddNeed', { id: '' }),
}

interface Props {
  visible: boolean
  /** Those that lead elsewhere than from the home. */
  targets?: Partial<Targets>
  onClose?(): void
}

/** The publish menu with the ways that its entries lead, while its screen is on top. */
export function HomePublishMenu({ visible, targets, onClose }: Props) {
  const isOnTop = use(IsOnTop)
  const close = () => {
    onClose?.()
    AppStore.dispatch(AppActions.changeBmStatus(false))
  }
  const choose = ({ id }: PublishEntry) => {
    const open = targets?.[id] ?? PUBLISH[id]
    close()
    open()
  }
  return <PublishMenu visible={visible && isOnTop} handleClick={choose} requestClose={close} />
}
