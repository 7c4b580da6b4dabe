import 'expo' // keeps screens that load at their first use working in the built browser app
import { registerRootComponent } from 'expo'
import { App } from '@/app/App'

registerRootComponent(App)
