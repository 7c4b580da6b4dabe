/*
 * Builds the award screen from a query for the categories and one shared scroll offset. The
 * current list writes that offset; the head, the title and the tab bar read it to move and fade in
 * step. Which list is current is state of the inner component, changed alike by a swipe and by a
 * tap on a tab.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated'
import { TabView } from 'react-native-tab-view'
import { Text } from '@/components/basics'
import { QueryContainer } from '@/components/lists/QueryContainer'
import { Scaffold } from '@/components/Scaffold'
import { type HonorCategoryItem, useQueryCategoryList } from '@/core/requests/honorRoll'
import { useLogin } from '@/core/store/hooks'
import { colors, dimensions } from '@/res'
import { HeadView } from './HeadView'
import { HonorScene } from './HonorScene'
import { HonorTabBar } from './HonorTabBar'
import { COLLAPSE, collapsed } from './honorHead'
import { HONOR_ROLL } from './honorRollRoute'

/** The company's award lists. */
function HonorRollScreen() {
  // The offset lives here, above the query's container, because the title and the head need it
  // even while there are no lists.
  const { userId } = useLogin()
  const categories = useQueryCategoryList({ userId })
  const scrollY = useSharedValue(0)
  return (
    <Scaffold
      statusBar={{ barStyle: 'light-content' }}
      titleBarFloating
      titleBar={{
        titleElement: <FadingTitle scrollY={scrollY} />,
        backIconColor: colors.white,
        style: styles.transparent,
      }}
      safeAreaStyle={styles.transparent}
      style={styles.body}
      grounds={
        <View style={styles.ground}>
          <HeadView scrollY={scrollY} />
        </View>
      }
    >
      <QueryContainer result={categories} loadingStyle={styles.loading} errorStyle={styles.failure}>
        {categories.data && categories.data.length > 0 && <Lists categories={categories.data} scrollY={scrollY} />}
      </QueryContainer>
    </Scaffold>
  )
}

function Lists({ categories, scrollY }: { categories: HonorCategoryItem[]; scrollY: SharedValue<number> }) {
  // A refetch may return fewer categories than before. With 4 chosen and three left, the index
  // becomes 2. The caller renders this component only for a list that isn't empty, so the index
  // can't become -1.
  const [chosen, setIndex] = useState(0)
  const index = Math.min(chosen, categories.length - 1)
  // The tabs start COLLAPSE below the top of the body and reach it when the head has collapsed.
  // They travel as far as the head does, so the overlap of the two stays the same. They are drawn
  // after the TabView to lie over the scenes, which is why its own tab bar is null. Category names
  // serve as route keys and must be unique.
  const sticking = useAnimatedStyle(() => ({ transform: [{ translateY: COLLAPSE * (1 - collapsed(scrollY)) }] }))
  return (
    <>
      <TabView
        lazy
        navigationState={{ index, routes: categories.map(({ categoryName }) => ({ key: categoryName })) }}
        onIndexChange={setIndex}
        initialLayout={{ width: dimensions.sw }}
        renderTabBar={() => null}
        renderScene={({ route: { key } }) => (
          <HonorScene categoryName={key} isCurrent={key === categories[index]?.categoryName} scrollY={scrollY} />
        )}
      />
      <Animated.View style={[styles.tabs, sticking]}>
        <HonorTabBar scrollY={scrollY} categories={categories} index={index} onTabChange={setIndex} />
      </Animated.View>
    </>
  )
}

/** Fades in when the lettering in the head has scrolled away. */
function FadingTitle({ scrollY }: { scrollY: SharedValue<number> }) {
  // At 0.85 of the way the opacity is 0.5 and the title sits 2 below its place. Without the clamp,
  // the start would give an opacity of about -2.3 and push the title some 13 down.
  const fading = useAnimatedStyle(() => {
    const opacity = interpolate(collapsed(scrollY), [0.7, 1], [0, 1], Extrapolation.CLAMP)
    return { opacity, transform: [{ translateY: 4 * (1 - opacity) }] }
  })
  return (
    <Animated.View style={fading}>
      <Text accessibilityRole="header" style={styles.title}>
        荣誉体系
      </Text>
    </Animated.View>
  )
}

/**
 * The body begins under the top bars while the head reaches behind them. Loading and failure views
 * are therefore padded by COLLAPSE to clear the part of the head that shows at rest.
 */
const styles = StyleSheet.create({
  transparent: { backgroundColor: colors.transparent },
  ground: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, backgroundColor: colors.background },
  body: { marginTop: dimensions.topBarsHeight },
  loading: { paddingTop: COLLAPSE + 28 },
  failure: { paddingTop: COLLAPSE },
  tabs: { position: 'absolute', top: 0, left: 0 },
  title: { fontSize: 14, color: colors.white, textAlign: 'center' },
})

/**
 * The name is the same constant that the push function uses; a different one would leave that
 * function without its screen.
 */
export const STACK_CONFIG = { name: HONOR_ROLL, component: HonorRollScreen }
