import { ConfirmDialog as Confirm } from '../src/components/dialogs/ConfirmDialog'
import { OptionSheet as Options } from '../src/components/dialogs/OptionSheet'
import { Opener } from './Opener'

export const ConfirmDialog = () => (
  <Opener>
    {(isOpen, close) => (
      <Confirm
        modalVisible={isOpen}
        title="是否确认收货？"
        clickSure={() => close('是')}
        clickCancel={() => close('否')}
      />
    )}
  </Opener>
)

const PHOTO = [
  { id: 1, name: '拍照' },
  { id: 2, name: '从相册选择' },
]
export const OptionSheet = () => (
  <Opener>
    {(isOpen, close) => (
      <Options modalVisible={isOpen} list={PHOTO} handleClickOpt={close} handleClickCancel={() => close()} />
    )}
  </Opener>
)
