/*
 * Draws the list rows of portfolios and of cash products. Both take their main figures ready made
 * from holdingRules, which settles texts and colours, and leave their layout to HoldingFigures.
 * The rows themselves add the name and, where it applies, a tag, the bank line or a lower line.
 */
import { View } from 'react-native'
import { Text } from '@/components/basics'
import type { CustomerHoldingRow } from '@/core/requests/holdings'
import { toFixedDecimals, withPlus } from '@/platform/formatters'
import { readFigure } from '@/platform/money'
import { HoldingFigures } from './HoldingFigures'
import { accumulated, bankLine, cashFigures, portfolioFigures } from './holdingRules'
import { holdingStyles } from './holdingStyles'

/**
 * A portfolio from hs_group has its holding income in the main figures, so the accumulated one
 * follows below; for the others portfolioFigures already includes it.
 */
export function GroupItem({ fund }: { fund: CustomerHoldingRow<'5'> }) {
  return (
    <View style={holdingStyles.row}>
      <View style={holdingStyles.nameLine}>
        <Text style={holdingStyles.name}>{fund.fundName}</Text>
        {readFigure(fund.CAN_ADJUST) === 1 && <Text style={holdingStyles.tag}>需跟调</Text>}
      </View>
      <Text style={holdingStyles.bank}>{bankLine(fund)}</Text>
      <HoldingFigures figures={portfolioFigures(fund)} />
      {fund.groupSource === 'hs_group' && <Accumulated fund={fund} />}
    </View>
  )
}

/**
 * The net value is tested against null, so a value of 0 is still shown and only a missing one
 * hides the line.
 */
export function CashItem({ fund }: { fund: CustomerHoldingRow<'4'> }) {
  return (
    <View style={holdingStyles.row}>
      <View style={holdingStyles.nameLine}>
        <Text style={holdingStyles.name}>{fund.fundName}</Text>
      </View>
      <HoldingFigures figures={cashFigures(fund)} />
      {readFigure(fund.netValue) !== null && (
        <Text
          style={[holdingStyles.lower, holdingStyles.lowerText]}
        >{`净值 ${toFixedDecimals(fund.netValue, 4)}`}</Text>
      )}
    </View>
  )
}

function Accumulated({ fund }: { fund: CustomerHoldingRow<'5'> }) {
  // Both parts share the colour of incomeState, even if the rate has the other sign.
  const { income, rate, color } = accumulated(fund)
  const parts = [
    ['累计收益：', income],
    ['累计收益率：', rate],
  ] as const
  return (
    <View style={holdingStyles.lower}>
      {parts.map(([label, value], index) => (
        <Text key={label} style={[holdingStyles.lowerText, index === 0 && holdingStyles.lowerFirst]}>
          {label}
          <Text style={{ color }}>{withPlus(value, fund.incomeState)}</Text>
        </Text>
      ))}
    </View>
  )
}
