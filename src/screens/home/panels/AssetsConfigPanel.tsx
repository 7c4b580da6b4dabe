/*
 * Offers the entries of assetPlans as tabs above a card for the chosen one. The tab index is the
 * only state, and title, subtitle, picture and destination type all derive from it. A touch on the
 * card opens the profile form, whose next step hands the profile to makePlan.
 */
import { useNavigation } from '@react-navigation/native'
import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { KQTabBar } from '@/components/tabs/KQTabBar'
import type { Navigation } from '@/core/navigation'
import { trackHomeAssetConfig } from '@/platform/trackers'
import { colors, dimensions, fontWeights } from '@/res'
import { pushToVQCreateProfileScreen } from '@/screens/planning/createProfile/createProfileRoute'
import { assetPlans } from './assetPlans'
import { makePlan } from './makePlan'

/** Leads to a quick first plan, for which a name and the sex are enough. */
export function AssetsConfigPanel({ style }: { style?: StyleProp<ViewStyle> }) {
  const navigation = useNavigation<Navigation>()
  const [index, setIndex] = useState(0)
  // The assertion relies on assetPlans having at least one entry and on the tab bar reporting
  // indices within the same list, from which its tabs are made.
  const plan = assetPlans[index]!
  // Reads the plan of the current render, so the tracked name and the type passed on belong to the
  // card that was touched.
  const open = () => {
    trackHomeAssetConfig({ place_name: plan.text })
    pushToVQCreateProfileScreen(navigation, {
      type: plan.type,
      // The form gets its next step from here and needn't know about plans: this callback passes
      // the entered profile on, together with this panel's navigation.
      onNextPress: (profile) => makePlan(navigation, profile),
    })
  }
  return (
    <View style={[styles.panel, style]}>
      <Text accessibilityRole="header" style={styles.title}>
        资产配置
      </Text>
      <KQTabBar
        tabs={assetPlans.map(({ text }) => ({ text }))}
        tabWidth={dimensions.cw / assetPlans.length}
        index={index}
        onTabChange={setIndex}
        style={styles.tabs}
        indicatorStyle={styles.indicator}
      />
      <KQTouchableOpacity aria-label={`${plan.text}，${plan.title}`} style={styles.card} onPress={open}>
        <LinearGradient colors={GROUND} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={StyleSheet.absoluteFill} />
        <Text style={styles.cardTitle}>{plan.title}</Text>
        <Text style={styles.subtitle}>{plan.subtitle}</Text>
        <View style={styles.pill}>
          <Text style={styles.pillText}>去看看</Text>
        </View>
        <Image source={plan.picture} style={[styles.picture, plan.size]} />
      </KQTouchableOpacity>
    </View>
  )
}

/**
 * Declared below the component, which is fine because it is read when rendering, after the module
 * has been evaluated.
 */
const GROUND = ['#FFFFFF', '#FBF3E0'] as const

/**
 * Sizes derive from dimensions.cw so the panel scales with the content width. The card keeps the
 * ratio 156 to 350: at a width of 350 it is 156 high, at 700 it is 312. The indicator is centred
 * by its margins: in a tab 100 wide, (100 - 60) / 2 leaves 20 on either side of its 60. The tabs
 * round the upper corners and the card the lower ones, so together they look like one box.
 */
const styles = StyleSheet.create({
  panel: { width: dimensions.cw, marginTop: 20, marginHorizontal: dimensions.h },
  title: { marginLeft: 5, marginBottom: 12, fontSize: 16, fontWeight: fontWeights.Semibold, color: colors.title },
  tabs: {
    width: dimensions.cw,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  indicator: { width: 60, marginHorizontal: (dimensions.cw / assetPlans.length - 60) / 2 },
  card: {
    width: dimensions.cw,
    height: (dimensions.cw * 156) / 350,
    padding: 20,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    overflow: 'hidden',
  },
  cardTitle: { fontSize: 18, fontWeight: fontWeights.Bold, color: colors.title },
  subtitle: { marginTop: 8, fontSize: 14, color: colors.contentLight },
  pill: {
    position: 'absolute',
    bottom: 20,
    left: 20,
    height: 28,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: colors.primary,
    borderRadius: 14,
  },
  pillText: { fontSize: 13, color: colors.primary },
  picture: { position: 'absolute', right: 16, bottom: 12 },
})
