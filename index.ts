import 'expo' // keeps screens that load at their first use working in the built browser app
import { registerRootComponent } from 'expo'
import { AppRegistry } from 'react-native'
import { loadDesk } from '@/platform/desk'
import { keepLaunchScreen } from '@/platform/lifecycle'
import { loadSharedScriptLater } from '@/platform/sharedScript'

keepLaunchScreen()
loadSharedScriptLater()
if (loadDesk) {
  void loadDesk().then(registerRootComponent)
} else {
  // Loaded only here: the page around the phone frame doesn't want a second app.
  const { App } = require('@/app/App') as typeof import('@/app/App')
  AppRegistry.registerComponent('Orvela', () => App) // the host application opens it by this name
  registerRootComponent(App) // and a browser at once
}
