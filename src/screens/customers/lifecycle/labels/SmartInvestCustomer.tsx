/*
 * Draws one friend as a row: name and segment on top, four details below, and an optional button
 * at the top right. The row and the button report to separate callbacks, and the parent decides
 * where each leads. Missing details appear as "--".
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { OperationUser } from '@/core/requests/lifecycle'
import { formatMoney } from '@/platform/formatters'
import { colors, dimensions, fontWeights } from '@/res'

type SmartInvestCustomerProps = {
  user: OperationUser
  /** Shows the button for strategies. */
  haveValidStrategie: boolean
  /**
   * The button is a sibling of the row's touchable and not its child, so a press on it doesn't
   * call onItemPress as well.
   */
  onMaintainPress: () => void
  onItemPress: () => void
  style?: StyleProp<ViewStyle>
}

/**
 * The name line gives way on the right only while the button is shown. The segment is left out
 * when user.rfm is an empty string, as its padding and background would otherwise still draw a
 * small pill.
 */
export function SmartInvestCustomer(props: SmartInvestCustomerProps) {
  const { user, haveValidStrategie, onMaintainPress, onItemPress, style } = props
  return (
    <View style={[styles.row, style]}>
      <KQTouchableOpacity onPress={onItemPress}>
        <View style={[styles.nameLine, haveValidStrategie && styles.besideButton]}>
          <Text numberOfLines={1} style={styles.name}>
            {user.userCname}
          </Text>
          {user.rfm !== '' && (
            <Text numberOfLines={1} style={styles.segment}>
              {user.rfm}
            </Text>
          )}
        </View>
        <View style={styles.line}>
          <Detail label="注册日期：" value={user.registTimeStr} />
          <Detail label="最近登录：" value={user.lastLoginDateStr} />
        </View>
        <View style={[styles.line, styles.lastLine]}>
          <Detail label="基金存量：" value={formatMoney(user.fundStockFee)} />
          <Detail label="最近交易：" value={user.latestInvestTimeStr} />
        </View>
        <Divider />
      </KQTouchableOpacity>
      {haveValidStrategie && (
        <KQTouchableOpacity activeOpacity={0.6} style={styles.button} onPress={onMaintainPress}>
          <Text style={styles.buttonText}>去维系</Text>
        </KQTouchableOpacity>
      )}
    </View>
  )
}

/**
 * Two of these share a line in equal halves. The fallback uses ||, so an empty string becomes "--"
 * as well as null. A value too long for its half is set in a smaller font instead of wrapping.
 */
function Detail({ label, value }: { label: string; value: string }) {
  return (
    <View style={styles.detail}>
      <Text style={styles.label}>{label}</Text>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
        {value || '--'}
      </Text>
    </View>
  )
}

/**
 * The button is positioned absolutely and takes up no room, so besideButton keeps the name line
 * clear of it; marginRight wins over marginHorizontal. The name may shrink and the segment may
 * not, so a long name is cut off while the segment stays whole. The button's middle is at 14 + 24
 * / 2 = 26, close to the middle of the name line, 53 / 2 = 26.5.
 */
const styles = StyleSheet.create({
  row: { backgroundColor: colors.white },
  nameLine: { flexDirection: 'row', alignItems: 'center', height: 53, marginHorizontal: dimensions.h },
  besideButton: { marginRight: 88 },
  name: { flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: fontWeights.Bold, color: colors.title },
  segment: {
    flexShrink: 0,
    height: 18,
    marginLeft: 8,
    paddingHorizontal: 8,
    borderRadius: 9,
    fontSize: 12,
    lineHeight: 18,
    color: colors.white,
    backgroundColor: '#FF954C',
    overflow: 'hidden',
  },
  // Outside the row's touch area, so that screen readers find both.
  button: {
    position: 'absolute',
    top: 14,
    right: dimensions.h,
    height: 24,
    justifyContent: 'center',
    paddingHorizontal: 11,
    borderRadius: 12,
    backgroundColor: colors.gold,
  },
  buttonText: { fontSize: 13, lineHeight: 18, color: colors.white },
  line: { flexDirection: 'row', gap: 8, marginHorizontal: dimensions.h },
  lastLine: { marginTop: 10, marginBottom: 18 },
  detail: { flex: 1, flexDirection: 'row' },
  label: { fontSize: 14, lineHeight: 20, color: colors.content },
  value: { flex: 1, fontSize: 14, lineHeight: 20, fontVariant: ['tabular-nums'], color: colors.title },
})
