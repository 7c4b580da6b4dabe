import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQCard } from '@/components/KQCard'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { InsuranceKind, InsuranceProduct } from '@/core/store/slices/kycAnswers'
import { formatLargeAmountInput, formatSmallAmountInput } from '@/platform/formatters'
import { colors, dimensions, fontWeights } from '@/res'
import { rowStyle } from '@/screens/planning/widgets/rowStyle'
import { useIsEditable } from './Answers'
import { FieldCell } from './FieldCell'

type Change<Value> = (update: (now: Value) => Value) => void
type InsuranceViewProps = { insurance: InsuranceKind; onInsurnceChange: Change<InsuranceKind> }

/** The products of one kind that a member holds. */
export function InsuranceView({ insurance, onInsurnceChange }: InsuranceViewProps) {
  const { insuranceName, products } = insurance
  const isEditable = useIsEditable()
  const change: Change<InsuranceProduct[]> = (update) =>
    onInsurnceChange((now) => ({ ...now, products: update(now.products) }))
  return (
    <KQCard style={styles.kind}>
      <View style={styles.head}>
        <Text accessibilityRole="header" style={styles.title}>
          {insuranceName}
        </Text>
        {isEditable && (
          <KQTouchableOpacity
            accessibilityLabel={`增加${insuranceName}产品`}
            activeOpacity={0.6}
            style={styles.add}
            onPress={() => change((now) => [...now, NEW_PRODUCT])}
          >
            <Text style={styles.addText}>+增加产品</Text>
          </KQTouchableOpacity>
        )}
      </View>
      {products.map((product, index) => (
        <ProductView
          key={index}
          label={`${insuranceName}${index + 1}`}
          product={product}
          onProductChange={(part) =>
            change((now) => now.map((each, place) => (place === index ? { ...each, ...part } : each)))
          }
          onDeleteProduct={() => change((now) => now.toSpliced(index, 1))}
        />
      ))}
    </KQCard>
  )
}

const NEW_PRODUCT: InsuranceProduct = { productName: '', premiumCoverage: 0, premiumAmount: 0 }

type ProductViewProps = {
  label: string
  product: InsuranceProduct
  onProductChange: (part: Partial<InsuranceProduct>) => void
  onDeleteProduct: () => void
}

function ProductView({ label, product, onProductChange, onDeleteProduct }: ProductViewProps) {
  const { productName = '', premiumCoverage = '', premiumAmount = '' } = product
  const isEditable = useIsEditable()
  return (
    <View style={styles.product}>
      <FieldCell
        title="产品名称"
        label={`${label}产品名称`}
        keyboardType="default"
        value={productName}
        onChangeText={(text) => onProductChange({ productName: text })}
      />
      <FieldCell
        title="保额"
        label={`${label}保额`}
        keyboardType="decimal-pad"
        maxLength={7}
        value={String(premiumCoverage)}
        unit="万"
        onChangeText={(text) => onProductChange({ premiumCoverage: formatLargeAmountInput({ value: text }) })}
        style={rowStyle}
      />
      <FieldCell
        title="保费"
        label={`${label}保费`}
        keyboardType="decimal-pad"
        maxLength={7}
        value={String(premiumAmount)}
        unit="元"
        onChangeText={(text) => onProductChange({ premiumAmount: formatSmallAmountInput(text) })}
        style={rowStyle}
      />
      {isEditable && (
        <KQTouchableOpacity activeOpacity={0.6} style={[rowStyle, styles.delete]} onPress={onDeleteProduct}>
          <Text style={styles.deleteText}>删除产品</Text>
        </KQTouchableOpacity>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  kind: { marginTop: 12 },
  head: { flexDirection: 'row', alignItems: 'center', height: 56, paddingLeft: dimensions.h },
  title: { flex: 1, fontSize: 17, fontWeight: fontWeights.Semibold, color: colors.title },
  add: { height: 56, justifyContent: 'center', paddingLeft: 40, paddingRight: dimensions.h },
  addText: { fontSize: 15, color: colors.primaryBlue },
  product: { borderTopWidth: 5, borderTopColor: colors.background },
  delete: { height: 48, justifyContent: 'center', alignItems: 'center' },
  deleteText: { fontSize: 15, color: colors.warning },
})
