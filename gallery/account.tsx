import { ApiEnvironmentDialog as Environments } from '../src/Views/Home/account/ApiEnvironmentDialog'
import { Opener } from './Opener'

export const ApiEnvironmentDialog = () => (
  <Opener>{(isOpen, close) => isOpen && <Environments clickCancel={() => close()} />}</Opener>
)
