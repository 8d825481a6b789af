import { Provider } from 'react-redux'
import '../api/client/ApiClient' // carries every operation
import { AppStore } from '../store/AppStore'
import { AlertHost } from './AlertHost'
import { ToastHost } from './ToastHost'
import { Welcome } from './Welcome'

export default function Root() {
  return (
    <Provider store={AppStore}>
      <Welcome />
      <AlertHost />
      <ToastHost />
    </Provider>
  )
}
