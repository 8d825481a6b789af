import { useState } from 'react'
import { usePublishButton } from '@/hooks/usePublishButton'
import { NavigationService } from '@/router/NavigationService'
import { PublishMenu, type PublishEntry } from './PublishMenu'

const { navigate } = NavigationService

type Targets = Record<PublishEntry['id'], () => void>

const PUBLISH: Targets = {
  1: () => navigate('SmHome', { goods_type: 1, bottomMenuClickStatus: true }),
  2: () => navigate('AdvertiseSelect', {}),
  3: () => navigate('HousePublish'),
  4: () => navigate('CarpoolIndex', { isPublish: 1 }),
  5: () => navigate('Upload'),
  7: () => navigate('HouseRentPublish', { id: '' }),
  8: () => navigate('ReachHomeAddNeed'),
}

interface Props {
  /** For entries that lead elsewhere than on the home. */
  targets?: Partial<Targets>
}

/** The publish menu with the ways that its entries lead. The publish item of its screen's bar opens it. */
export function HomePublishMenu({ targets }: Props) {
  const [isOpen, setIsOpen] = useState(false)
  usePublishButton(() => setIsOpen(true))
  const choose = ({ id }: PublishEntry) => {
    setIsOpen(false)
    const open = targets?.[id] ?? PUBLISH[id]
    open()
  }
  return <PublishMenu visible={isOpen} handleClick={choose} requestClose={() => setIsOpen(false)} />
}
