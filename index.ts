import 'expo' // keeps screens that load at their first use working in the built browser app
import { registerRootComponent } from 'expo'
import { AppRegistry } from 'react-native'
import { Root } from '@/app/Root'
import { loadDesk } from '@/platform/desk'
import { keepLaunchScreen } from '@/platform/lifecycle'
import { loadSharedScriptLater } from '@/platform/sharedScript'

keepLaunchScreen()
loadSharedScriptLater()
if (loadDesk) {
  void loadDesk().then(registerRootComponent)
} else {
  AppRegistry.registerComponent('Orvela', () => Root) // the host application opens it by this name
  registerRootComponent(Root) // and a browser at once
  require('@/core/store/store') // reads the last run's state while the phone measures its screen
}
