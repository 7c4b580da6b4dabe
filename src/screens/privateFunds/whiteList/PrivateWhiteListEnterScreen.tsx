/*
 * A static page that leads into the exam: a picture header, the list of advantages and the start
 * button. It loads nothing and checks nothing; the questions are requested by the examination
 * screen that the button opens.
 */
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQButton } from '@/components/KQButton'
import { SafeAreaBottom } from '@/components/SafeAreaBottom'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { colors, dimensions, fontWeights, images } from '@/res'
import { PRIVATE_WHITE_LIST_ENTER, pushToPrivateWhiteListExaminationScreen } from './whiteListRoute'

/** Introduces the exam for the right to offer private funds. */
export function Screen({ navigation }: ScreenProps) {
  // The title bar floats over the page and is transparent, so the header's picture reaches up
  // behind it. The picture comes first in the header because later siblings are drawn over it.
  return (
    <Scaffold titleBarFloating titleBar={{ title: '私募白名单', style: styles.titleBar }}>
      <View style={styles.page}>
        <View style={styles.header}>
          <Image source={images.bgPrivateWhiteListEnterMain} resizeMode="cover" style={styles.ground} />
          <Image source={images.bgPrivateWhiteListEnterTop} />
          <Image source={images.icPrivateWhiteListEnterName} style={styles.name} />
          <Text style={styles.purpose}>获取您的私募准入资格</Text>
        </View>
        <Text accessibilityRole="header" style={styles.heading}>
          通过考试后您可以
        </Text>
        {ADVANTAGES.map((text) => (
          <View key={text} style={styles.line}>
            <View style={styles.bullet} />
            <Text style={styles.text}>{text}</Text>
          </View>
        ))}
      </View>
      <SafeAreaBottom>
        <KQButton
          gradient
          text="开始考试"
          style={styles.button}
          onPress={() => pushToPrivateWhiteListExaminationScreen(navigation)}
        />
      </SafeAreaBottom>
    </Scaffold>
  )
}

/**
 * The texts also serve as React keys and must differ from each other. The numbers are fixed
 * wording: 25 questions of 4 points make 100, and 80 takes 20 right answers. The answer card
 * decides by the paper's `smbmdPassScore` instead, so a change there needs a change here.
 */
const ADVANTAGES = ['获得Tavric集团的专属认证', '本考试总计25题，每题4分，80分及以上视为通过']

/**
 * `header` adds `topBarsHeight` to its padding, without which its pictures would start beneath the
 * floating bar. `ground` is positioned absolutely, so it fills the header without adding to its
 * height. `flex: 1` on the page pushes the button to the bottom.
 */
const styles = StyleSheet.create({
  titleBar: { backgroundColor: colors.transparent },
  page: { flex: 1 },
  header: { alignItems: 'center', paddingTop: dimensions.topBarsHeight + 16, paddingBottom: 24 },
  ground: { position: 'absolute', top: 0, left: 0, width: dimensions.sw, height: '100%' },
  name: { marginTop: 16 },
  purpose: { marginTop: 8, fontSize: 15, color: colors.content },
  heading: {
    marginTop: 16,
    marginHorizontal: 20,
    fontSize: 17,
    fontWeight: fontWeights.Semibold,
    color: colors.title,
  },
  line: { flexDirection: 'row', marginTop: 14, marginHorizontal: 20 },
  bullet: { width: 6, height: 6, marginTop: 8, marginRight: 8, backgroundColor: colors.primary },
  text: { flex: 1, fontSize: 14, lineHeight: 22, color: colors.content },
  button: { marginVertical: 12, borderRadius: 24 },
})

export const STACK_CONFIG = { name: PRIVATE_WHITE_LIST_ENTER, component: Screen }
