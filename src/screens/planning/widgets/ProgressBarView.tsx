/*
 * Sets up to three monthly amounts against each other as bars. pensionBars turns the amounts into
 * lengths, and each row pairs one length with its amount, a title and a colour. The spending is
 * always shown; the others depend on social security.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { colors, dimensions } from '@/res'
import type { BarColors } from './GrowingBar'
import { pensionBars } from './pensionBars'
import { VQProgressBar } from './VQProgressBar'

type ProgressBarViewProps = {
  retAge: number
  /** False for those who retire before the state pays a pension. */
  isNormalRetire: boolean
  isHavaSocialInsurance: boolean
  /** In yuan a month. */
  gapAmount: number
  expectAmount: number
  realAmount: number
  fixedRetireAge: number
}

/** The monthly spending in retirement, the state's pension and the gap, as bars. */
export function ProgressBarView({
  retAge,
  isNormalRetire,
  isHavaSocialInsurance,
  fixedRetireAge,
  ...amounts
}: ProgressBarViewProps) {
  // The rest props hold just the three amounts, so a prop added to this component would end up in
  // this call unless it is taken out above.
  const bars = pensionBars(amounts)
  // Retiring at 65 with a pension from 60 puts 65 in the titles of pension and gap. Retiring at 55
  // puts 60 there, while the spending keeps 55.
  const pensionAge = isNormalRetire ? retAge : fixedRetireAge
  // The gap row needs both social security and an amount above 0, so a covered spending shows two
  // bars.
  return (
    <View style={styles.rows}>
      <Row title={`${retAge}岁退休时期望花销`} progress={bars.expected} amount={amounts.expectAmount} colors={GREEN} />
      {isHavaSocialInsurance && (
        <Row
          title={`${pensionAge}岁退休时国家养老金`}
          progress={bars.national}
          amount={amounts.realAmount}
          colors={BLUE}
        />
      )}
      {isHavaSocialInsurance && amounts.gapAmount > 0 && (
        <Row title={`${pensionAge}岁退休时生活费缺口`} progress={bars.gap} amount={amounts.gapAmount} colors={RED} />
      )}
    </View>
  )
}

type RowProps = { title: string; progress: number; amount: number; colors: BarColors }

/**
 * Renamed so that the prop doesn't hide the imported palette.
 */
function Row({ title, progress, amount, colors: gradientColors }: RowProps) {
  return (
    <View style={styles.row}>
      <Text style={styles.title}>{title}</Text>
      <VQProgressBar progress={progress} gradientColors={gradientColors} text={amount} style={styles.bar} />
    </View>
  )
}

/**
 * "as const" makes these pairs fixed tuples; a plain string array wouldn't fit BarColors.
 */
const GREEN = ['#80D4B1', '#61B8B3'] as const
const BLUE = ['#87ADFF', '#6C87F0'] as const
const RED = ['#FF84A4', '#E84A68'] as const

/**
 * After the margin of 12, the bar gets 2.7 of 3.7 parts of the width, about 73 percent.
 */
const styles = StyleSheet.create({
  rows: { gap: 16, paddingVertical: 16, paddingHorizontal: dimensions.h },
  row: { flexDirection: 'row' },
  title: { flex: 1, fontSize: 12, lineHeight: 17, color: colors.content },
  bar: { flex: 2.7, marginLeft: 12 },
})
