import { registerRootComponent } from 'expo'
import { AppRegistry } from 'react-native'
import { showFrame } from './src/app/frame'
import Root from './src/app/Root'

AppRegistry.registerComponent('ovaniApp', () => Root) // the name by which a phone's host project may start the app
if (!showFrame()) registerRootComponent(Root)
