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

/** Makes the next screen open at once. Whatever keeps it from loading now is told when it is opened. */
export async function preloadScreen(name: string) {
  await screens
    .get(name)
    ?.load()
    .catch(() => {})
}

/** Every route of the stack: its code arrives when it is first opened; from then on it is there at once. */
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
