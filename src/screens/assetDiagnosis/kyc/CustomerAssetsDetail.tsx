import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQCard } from '@/components/KQCard'
import { setCustomerAssetsDebtById } from '@/core/store/slices/customerAssetsDebtById'
import type { BalanceSheetRow } from '@/core/store/slices/kycAnswers'
import { formatLargeAmountInput, formatRequestInputValue } from '@/platform/formatters'
import { nativeToast } from '@/platform/host'
import { colors, dimensions, fontWeights } from '@/res'
import { QuestionPage } from '@/screens/planning/widgets/QuestionPage'
import { useWheel } from '@/screens/planning/widgets/useWheel'
import { VQRobotBar } from '@/screens/planning/widgets/VQRobotBar'
import { Answers } from './Answers'
import {
  expiries,
  expiryOf,
  KEEPS,
  lacksYears,
  sentRows,
  shownBalance,
  total,
  withExpiry,
  withMoney,
} from './balanceSheet'
import { FieldCell, PickCell } from './FieldCell'
import type { KycPageProps } from './kycPages'
import { NextButton } from './NextButton'
import { useAnswers } from './useAnswers'

type List = 'assetsList' | 'debtsList'

/** The family's assets and debts. */
export function CustomerAssetsDetail({ orderId, onNextStepPress }: KycPageProps) {
  const { answers, change, save } = useAnswers('customerAssetsDebtById', orderId, setCustomerAssetsDebtById)
  const { pick, wheel } = useWheel()
  const { assetsList, debtsList } = shownBalance(answers)
  const edit = (list: List, name: string, update: (row: BalanceSheetRow) => BalanceSheetRow) =>
    change((now) => {
      const balance = shownBalance(now)
      return { ...balance, [list]: balance[list].map((row) => (row.name === name ? update(row) : row)) }
    })

  const nextStep = () => {
    if (lacksYears([...assetsList, ...debtsList])) return nativeToast('请选择到期年限')
    save({
      toStep: (now) => ({ step: '4', orderId, balanceSheet: JSON.stringify(sentRows(shownBalance(now))) }),
      savedIn: (reply) => reply.debt,
      next: onNextStepPress,
    })
  }
  const showRow = (list: List) => (row: BalanceSheetRow) => (
    <BalanceRow
      key={row.name}
      row={row}
      unit={list === 'assetsList' ? '万' : '万元/年'}
      onMoneyChange={(money) => edit(list, row.name, (now) => withMoney(now, money))}
      onExpiryPress={() =>
        pick({
          data: expiries(row),
          selected: expiryOf(row),
          onPick: (choice) => edit(list, row.name, (now) => withExpiry(now, choice)),
        })
      }
    />
  )
  return (
    <>
      <QuestionPage title="请输入客户资产明细">
        <Answers>
          <KQCard>
            <ListTitle text="资产明细" note="（不包括自住房）" />
            {assetsList.map(showRow('assetsList'))}
          </KQCard>
        </Answers>
        <Total title="家庭现有资产总额" total={total(assetsList)} />
        <VQRobotBar title="请输入客户负债明细" style={styles.robot} />
        <Answers>
          <KQCard>
            <ListTitle text="负债明细" />
            {debtsList.map(showRow('debtsList'))}
          </KQCard>
        </Answers>
        <Total title="家庭现有负债总额" total={total(debtsList)} />
        <NextButton onSkip={onNextStepPress} onSave={nextStep} />
      </QuestionPage>
      {wheel}
    </>
  )
}

const ListTitle = ({ text, note }: { text: string; note?: string }) => (
  <Text accessibilityRole="header" style={styles.title}>
    {text}
    {note && <Text style={styles.note}>{note}</Text>}
  </Text>
)

type BalanceRowProps = {
  row: BalanceSheetRow
  unit: string
  onMoneyChange: (money: string) => void
  onExpiryPress: () => void
}

function BalanceRow({ row, unit, onMoneyChange, onExpiryPress }: BalanceRowProps) {
  const expiry = expiryOf(row)
  return (
    <View style={styles.row}>
      <FieldCell
        title={row.name}
        maxLength={5}
        value={formatRequestInputValue(row.money)}
        unit={unit}
        onChangeText={(text) => onMoneyChange(formatLargeAmountInput({ value: text }))}
      />
      <PickCell
        title="到期年限"
        value={expiry}
        unit={expiry === KEEPS ? undefined : '年'}
        disabled={expiry === '0'}
        onPress={onExpiryPress}
      />
    </View>
  )
}

const Total = ({ title, total }: { title: string; total: string }) => (
  <KQCard style={styles.total}>
    <Text style={styles.totalTitle}>{title}</Text>
    <Text style={styles.totalFigure}>{total}</Text>
  </KQCard>
)

const styles = StyleSheet.create({
  title: { padding: dimensions.h, fontSize: 17, fontWeight: fontWeights.Semibold, color: colors.title },
  note: { fontSize: 13, fontWeight: fontWeights.Regular, color: colors.subtitle },
  row: { borderTopWidth: 5, borderTopColor: colors.background },
  total: { alignItems: 'center', marginTop: 12, paddingVertical: 20 },
  totalTitle: { fontSize: 15, color: colors.content },
  totalFigure: {
    marginTop: 8,
    fontSize: 28,
    fontWeight: fontWeights.Semibold,
    fontVariant: ['tabular-nums'],
    color: colors.title,
  },
  robot: { marginTop: 40 },
})
