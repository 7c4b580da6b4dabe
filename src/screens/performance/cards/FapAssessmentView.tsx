/*
 * Shows an advisor's level and assessment result, three figures and two dates. The fields come
 * straight from fapAssessWarn, and gaps are filled with MISSING field by field, so one absent
 * value does not hide the rest. The badge's colour is looked up by the result's text.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import type { FapAssessWarn } from '@/core/store/slices/fapExamineDetailById'
import { conversionUnit, toFixedDecimals } from '@/platform/formatters'
import { readFigure } from '@/platform/money'
import { colors, dimensions, fontWeights } from '@/res'
import { FigureColumns } from '../FigureColumns'
import { MISSING } from '../figures'
import { StateBadge } from './StateBadge'

/** The badge's colour for each result of an assessment. */
const FapModifyType: Record<string, string> = {
  晋升: '#3AC67B',
  维持: colors.gold,
  降级: '#FF6737',
  考核中: colors.gold,
}

/** The assessment of an advisor who is paid by level. */
export function FapAssessmentView({ fapAssessWarn }: { fapAssessWarn: FapAssessWarn | null }) {
  if (!fapAssessWarn) return null
  // An empty MODIFY_TYPE is replaced by MISSING, as a null one is, because of the || below.
  // FAP_LEVEL uses ??, so an empty level stays empty. A result that the colour table does not know
  // gets gold.
  const { FAP_LEVEL, MODIFY_TYPE, RETENTION_RATE, ACC_INVEST_CLIENT_NUM } = fapAssessWarn
  // Compared with null and not tested for truth, so a rate of 0 is still shown as a figure.
  // Without a rate the column also drops its percent sign, which would otherwise follow the
  // placeholder.
  const rate = readFigure(RETENTION_RATE)
  return (
    <>
      <View style={styles.card}>
        <View style={styles.head}>
          <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
            当前定级{FAP_LEVEL ?? MISSING}
          </Text>
          <StateBadge
            text={`考核状态：${MODIFY_TYPE || MISSING}`}
            color={FapModifyType[MODIFY_TYPE ?? ''] ?? colors.gold}
          />
        </View>
        <FigureColumns
          isCentred
          valueSize={18}
          labelColor={colors.content}
          style={styles.figures}
          figures={[
            { label: '季度累计月均交易规模', value: conversionUnit(fapAssessWarn.STANDARD_AMOUNT_M), unit: '万' },
            {
              label: '累计新增账户数',
              value: readFigure(ACC_INVEST_CLIENT_NUM) === null ? MISSING : String(ACC_INVEST_CLIENT_NUM),
            },
            rate === null
              ? { label: '组合留存率', value: MISSING }
              : { label: '组合留存率', value: toFixedDecimals(rate, 2), unit: '%' },
          ]}
        />
      </View>
      <Divider wingHorizontal={20} />
      <FigureColumns
        hasLabelsFirst
        isCentred
        isBold={false}
        valueSize={14}
        labelSize={14}
        style={styles.dates}
        figures={[
          { label: '入职日期', value: fapAssessWarn.INDUCATION_TIME ?? MISSING },
          { label: '下一考核日', value: fapAssessWarn.NEXT_ASSESSMENT_TIME ?? MISSING },
        ]}
      />
      <Divider size="small" />
    </>
  )
}

/**
 * The head aligns its parts at the top, and the title takes the width that the badge leaves, cut
 * to one line.
 */
const styles = StyleSheet.create({
  card: { paddingTop: 20, paddingHorizontal: dimensions.h },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  title: { flex: 1, fontSize: 16, lineHeight: 28, fontWeight: fontWeights.Bold, color: colors.title },
  figures: { marginVertical: 20 },
  dates: { height: 60, alignItems: 'center', paddingHorizontal: 20 },
})
