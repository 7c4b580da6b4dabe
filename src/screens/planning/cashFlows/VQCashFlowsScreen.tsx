import { useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { formatMoney, formatShare, shareFigure } from '@/platform/formatters'
import { colors, DANGEROUS_AREA_HEIGHT, dimensions, fontWeights } from '@/res'
import { canUseNativeDriver } from '@/res/device'
import { type CashFlowsParams, VQ_CASH_FLOWS, type VQCashFlowsRouteParams } from './cashFlowsRoute'

/** The table of a plan's payments and balance, year by year. */
function VQCashFlowsScreen({ route }: ScreenProps<VQCashFlowsRouteParams | undefined>) {
  const data = route.params?.data ?? {}
  const [offset] = useState(() => new Animated.Value(0))
  const titles = DEFAULT_TITLES.map((title, index) => data.titleList?.[index] || title)
  const rows = (data.dataList ?? []).map(({ first, second, third, fourth }) => [
    String(first ?? ''),
    ...[second, third, fourth].map((amount) => formatMoney(amount)),
  ])
  const parts = [titles[0]!.length > 2 ? 7 : 4, 12, 12, 16]
  const widths = parts.map((part, column) => {
    const longest = Math.max(0, ...rows.map((row) => row[column]!.length))
    return Math.max((part * dimensions.cw) / 44, longest * DIGIT_WIDTH + 12)
  })
  return (
    <Scaffold titleBar={{ title: '现金流明细表' }}>
      <ScrollView stickyHeaderIndices={[1]} contentContainerStyle={styles.page}>
        <Summary data={data} />
        <View style={styles.headerWindow}>
          <Animated.View
            style={[styles.row, styles.header, { transform: [{ translateX: Animated.multiply(offset, -1) }] }]}
          >
            {titles.map((title, index) => (
              <Text key={index} style={[styles.cell, styles.headerText, { width: widths[index] }]}>
                {index === 0 ? title : `${title}(元)`}
              </Text>
            ))}
          </Animated.View>
        </View>
        <Animated.ScrollView
          horizontal
          bounces={false}
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
            useNativeDriver: canUseNativeDriver,
          })}
        >
          <View>
            {rows.map((row, place) => (
              <View key={place} style={[styles.row, styles.line]}>
                {row.map((text, index) => (
                  <Text key={index} numberOfLines={1} style={[styles.cell, { width: widths[index] }]}>
                    {text}
                  </Text>
                ))}
              </View>
            ))}
          </View>
        </Animated.ScrollView>
      </ScrollView>
    </Scaffold>
  )
}

function Summary({ data: { profit, rateFlag, investTotal, aipYears } }: { data: CashFlowsParams }) {
  return (
    <View>
      <Text style={styles.tip}>现金流明细表系根据实现目标的收益率测算得出，仅供参考。</Text>
      {rateFlag === '1' || rateFlag === '3' ? (
        <Text style={styles.lead}>
          {'根据当前投资规划\n将按照'}
          <Text style={styles.fixedRate}>{formatShare(profit)}</Text>
          的年化收益率进行测算
        </Text>
      ) : (
        <>
          <Text style={styles.lead}>根据测算，实现目标所需的投资年化收益率为</Text>
          <Text style={styles.rate}>
            {shareFigure(profit)}
            <Text style={styles.percent}>%</Text>
          </Text>
        </>
      )}
      <View style={styles.totals}>
        <View>
          <Text style={styles.label}>累计投入(元)</Text>
          <Text style={styles.total}>{formatMoney(investTotal)}</Text>
        </View>
        <View style={styles.right}>
          <Text style={styles.label}>投资年限(年)</Text>
          <Text style={styles.total}>{aipYears}</Text>
        </View>
      </View>
    </View>
  )
}

const DEFAULT_TITLES = ['年龄', '每年投资', '累计投资', '账户余额']
/** The width of a digit in the cells. */
const DIGIT_WIDTH = 7

const styles = StyleSheet.create({
  page: { paddingBottom: 24 + DANGEROUS_AREA_HEIGHT },
  tip: {
    paddingVertical: 10,
    paddingHorizontal: dimensions.h,
    fontSize: 12,
    textAlign: 'center',
    color: colors.contentLight,
    backgroundColor: colors.background,
  },
  lead: { marginTop: 24, fontSize: 14, lineHeight: 26, textAlign: 'center', color: colors.content },
  fixedRate: { fontSize: 20, fontWeight: fontWeights.Bold, color: colors.gold },
  rate: {
    marginTop: 4,
    fontSize: 40,
    lineHeight: 48,
    fontWeight: fontWeights.Bold,
    textAlign: 'center',
    color: colors.gold,
  },
  percent: { fontSize: 20 },
  totals: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: 24,
    marginHorizontal: 16,
    paddingVertical: 16,
    borderTopWidth: dimensions.hair,
    borderTopColor: colors.line,
  },
  right: { alignItems: 'flex-end' },
  label: { fontSize: 13, color: colors.contentLight },
  total: {
    marginTop: 6,
    fontSize: 20,
    fontWeight: fontWeights.Semibold,
    color: colors.title,
    fontVariant: ['tabular-nums'],
  },
  headerWindow: { overflow: 'hidden', backgroundColor: '#EEF3FF' },
  row: { flexDirection: 'row', alignItems: 'center', height: 44, paddingHorizontal: dimensions.h },
  header: { alignSelf: 'flex-start' },
  line: { borderBottomWidth: dimensions.hair, borderBottomColor: colors.line },
  cell: { fontSize: 13, textAlign: 'center', color: colors.title, fontVariant: ['tabular-nums'] },
  headerText: { fontSize: 12, color: colors.content },
})

export const STACK_CONFIG = { name: VQ_CASH_FLOWS, component: VQCashFlowsScreen }
