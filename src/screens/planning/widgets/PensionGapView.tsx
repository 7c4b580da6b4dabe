/*
 * Presents a pension gap that was worked out elsewhere: the total on top while editing, then bars
 * for the monthly amounts, then sentences that explain them. Figures are turned into numbers here
 * for the bars, but go to formatMoney as they come for the texts. Without data the total is a pair
 * of dashes, the bars get zeros and the sentences are left out.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { KQCard } from '@/components/KQCard'
import { KQIndicator } from '@/components/KQIndicator'
import { formatMoney } from '@/platform/formatters'
import { type Figure, readFigure } from '@/platform/money'
import { colors, dimensions, fontWeights } from '@/res'
import { ProgressBarView } from './ProgressBarView'

/** In yuan. All but the whole gap are monthly amounts. */
export type PensionGapData = {
  /**
   * The whole gap, shown only in the head.
   */
  pensionGap: Figure
  expectedExpenditure: Figure
  nationalPension: Figure
  /**
   * The monthly gap, which becomes the length and amount of the gap bar.
   */
  pensionRequired: Figure
}

type PensionGapViewProps = {
  pensionGapData?: PensionGapData | null
  retirementAge: Figure
  /** The age from which the state pays a pension. */
  fixedRetireAge: Figure
  /** True while the gap is being worked out. */
  isGetGap?: boolean
  /**
   * When false, the bars for the pension and the gap and the sentence about the pension are left
   * out.
   */
  haveSocialSecurity: boolean
  /** The monthly spending at today's prices. */
  amountUsePerMonth: Figure
  /** True among the questions, where the view also shows the whole gap. */
  isEdit?: boolean
  style?: StyleProp<ViewStyle>
}

/** The gap between the planned spending and the state's pension. */
export function PensionGapView({
  pensionGapData: gap,
  retirementAge,
  fixedRetireAge,
  isGetGap = false,
  haveSocialSecurity,
  amountUsePerMonth,
  isEdit = false,
  style,
}: PensionGapViewProps) {
  // A figure that can't be read counts as 0. Retiring at 55 with a pension from 60 is early, so
  // the pension sentence appears; at 60 it counts as normal and the sentence is dropped.
  const [age, pensionAge] = [readFigure(retirementAge) ?? 0, readFigure(fixedRetireAge) ?? 0]
  // While isGetGap is true only the total gives way to a spinner; bars and sentences go on showing
  // the data passed in. Outside editing there is no head, so the flag has no effect.
  return (
    <KQCard style={style}>
      {isEdit && (
        <View style={styles.head}>
          <Text style={styles.title}>预计您的养老金缺口</Text>
          <View style={styles.gap}>
            {isGetGap ? (
              <KQIndicator />
            ) : (
              <Text style={styles.amount}>{`${gap ? formatMoney(gap.pensionGap) : '- -'}元`}</Text>
            )}
          </View>
        </View>
      )}
      <ProgressBarView
        retAge={age}
        isNormalRetire={age >= pensionAge}
        isHavaSocialInsurance={haveSocialSecurity}
        gapAmount={readFigure(gap?.pensionRequired) ?? 0}
        expectAmount={readFigure(gap?.expectedExpenditure) ?? 0}
        realAmount={readFigure(gap?.nationalPension) ?? 0}
        fixedRetireAge={pensionAge}
      />
      {gap && (
        <View style={styles.reasons}>
          <Reason before="根据当前物价，期望退休后花销为" amount={amountUsePerMonth} />
          <Reason before={`考虑通货膨胀，推算出${age}岁退休时期望花销`} amount={gap.expectedExpenditure} />
          {age < pensionAge && haveSocialSecurity && (
            <Reason before={`您在${pensionAge}岁时，可以获得国家养老金`} amount={gap.nationalPension} />
          )}
        </View>
      )}
    </KQCard>
  )
}

/**
 * Adds the amount and the unit for yuan a month, so it suits monthly figures only, not the whole
 * gap.
 */
function Reason({ before, amount }: { before: string; amount: Figure }) {
  return (
    <Text style={styles.reason}>
      {before}
      <Text style={styles.reasonAmount}>{formatMoney(amount)}</Text>
      元/月
    </Text>
  )
}

const LINE = { borderColor: colors.line }

/**
 * The fixed height around the total keeps the card from jumping when spinner and amount change
 * places.
 */
const styles = StyleSheet.create({
  head: { ...LINE, alignItems: 'center', paddingTop: 20, paddingBottom: 12, borderBottomWidth: dimensions.hair },
  title: { fontSize: 15, color: colors.content },
  gap: { height: 44, justifyContent: 'center' },
  amount: { fontSize: 24, fontWeight: fontWeights.Bold, color: colors.primary, fontVariant: ['tabular-nums'] },
  reasons: { ...LINE, gap: 4, marginHorizontal: dimensions.h, paddingVertical: 16, borderTopWidth: dimensions.hair },
  reason: { fontSize: 12, lineHeight: 20, color: colors.contentLight },
  reasonAmount: { fontWeight: fontWeights.Semibold, color: colors.primary },
})
