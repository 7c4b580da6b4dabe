import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import type { Navigation } from '@/core/navigation'
import { useQueryFundTillNetValueList } from '@/core/requests/cofferly'
import type { CustomerFamilyAsset } from '@/core/requests/customerFamilyAsset'
import { TILL_DEFULT_FUND_CODE } from '@/core/requests/productLists'
import { formatMoney, withUnit } from '@/platform/formatters'
import { colors, stylez } from '@/res'
import { pushToSingleFundDetailScreen } from '@/screens/fundDetail/fundDetailRoute'
import { ProductCard } from '../recommended/ProductCard'
import { CashDiagnosisChart } from './CashDiagnosisChart'
import { NotchedSeparateView } from './NotchedSeparateView'

/** The diagnosis of a friend's cash. */
export function CashDiagnosisContent({ assetData }: { assetData: CustomerFamilyAsset }) {
  const navigation = useNavigation<Navigation>()
  const cofferly = useQueryFundTillNetValueList().data?.firstData
  const { cashTotalAsset: held, platFormCashTotalAsset: suggested } = assetData
  const isKnown = held !== null && suggested !== null
  return (
    <View>
      {isKnown && (
        <View style={styles.chart}>
          <CashDiagnosisChart held={held} suggested={suggested} />
        </View>
      )}
      <View style={styles.amounts}>
        <Amount value={held} caption="持仓金额" />
        <Amount value={suggested} caption="建议金额" />
      </View>
      <NotchedSeparateView />
      <View style={styles.advice}>
        {isKnown && <Text style={styles.sentence}>{cashAdvice(held, suggested)}</Text>}
        <ProductCard
          name="Cofferly"
          nameStyle={stylez.asset_diagnose_highlight}
          profit={cofferly?.moneyFundSevenDayAnnualProfit ?? null}
          decimals={4}
          isPlain
          caption="七日年化最高"
          sellingPoints={['零手续费', '日日计息']}
          onPress={() =>
            pushToSingleFundDetailScreen(navigation, { fundCode: cofferly?.fundCode || TILL_DEFULT_FUND_CODE })
          }
        />
      </View>
    </View>
  )
}

function cashAdvice(held: number, suggested: number): string {
  if (held === 0) return '您当前尚未配置任何现金资产，建议您适当配置，以获得更好的投资体验。'
  const when = held > suggested ? '您可定期' : '建议您'
  return `您当前持有${formatMoney(held)}元现金资产，储备适量现金资产有助于您更好面对其他资产出现的短期波动，${when}根据自身的财务状况进行调整。`
}

function Amount({ value, caption }: { value: number | null; caption: string }) {
  return (
    <View style={styles.amount}>
      <Text style={styles.value}>{withUnit(formatMoney(value), '元')}</Text>
      <Text style={styles.caption}>{caption}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  chart: { marginHorizontal: 20 },
  amounts: { flexDirection: 'row', marginTop: 10, marginHorizontal: 20, marginBottom: 14 },
  amount: { flex: 1, alignItems: 'center', rowGap: 4 },
  value: { fontSize: 14, fontVariant: ['tabular-nums'], color: colors.title },
  caption: { fontSize: 12, color: colors.contentLight },
  advice: { paddingHorizontal: 16 },
  sentence: { fontSize: 15, lineHeight: 24, color: colors.title },
})
