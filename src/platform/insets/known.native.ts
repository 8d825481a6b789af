import { TurboModuleRegistry, type TurboModule } from 'react-native'

interface WindowModule extends TurboModule {
  getConstants(): { initialWindowMetrics?: object | null }
}

/**
 * Android lays out the app's window while the script starts, and can't tell them before. The package that gives them to
 * the app asks only once, when it is loaded, so this asks the phone itself.
 */
export async function insetsKnown() {
  const window = TurboModuleRegistry.get<WindowModule>('RNCSafeAreaContext')
  for (let tries = 0; tries < 100 && !window?.getConstants().initialWindowMetrics; tries++)
    await new Promise((resolve) => setTimeout(resolve, 10))
}
