/*
 * Lets the user enter another yearly premium for an existing plan and generates the plan again
 * with it. The plan detail arrives through the route and provides the ids, the recorded family
 * duty and the suggested premium. The typed text is the screen's own state: it drives the share of
 * net income shown under the field and is checked by start before generate is called. Two
 * reference amounts below help in choosing a figure.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { formatDecimalAMount, formatMoney } from '@/platform/formatters'
import { nativeToast } from '@/platform/host'
import { type Figure, numCount } from '@/platform/money'
import { colors, dimensions, fontWeights, gradients, isIPhoneX } from '@/res'
import { AmountCell } from '../questions/AmountCell'
import { recordedDuty } from '../questions/familyEconomicDuty'
import { usePlanGeneration } from '../usePlanGeneration'
import { ADJUST_INSURANCE_AMOUNT, type AdjustInsuranceAmountParams } from './adjustPremiumRoute'
import { shareOfNetIncome } from './netIncome'

/** Makes the plan anew for another yearly premium. */
function AdjustInsuranceAmountScreen({ navigation, route }: ScreenProps<AdjustInsuranceAmountParams>) {
  const { planDetail } = route.params
  const { customerId, insurancePlanId, guaranteeOverview } = planDetail
  // The overview may be absent, in which case this is undefined and is passed on as such to the
  // share and the formatters.
  const suggested = guaranteeOverview?.outInsuranceCostYear
  // Kept as the typed text, so that an untouched field ('') can be told from an entered zero.
  const [premium, setPremium] = useState('')
  // Recomputed on each keystroke; null means there is no share to show, and the line is left out.
  const share = shareOfNetIncome(premium, suggested)
  const { generate, generating } = usePlanGeneration(navigation)

  // Checks the input, then starts the generation. A rejected input shows a toast and ends here, so
  // nothing is sent.
  const start = () => {
    // Must come before the zero check: Number('') is 0, so an empty field would otherwise get the
    // message about zero.
    if (!premium) return nativeToast('请输入调整后年缴保费')
    // Comparing as a number also catches forms such as '0.00'.
    if (Number(premium) === 0) return nativeToast('调整保费需大于0')
    const ids = { customerId, insurancePlanId }
    // The new premium is spread in last, so it wins over a field of the same name in the recorded
    // duty. It is sent as the typed string.
    void generate({ ...ids, ...recordedDuty(planDetail), changedOutInsuranceCostYear: premium })
  }
  // The page text takes the suggested premium as about 10% of net income, so twice that stands for
  // 20%: 12000 gives 24000. The other reference is a tenth of the family income, so 200000 gives
  // 20000. In the button, the gradient comes before the label because later siblings are painted
  // on top.
  return (
    <Scaffold titleBar={{ title: '调整保费', bottomLine: true }} style={styles.ground} modals={generating}>
      <ScrollView automaticallyAdjustKeyboardInsets contentContainerStyle={styles.page}>
        <View style={styles.card}>
          <View style={styles.suggestion}>
            <Text style={styles.label}>建议年缴保费</Text>
            <Text numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
              {amountText(suggested)}
              <Text style={styles.unit}>元/年</Text>
            </Text>
            <Text style={styles.reason}>
              {`合理的预算应在家庭净收入10%左右，根据好友的家庭年收入情况，建议保费预算在${amountText(suggested)}元，可根据实际自行调整。`}
            </Text>
          </View>
          <AmountCell
            title="调整后年缴保费"
            titleTextStyle={styles.question}
            unit="元"
            value={premium}
            onChangeText={setPremium}
          />
          {share !== null && (
            <Text style={styles.share}>
              {'调整后的年缴保费约为净收入的'}
              <Text style={styles.shareFigure}>{`${share}%`}</Text>
            </Text>
          )}
        </View>
        <View style={styles.card}>
          <Text accessibilityRole="header" style={styles.title}>
            调整保费建议
          </Text>
          <View style={styles.columns}>
            <Reference name="年收入的10%" yuan={numCount(guaranteeOverview?.familyIncome, 0.1, '*')} />
            <View style={styles.upright} />
            <Reference name="净收入的20%" yuan={numCount(suggested, 2, '*')} />
          </View>
        </View>
      </ScrollView>
      <KQTouchableOpacity activeOpacity={0.8} style={styles.start} onPress={start}>
        <LinearGradient colors={gradients.miravoNextColors} start={LEFT} end={RIGHT} style={StyleSheet.absoluteFill} />
        <Text style={styles.startText}>重新生成方案</Text>
      </KQTouchableOpacity>
    </Scaffold>
  )
}

const amountText = (yuan: Figure) => formatDecimalAMount(formatMoney(yuan))

const Reference = ({ name, yuan }: { name: string; yuan: number }) => (
  <View style={styles.column}>
    <Text style={styles.label}>{name}</Text>
    <Text numberOfLines={1} adjustsFontSizeToFit style={styles.reference}>
      {amountText(yuan)}
      <Text style={styles.smallUnit}>元/年</Text>
    </Text>
  </View>
)

const LEFT = { x: 0, y: 0 }
/**
 * Both points have y 0, so the gradient runs straight from left to right.
 */
const RIGHT = { x: 1, y: 0 }
/**
 * Added to the button's height and again as its bottom padding. With 15 the button is 69 high, and
 * its label stays centred in the upper 54.
 */
const HOME_BAR = isIPhoneX() ? 15 : 0
/**
 * Shared by the three figure styles. The const assertion keeps the literal type that fontVariant
 * expects; a plain array would widen to string[]. Nested Text inherits the weight, which is why
 * unit and smallUnit set it back to Regular.
 */
const FIGURE = { fontWeight: fontWeights.Semibold, fontVariant: ['tabular-nums' as const] }

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.background },
  page: { gap: 12, padding: dimensions.h },
  card: { borderRadius: 12, backgroundColor: colors.white },
  suggestion: { alignItems: 'center', paddingVertical: 24, paddingHorizontal: dimensions.h },
  label: { fontSize: 14, color: colors.content },
  amount: { ...FIGURE, marginTop: 6, fontSize: 28, color: colors.primaryBlue },
  unit: { fontSize: 15, fontWeight: fontWeights.Regular },
  reason: { marginTop: 14, fontSize: 13, lineHeight: 20, color: colors.contentLight },
  question: { fontWeight: fontWeights.Semibold },
  share: {
    paddingBottom: 16,
    paddingHorizontal: dimensions.h,
    fontSize: 13,
    textAlign: 'right',
    color: colors.contentLight,
  },
  shareFigure: { ...FIGURE, color: colors.primaryBlue },
  title: { paddingTop: 18, fontSize: 17, fontWeight: fontWeights.Semibold, textAlign: 'center', color: colors.title },
  columns: { flexDirection: 'row', alignItems: 'center', paddingVertical: 18 },
  column: { flex: 1, alignItems: 'center', gap: 6, paddingHorizontal: 8 },
  upright: { width: dimensions.hair, height: 36, backgroundColor: colors.disable },
  reference: { ...FIGURE, fontSize: 18, color: colors.title },
  smallUnit: { fontSize: 12, fontWeight: fontWeights.Regular, color: colors.contentLight },
  start: { height: 54 + HOME_BAR, paddingBottom: HOME_BAR, justifyContent: 'center', alignItems: 'center' },
  startText: { fontSize: 17, fontWeight: fontWeights.Semibold, color: colors.white },
})

export const STACK_CONFIG = { name: ADJUST_INSURANCE_AMOUNT, component: AdjustInsuranceAmountScreen }
