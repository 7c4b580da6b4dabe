/*
 * Holds the public and the private funds as two pages of one TabView, for both screens that show
 * products. The chosen index lives here, while each page loads its own content. The private page
 * is steered through a ref when the tab changes. One configured account sees the public page alone
 * on platforms other than iOS.
 */
import { useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { TabView } from 'react-native-tab-view'
import { PagerTabBar } from '@/components/tabs/PagerTabBar'
import type { Navigation } from '@/core/navigation'
import { useLogin } from '@/core/store/hooks'
import { settings } from '@/platform/settings'
import { dimensions } from '@/res'
import { isIOS } from '@/res/device'
import { PrivateShelf, type PrivateShelfHandle } from '@/screens/privateFunds/shelf/PrivateShelf'
import { PublicRoute } from './PublicTab'

/**
 * The order counts: index 0 is the public page, which the initial state and choose rely on.
 */
const ROUTES = [
  { key: 'public', title: '公募基金' },
  { key: 'private', title: '私募基金' },
]

/** `isManTab`: shown in the main screen, whose tab bar may cover the end of the page. */
type ProductContentProps = { navigation: Navigation; isManTab: boolean }

export function ProductContent({ navigation, isManTab }: ProductContentProps) {
  const [index, setIndex] = useState(0)
  // Stays null until the private page is mounted, which lazy puts off until it is first needed.
  // Hence the optional call in choose.
  const privateShelf = useRef<PrivateShelfHandle>(null)
  const { userId } = useLogin()
  // Both ways to the second page are closed when this is true: swiping is off and no tab bar is
  // drawn. The index then stays at 0.
  const seesPublicOnly = !isIOS && userId === settings.accountWithoutCollege
  const choose = (chosen: number) => {
    setIndex(chosen)
    // The notice for qualified investors is shown again at each return to the private funds.
    if (chosen === 0) privateShelf.current?.updateQualifiedVisible(true)
  }
  return (
    <TabView
      lazy
      navigationState={{ index, routes: ROUTES }}
      onIndexChange={choose}
      initialLayout={{ width: dimensions.sw }}
      swipeEnabled={!seesPublicOnly}
      commonOptions={{ labelStyle: styles.label }}
      renderScene={({ route }) =>
        route.key === 'public' ? (
          <PublicRoute navigation={navigation} isManTab={isManTab} />
        ) : (
          <PrivateShelf ref={privateShelf} navigation={navigation} isManTab={isManTab} />
        )
      }
      renderTabBar={(props) =>
        seesPublicOnly ? null : <PagerTabBar {...props} style={styles.bar} renderIndicator={() => null} />
      }
    />
  )
}

const styles = StyleSheet.create({
  bar: { height: 44, borderBottomWidth: 0 },
  label: { fontSize: 16, textAlign: 'center' },
})
