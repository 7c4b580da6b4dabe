import { StyleSheet, View } from 'react-native'
import type { PrivateProductDetail } from '@/core/requests/privateProducts'
import { colors } from '@/res'
import { LabelRow } from './LabelRow'
import { formatLockTime, formatOperationWay, formatProfitDistribution } from './privateProductRules'
import { TitleView } from './TitleView'

export function BasicMaterialView({ productDetail }: { productDetail: PrivateProductDetail }) {
  const { periodLockUpType, periodLockUpTime, managers, custodian } = productDetail
  return (
    <View style={styles.block}>
      <TitleView title="基本资料" />
      <View style={styles.rows}>
        <LabelRow label="基金名称" value={productDetail.productName} />
        <LabelRow label="备案编号" value={productDetail.recordNumber} />
        <LabelRow label="运作方式" value={formatOperationWay(productDetail.operationWay)} />
        <LabelRow label="期限" value={formatLockTime(periodLockUpType, periodLockUpTime)} />
        <LabelRow label="管理人" value={managers || '--'} />
        <LabelRow label="托管人" value={custodian || '--'} />
        <LabelRow label="收益分配" value={formatProfitDistribution(productDetail.profitDistribution)} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({ block: { backgroundColor: colors.white }, rows: { paddingVertical: 8 } })
