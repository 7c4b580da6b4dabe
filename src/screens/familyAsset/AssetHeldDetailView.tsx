/*
 * Shows three figures for one part of the account and, below them, a list of holdings that can be
 * opened and closed. accountOf picks the numbers and the holdings for the category code, Profit
 * and Figure draw the numbers, and useCollapse holds the state of the list. The list and its
 * toggle appear only when the total is known and above zero, so an empty part shows its figures
 * alone.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { CollapseView } from '@/components/CollapseView'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { useCollapse } from '@/components/useCollapse'
import type { CustomerFamilyAsset } from '@/core/requests/customerFamilyAsset'
import { formatMoney, formatMoneyWithPlus } from '@/platform/formatters'
import { getColorByValue } from '@/platform/fundValues'
import { colors, fontWeights } from '@/res'
import { accountOf } from './accounts'

/** The value, the profit and the holdings of one part of the family account. */
export function AssetHeldDetailView({ categoryCode, data }: { categoryCode: string; data: CustomerFamilyAsset }) {
  // One flag drives both CollapseView and the wording of the toggle, which names what a press will
  // do: while collapse is true it offers to expand the list.
  const { collapse, toggleCollapse } = useCollapse(true)
  const { total, latestProfit, allProfit, holdings } = accountOf(data, categoryCode)
  // The null check has to come before the comparison because the total can be unknown. The key
  // joins the index to the fund code, so two rows of the same fund still get different keys.
  return (
    <View style={styles.detail}>
      <View style={styles.figures}>
        <Figure text={formatMoney(total)} caption="资产(元)" />
        <Profit value={latestProfit} caption="最新收益(元)" />
        <Profit value={allProfit} caption="累计收益(元)" />
      </View>
      {total !== null && total > 0 && (
        <>
          <CollapseView collapse={collapse}>
            <View style={styles.holdings}>
              {holdings.map(({ fundCode, fundName, totalAsset }, index) => (
                <View key={`${fundCode}${index}`} style={styles.holding}>
                  <Text numberOfLines={1} style={styles.name}>
                    {fundName}
                  </Text>
                  <Text style={styles.amount}>{formatMoney(totalAsset)}元</Text>
                </View>
              ))}
            </View>
          </CollapseView>
          <KQTouchableOpacity activeOpacity={0.6} wait={200} style={styles.toggle} onPress={toggleCollapse}>
            <Text style={styles.toggleText}>{collapse ? '展开资产明细' : '收起资产明细'}</Text>
          </KQTouchableOpacity>
        </>
      )}
    </View>
  )
}

/**
 * Sign and colour come from the same value, so they can't drift apart.
 */
const Profit = ({ value, caption }: { value: number | null; caption: string }) => (
  <Figure text={formatMoneyWithPlus(value)} caption={caption} color={getColorByValue(value)} />
)

/**
 * The colour stands after styles.value in the array. Only Profit passes one; the total takes the
 * default.
 */
function Figure({ text, caption, color = colors.title }: { text: string; caption: string; color?: string }) {
  return (
    <View style={styles.figure}>
      <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.value, { color }]}>
        {text}
      </Text>
      <Text style={styles.caption}>{caption}</Text>
    </View>
  )
}

/**
 * A holding's name may shrink but its amount may not, so a long name is cut and the amount stays
 * whole.
 */
const styles = StyleSheet.create({
  detail: { paddingHorizontal: 12, paddingVertical: 14 },
  figures: { flexDirection: 'row', columnGap: 6 },
  figure: { flex: 1, alignItems: 'center', rowGap: 5 },
  value: { fontSize: 15, lineHeight: 20, fontWeight: fontWeights.Semibold, fontVariant: ['tabular-nums'] },
  caption: { fontSize: 12, color: colors.contentLight },
  holdings: { marginTop: 14, padding: 12, rowGap: 10, borderRadius: 6, backgroundColor: colors.background },
  holding: { flexDirection: 'row', justifyContent: 'space-between', columnGap: 12 },
  name: { flexShrink: 1, fontSize: 13, color: colors.content },
  amount: { flexShrink: 0, fontSize: 13, fontVariant: ['tabular-nums'], color: colors.title },
  toggle: { alignSelf: 'center', marginTop: 6, paddingTop: 8, paddingHorizontal: 12 },
  toggleText: { fontSize: 13, color: colors.primaryBlue },
})
