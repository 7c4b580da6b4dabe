import { StyleSheet } from 'react-native'
import { LateView, lateCode } from '@/components/LateView'
import { LayerHost } from '@/components/Layer'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { colors } from '@/res'
import { screenLoaders } from './routes'
import { UnbuiltScreen } from './UnbuiltScreen'

const screens = new Map(
  [...screenLoaders].map(([name, load]) => [name, lateCode(async () => (await load()).STACK_CONFIG.component)]),
)

/** Loads a screen in advance, so that it opens at once. Errors are ignored here and shown when it is opened. */
export async function preloadScreen(name: string) {
  await screens
    .get(name)
    ?.load()
    .catch(() => {})
}

/** Draws a screen of the route table. Its code is loaded when it is opened for the first time. */
export function RouteScreen(props: ScreenProps) {
  const screen = screens.get(props.route.name)
  return (
    <LayerHost style={styles.screen}>
      {screen ? (
        <LateView code={screen} props={props} frame={(notice) => <Scaffold>{notice}</Scaffold>} />
      ) : (
        <UnbuiltScreen name={props.route.name} />
      )}
    </LayerHost>
  )
}

const styles = StyleSheet.create({ screen: { backgroundColor: colors.white } })
