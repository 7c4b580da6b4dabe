/*
 * Draws a row with the fund's name and type, its bank card, three figures and a lower line that
 * depends on the fund. Market value, rates and colours come from holdingRules, the layout of the
 * figures from HoldingFigures. lowerTexts alone decides what stands in the lower line, and the row
 * prints its texts in order.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import type { CustomerHoldingRow } from '@/core/requests/holdings'
import { formatTimestamp } from '@/platform/dates'
import { formatMoney, formatMoneyWithPlus, toFixedDecimals, withPlus } from '@/platform/formatters'
import { getFundTypeDesc } from '@/platform/fundCodes'
import { readFigure } from '@/platform/money'
import { colors } from '@/res'
import { HoldingFigures } from './HoldingFigures'
import { bankLine, getPriceColor, marketValue, rateText } from './holdingRules'
import { holdingStyles } from './holdingStyles'

/** A single public fund. */
export function NoncargoItem({ fund }: { fund: CustomerHoldingRow<'3'> }) {
  // Unlike in a portfolio, income and rate each take sign and colour from their own figure. The
  // rate is already in percent: 3.2 is shown as "+3.20%", without a factor of 100.
  const { fundHoldingIncome, fundHoldingRate } = fund
  return (
    <View style={holdingStyles.row}>
      <View style={holdingStyles.nameLine}>
        <Text style={holdingStyles.name}>{fund.fundName}</Text>
        <Text style={[holdingStyles.tag, styles.type]}>{getFundTypeDesc(fund.fundType)}</Text>
      </View>
      <Text style={holdingStyles.bank}>{bankLine(fund)}</Text>
      <HoldingFigures
        figures={[
          marketValue(fund),
          {
            label: '持仓收益(元)',
            value: formatMoneyWithPlus(fundHoldingIncome),
            color: getPriceColor(fundHoldingIncome),
          },
          {
            label: '持仓收益率',
            value: withPlus(rateText(fundHoldingRate), fundHoldingRate),
            color: getPriceColor(fundHoldingRate),
          },
        ]}
      />
      <View style={holdingStyles.lower}>
        {lowerTexts(fund).map((text, index) => (
          <Text key={text} style={[holdingStyles.lowerText, index === 0 && holdingStyles.lowerFirst]}>
            {text}
          </Text>
        ))}
      </View>
    </View>
  )
}

/** Only the number 1 marks a fund that can't be sold before a day, and only the number 0 an ordinary one. */
function lowerTexts({ type, canRedeemDate, holdShare, netValue }: CustomerHoldingRow<'3'>): string[] {
  // Such a fund shows the day in place of share and net value. The text "1" doesn't match and gets
  // the share alone.
  if (type === 1) return [`可赎回日期：${formatTimestamp(canRedeemDate)}`]
  // A missing share counts as 0 and is shown as "0.00".
  const share = `持有份额(份)：${formatMoney(readFigure(holdShare) ?? 0)}`
  return type === 0 ? [share, `净值：${readFigure(netValue) ? toFixedDecimals(netValue, 4) : ''}`] : [share]
}

const styles = StyleSheet.create({
  type: { borderColor: colors.primaryLight, color: colors.primary },
})
