import { type ComponentType, useState } from 'react'
import { StyleSheet } from 'react-native'
import { LayerHost } from '@/components/Layer'
import { Scaffold } from '@/components/Scaffold'
import { StatefulContainer } from '@/components/StatefulContainer'
import type { ScreenProps } from '@/core/navigation'
import { logger } from '@/platform/logger'
import { colors } from '@/res'
import { screenLoaders } from './routes'
import { UnbuiltScreen } from './UnbuiltScreen'

type Screen = ComponentType<ScreenProps>

const loadedScreens = new Map<string, Screen>()

async function loadScreen(name: string): Promise<Screen> {
  const screen = (await screenLoaders.get(name)!()).STACK_CONFIG.component
  loadedScreens.set(name, screen)
  return screen
}

/** Makes the next screen open at once. Whatever keeps it from loading now is told when it is opened. */
export function preloadScreen(name: string) {
  loadScreen(name).catch(() => {})
}

/** Every route of the stack: its code arrives when it is first opened; from then on it is there at once. */
export function RouteScreen(props: ScreenProps) {
  return (
    <LayerHost style={styles.screen}>
      {screenLoaders.has(props.route.name) ? <LoadedScreen {...props} /> : <UnbuiltScreen name={props.route.name} />}
    </LayerHost>
  )
}

function LoadedScreen(props: ScreenProps) {
  const { name } = props.route
  const [isFailed, setIsFailed] = useState(false)
  const [Screen, setScreen] = useState(() => {
    load()
    return loadedScreens.get(name)
  })

  function load() {
    if (loadedScreens.has(name)) return
    loadScreen(name).then(
      (screen) => setScreen(() => screen),
      (error) => {
        logger('RouteScreen', `${name} did not load`, error)
        setIsFailed(true)
      },
    )
  }

  const retry = () => {
    setIsFailed(false)
    load()
  }
  if (Screen) return <Screen {...props} />
  return isFailed ? (
    <Scaffold>
      <StatefulContainer type="error" onErrorPress={retry} />
    </Scaffold>
  ) : null
}

const styles = StyleSheet.create({ screen: { backgroundColor: colors.white } })
