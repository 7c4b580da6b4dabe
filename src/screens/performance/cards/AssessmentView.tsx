/*
 * Shows a badge for the state of the assessment, three customer figures, and the number and date
 * of activations. Everything is derived from the one assessment object on each render, and no
 * state is kept. Pressing the activation label opens a dialog that explains the count.
 */
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { IntelligentAssessment } from '@/core/requests/assessment'
import { formatDate } from '@/platform/dates'
import { readFigure } from '@/platform/money'
import { showAppDialog } from '@/platform/overlay'
import { colors, dimensions, fontWeights, images } from '@/res'
import { FigureColumns } from '../FigureColumns'
import { StateBadge } from './StateBadge'

/** The state of the advisor's own assessment. */
export function AssessmentView({ assessment }: { assessment: IntelligentAssessment | null }) {
  // Without an assessment nothing is drawn, not even the divider that closes the card.
  if (!assessment) return null
  const { checkStatus, checkEndedTime, poInvestCustomerCount, cunliangCustomerCount } = assessment
  // Comparing as text treats the number 1 and the string 1 alike. Any other status, a missing one
  // included, gets the orange badge, but the end time appears for 0 alone.
  const isPassed = String(checkStatus) === '1'
  return (
    <>
      <View style={styles.card}>
        <View style={styles.head}>
          <View style={styles.titles}>
            <Text accessibilityRole="header" style={styles.title}>
              基础信息
            </Text>
            {String(checkStatus) === '0' && <Text style={styles.text}>考核结束时间：{formatDate(checkEndedTime)}</Text>}
          </View>
          <StateBadge text={isPassed ? '认证通过' : '考核中'} color={isPassed ? '#28A745' : '#F48E04'} />
        </View>
        <FigureColumns
          isCentred
          valueSize={16}
          labelSize={14}
          style={styles.figures}
          figures={[
            { label: '组合投资好友数', value: String(poInvestCustomerCount ?? '--') },
            { label: '组合存量好友数', value: String(cunliangCustomerCount ?? '--') },
            { label: '组合留存率', ...retention(assessment) },
          ]}
        />
        <Divider style={styles.line} contentStyle={styles.line} />
        <View style={styles.activation}>
          <KQTouchableOpacity
            activeOpacity={0.6}
            hitSlop={dimensions.hitSlop}
            style={styles.explained}
            onPress={explain}
          >
            <Text style={styles.text}>激活次数</Text>
            <Image source={images.icSign} style={styles.sign} />
            <Text style={styles.text}>：</Text>
          </KQTouchableOpacity>
          <Text style={styles.value}>{assessment.activationCount ?? '--'}</Text>
          <Text style={[styles.text, styles.date]}>激活日期：{formatDate(assessment.activationDate)}</Text>
        </View>
      </View>
      <Divider size="small" />
    </>
  )
}

/** In percent. The company warns advisors whose rate is lower. */
const LOW_RETENTION = 60

/**
 * Returns the value, unit and colour that are spread into the third column. A rate of 59.9 gets
 * the warning colour, while exactly 60 keeps the normal one. A null count also ends in dashes,
 * because Number(null) is 0; an undefined count does not, and then the rate decides.
 */
function retention({ poInvestCustomerCount, lcRate }: IntelligentAssessment) {
  // The parsed number serves the checks only. The text shown is lcRate itself, so its decimals
  // stay as they were delivered.
  const rate = readFigure(lcRate)
  // Without investors there is no rate.
  if (Number(poInvestCustomerCount) === 0 || rate === null) return { value: '- -' }
  return { value: String(lcRate), unit: '%', color: rate < LOW_RETENTION ? colors.warning : colors.title }
}

/**
 * The dialog only informs, so its button has an empty handler. The component above reads this
 * constant while rendering, after the module has been evaluated, so the order in the file does no
 * harm.
 */
const explain = () =>
  showAppDialog({
    title: '激活次数说明',
    message:
      '每人仅有1次重新申请开通Orvela的机会且需要在下个自然季度才可重新申请开通，第2次因认证不通过被关闭后不再接受重新开通Orvela的申请！',
    isAlert: true,
    alertOptions: { alertButtonText: '确定', alertButtonTextStyle: { color: colors.primary }, onAlertPress() {} },
  })

/**
 * The date takes the rest of the activation row, which pushes it to the right edge.
 */
const styles = StyleSheet.create({
  card: { paddingTop: 20, paddingHorizontal: dimensions.h },
  head: { flexDirection: 'row', alignItems: 'flex-start' },
  titles: { flex: 1, gap: 6 },
  title: { fontSize: 17, fontWeight: fontWeights.Bold, color: colors.title },
  text: { fontSize: 14, color: colors.content },
  figures: { marginVertical: 20 },
  line: { width: dimensions.cw },
  activation: { flexDirection: 'row', alignItems: 'center', height: 52 },
  explained: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  sign: { width: 14, height: 14 },
  value: { fontSize: 14, color: colors.title },
  date: { flex: 1, minWidth: 100, textAlign: 'right' },
})
