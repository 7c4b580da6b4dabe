import { useNavigation } from '@react-navigation/native'
import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { Layer } from '@/components/Layer'
import { useUserPermission } from '@/components/useUserPermission'
import type { Navigation } from '@/core/navigation'
import { PerCodes } from '@/core/session/permissions'
import { useRootSelector } from '@/core/store/hooks'
import type { FapAssessWarn } from '@/core/store/slices/fapExamineDetailById'
import { colors, dimensions, fontWeights } from '@/res'
import { pushToFasAssessScreen } from '../performance/fapAssess/fapAssessRoute'
import { assessmentRows, countdownDigits, FapLevelKeep } from './fapLevel'

/** Shows the advisor's figures in the running assessment, once after each start. */
export function FapWarningModal() {
  const navigation = useNavigation<Navigation>()
  const [isOpen, setIsOpen] = useState(true)
  const { visible: isAssessed } = useUserPermission({ perCode: PerCodes.KHYJCF })
  const warn = useRootSelector((state) => state.fapExamineDetailById[state.userId])
  const isDue = useRootSelector(
    ({ userId, mainPopup, moduleRoleById }) =>
      mainPopup[userId]?.signPassed === true && moduleRoleById[userId]?.hasTechComSign !== '1',
  )
  if (!warn || !isAssessed || !isDue) return null

  const close = () => setIsOpen(false)
  const openDetails = () => {
    close()
    pushToFasAssessScreen(navigation, { fapAssessWarn: warn })
  }
  return (
    <Layer isShown={isOpen} animation="slideUp" enterDuration={300} duration={500} onBackdropPress={close}>
      <FapSheet warn={warn} onDetailsPress={openDetails} onClosePress={close} />
    </Layer>
  )
}

type SheetProps = { warn: FapAssessWarn; onDetailsPress: () => void; onClosePress: () => void }

function FapSheet({ warn, onDetailsPress, onClosePress }: SheetProps) {
  const level = FapLevelKeep[warn.LEVEL_KEEP ?? '']
  return (
    <View style={styles.sheet}>
      <View style={styles.badge}>{level && <Image source={level.badge} style={styles.badgePicture} />}</View>
      <Text style={styles.title}>{level?.title ?? ''}</Text>
      <View style={styles.countdown}>
        <Text style={styles.countdownText}>距离下次考核倒计时:</Text>
        {countdownDigits(warn.CHECK_END_DAYS).map((digit, index) => (
          <View key={index} style={styles.digitBox}>
            <Text style={styles.digit}>{digit}</Text>
          </View>
        ))}
        <Text style={styles.countdownText}>天</Text>
      </View>
      <Text style={styles.date}>考核时间：{warn.CHECK_END_DATE ?? '--'}</Text>
      {assessmentRows(warn).map(({ name, value }) => (
        <View key={name} style={styles.row}>
          <Text style={styles.rowName}>{name}</Text>
          <Text style={styles.rowValue}>{value}</Text>
        </View>
      ))}
      <View style={styles.lastLine} />
      <KQTouchableOpacity onPress={onDetailsPress} style={styles.button} accessibilityRole="button">
        <LinearGradient
          colors={['#EAB973', '#D19750']}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.buttonFill}
        >
          <Text style={styles.buttonText}>活动详情</Text>
        </LinearGradient>
      </KQTouchableOpacity>
      <KQTouchableOpacity onPress={onClosePress} hitSlop={dimensions.hitSlop} accessibilityRole="button">
        <Text style={styles.closeText}>进入首页</Text>
      </KQTouchableOpacity>
    </View>
  )
}

const GOLD = '#FFEE7F'
const LINE = 'rgba(255, 255, 255, 0.16)'

const styles = StyleSheet.create({
  sheet: {
    width: '100%',
    paddingBottom: 50,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: '#313238',
  },
  badge: { height: 93, marginTop: -40, alignSelf: 'center' },
  badgePicture: { width: 106, height: 93 },
  title: { marginTop: 13, color: GOLD, fontSize: 20, fontWeight: fontWeights.Bold, textAlign: 'center' },
  countdown: { marginTop: 30, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  countdownText: { color: GOLD, fontSize: 14, opacity: 0.8 },
  digitBox: {
    width: 24,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 3,
    backgroundColor: '#4C4A4C',
  },
  digit: { color: '#FBE78F', fontSize: 20, fontWeight: fontWeights.Bold },
  date: { marginTop: 16, marginBottom: 31, color: GOLD, fontSize: 13, opacity: 0.4, textAlign: 'center' },
  row: {
    height: 50,
    marginHorizontal: 30,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderTopWidth: dimensions.hair,
    borderTopColor: LINE,
  },
  rowName: { color: '#ccc', fontSize: 14 },
  rowValue: { color: colors.white, fontSize: 14, fontWeight: fontWeights.Bold },
  lastLine: { height: dimensions.hair, marginHorizontal: 30, backgroundColor: LINE },
  button: { marginTop: 40, marginBottom: 24, alignSelf: 'center' },
  buttonFill: {
    width: dimensions.sw - 60,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
  },
  buttonText: { color: '#141110', fontSize: 17, fontWeight: '600' },
  closeText: { color: '#999999', fontSize: 15, textAlign: 'center' },
})
