/*
 * Puts the terms of a private fund under two tabs, one for buying and one for selling. TwoTabs
 * keeps the chosen index and calls back for the content, so just the chosen side is rendered. Both
 * sides are rows of label and value read from the same product detail, and both use one framed
 * table for their fee rates.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import type { PrivateProductDetail, PrivateProductFee } from '@/core/requests/privateProducts'
import { formatDecimalAMount, formatMarketValue, formatMoney } from '@/platform/formatters'
import { colors, dimensions } from '@/res'
import { LabelRow } from './LabelRow'
import { calcurateMoney } from './privateProductRules'
import { TwoColumns } from './TwoColumns'
import { TwoTabs } from './TwoTabs'

/** The terms of buying and of selling. */
export function TradeNoticeTabView({ detail }: { detail: PrivateProductDetail }) {
  return (
    <TwoTabs
      isBold
      titles={['认购需知', '赎回需知']}
      renderTab={(index) => (
        <View style={styles.rows}>{index === 0 ? <Buying detail={detail} /> : <Selling detail={detail} />}</View>
      )}
    />
  )
}

/**
 * The amounts go through calcurateMoney, which reads null and 0 as "--" and changes the unit at
 * ten thousand: 9999.5 gives "9999.50元" and 1000000 gives "100.00万元". The row without a value is
 * the caption of the fee table below it.
 */
function Buying({ detail }: { detail: PrivateProductDetail }) {
  return (
    <>
      <LabelRow label="起投金额" value={calcurateMoney(detail.minInvestAmount)} />
      <LabelRow label="递增金额" value={calcurateMoney(detail.increaseAmount)} />
      <LabelRow label="追加起投金额" value={calcurateMoney(detail.appendMinInvestAmount)} />
      <LabelRow label="追加递增金额" value={calcurateMoney(detail.appendIncreaseAmount)} />
      <LabelRow label="认购/申购费率" />
      <Fees titles={['金额', '费率']} fees={detail.productFee.sgFee} />
      <LabelRow label="固定开放日" value={detail.fixedOpenDate} />
      <Text style={styles.note}>*如遇非交易日则提前或顺延，以基金合同中产品开放日相关描述说明为准</Text>
    </>
  )
}

/**
 * Unlike the buying amounts, a remainder or least amount of 0 is formatted as a figure here, and
 * null alone reads "--". A canRedeem other than 1 counts as no.
 */
function Selling({ detail }: { detail: PrivateProductDetail }) {
  const { canRedeem, redeemRemainderMarketValue: remainder, redeemMinAmount: least } = detail
  return (
    <>
      <LabelRow label="是否可赎回" value={canRedeem === 1 ? '是' : '否'} />
      <LabelRow label="赎回提交申请时间" value={detail.apply_time_describe} />
      <LabelRow label="赎回开放日" value={detail.open_day_describe} />
      <LabelRow label="预计赎回到账时间" value={detail.account_time_describe} />
      <LabelRow label="赎回剩余市值" value={remainder === null ? '--' : `不少于${formatMarketValue(remainder)}`} />
      <LabelRow label="起赎份额" value={least === null ? '--' : `${formatDecimalAMount(formatMoney(least))}份`} />
      <LabelRow label="赎回费率" />
      <Fees titles={['持有期限', '费率']} fees={detail.productFee.shFee} />
    </>
  )
}

/**
 * feeValue serves as the React key, so it has to be unique within one list of fees. An empty list
 * leaves the heading row alone.
 */
function Fees({ titles: [left, right], fees }: { titles: [string, string]; fees: PrivateProductFee[] }) {
  return (
    <View style={styles.fees}>
      <TwoColumns isHead isFramed left={left} right={right} />
      {fees.map(({ feeValue, feeRate }) => (
        <TwoColumns key={feeValue} isFramed left={feeValue} right={feeRate} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  rows: { paddingVertical: 8 },
  fees: { marginHorizontal: dimensions.h, marginBottom: 10 },
  note: { paddingHorizontal: dimensions.h, paddingVertical: 8, fontSize: 12, lineHeight: 18, color: colors.content },
})
