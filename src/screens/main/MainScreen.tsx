import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image } from '@/components/basics'
import { ScreenBoundary } from '@/components/ScreenBoundary'
import { CustomBottomTabBarContainerHelper } from '@/components/tabs/bottomTabBarPanel'
import { CustomBottomTabBarContainer } from '@/components/tabs/CustomBottomTabBarContainer'
import { setupSessionTimeoutHandler } from '@/core/http/client'
import type { ScreenProps } from '@/core/navigation'
import { logoutToLoginScreen } from '@/core/session/signOut'
import { useRootSelector } from '@/core/store/hooks'
import { updateGestureEnable } from '@/core/store/slices/gestureEnable'
import { store } from '@/core/store/store'
import { coveredScreen } from '@/platform/coveredScreen'
import { nativeSetAuthFlag } from '@/platform/host'
import { useExitAppEffect } from '@/platform/useExitApp'
import { useStatusBarEffect } from '@/platform/useStatusBarEffect'
import { colors, dimensions, fontWeights, stylez } from '@/res'
import { fontFamily } from '@/res/fontFamily'
import { GuideView } from '../mine/guide/GuideView'
import { useOpeningBannerHandler, useOpeningViewBannerRefresh } from '../opening/useOpeningBanner'
import { VQEntryView } from '../planning/entry/VQEntryView'
import { FapWarningModal } from './FapWarningModal'
import { MAIN_TAB_CONFIGS } from './mainTabs'
import { TechnologSignModal } from './TechnologSignModal'
import { usePushHandler, usePushTokenSaver } from './usePush'

const Tab = createBottomTabNavigator()

/** The main tabs. While they are mounted, the advisor counts as signed in. */
function MainScreen({ navigation }: ScreenProps) {
  usePushHandler(navigation)
  usePushTokenSaver()
  useOpeningBannerHandler(navigation)
  useOpeningViewBannerRefresh()
  useEffect(() => {
    void nativeSetAuthFlag('logined')
    store.dispatch(updateGestureEnable(true))
    setupSessionTimeoutHandler(() => logoutToLoginScreen({ needRequestLogout: false }))
  }, [])
  useStatusBarEffect({ style: 'light-content' })
  useExitAppEffect({ interceptor: closePlanningPanel })
  const canPlan = useRootSelector((state) => state.moduleRoleById[state.userId]?.hasVQQX === '1')
  return (
    <View style={stylez.flex1}>
      <Tab.Navigator
        backBehavior="none"
        detachInactiveScreens={coveredScreen.tabsDetach}
        screenLayout={({ children }) => (
          <coveredScreen.Screen>
            <ScreenBoundary>{children}</ScreenBoundary>
          </coveredScreen.Screen>
        )}
        tabBar={canPlan ? planningTabBar : undefined}
        screenOptions={{
          lazy: false,
          headerShown: false,
          tabBarStyle: styles.tabBar,
          tabBarActiveTintColor: '#313345',
          tabBarInactiveTintColor: '#999999',
          tabBarAllowFontScaling: false,
          tabBarItemStyle: styles.tab,
          tabBarIconStyle: styles.icon,
          tabBarLabelStyle: styles.label,
        }}
      >
        {MAIN_TAB_CONFIGS.map(({ name, component, tabBarLabel, normalIcon, selectIcon }) => (
          <Tab.Screen
            key={name}
            name={name}
            component={component}
            options={{
              tabBarLabel,
              tabBarIcon: ({ focused }) => <Image source={focused ? selectIcon : normalIcon} style={stylez.wh20} />,
            }}
          />
        ))}
      </Tab.Navigator>
      <FapWarningModal />
      <TechnologSignModal />
      <GuideView />
    </View>
  )
}

function planningTabBar(props: BottomTabBarProps) {
  return (
    <CustomBottomTabBarContainer
      bottomTabBar={props}
      renderEntry={(isVisible) => <VQEntryView visible={isVisible} />}
    />
  )
}

function closePlanningPanel(): boolean {
  if (!CustomBottomTabBarContainerHelper.isShowed?.()) return false
  CustomBottomTabBarContainerHelper.dismiss?.()
  return true
}

const styles = StyleSheet.create({
  // The content reaches down behind the bar, as with the bar for planners, which replaces this one as soon as the
  // advisor's rights are known.
  tabBar: {
    position: 'absolute',
    height: dimensions.bottomTabBarHeight + dimensions.insetsBottom,
    borderColor: colors.line,
    elevation: 0,
    shadowColor: 'transparent',
  },
  tab: { marginTop: -2 },
  icon: { height: 20, marginTop: 4 },
  label: {
    flexShrink: 0,
    marginTop: 4,
    marginBottom: 4,
    fontFamily,
    fontSize: 12,
    fontWeight: fontWeights.Regular,
    lineHeight: 13,
  },
})

export const STACK_CONFIG = { name: 'Main', component: MainScreen }
