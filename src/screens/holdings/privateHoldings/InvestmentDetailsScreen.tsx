/*
 * Shows the purchases of one fund as a timeline, each step having a dot, a start date and a card
 * with two figures. The route params feed the request, and the rows it returns become the steps.
 * Touching a card opens that purchase's own screen, with ids taken partly from the row and partly
 * from the route.
 */
import { StyleSheet, View } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { KQRefreshControl } from '@/components/lists/KQRefreshControl'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { type PrivateSubscriptionRow, requestSmProductDetailList } from '@/core/requests/holdings'
import { useLoad } from '@/core/useLoad'
import { formatMoney } from '@/platform/formatters'
import { useOnRefresh } from '@/platform/useOnRefresh'
import { colors, fontWeights } from '@/res'
import { isNeedToHideByProductName } from '../holdDetail/holdingRules'
import { INVESTMENT_DETAILS, type InvestmentDetailsParams } from './investmentDetailsRoute'
import { pushToSubscriptionScreen } from './subscriptionDetailsRoute'

/** A friend's purchases of one private fund. */
function InvestmentDetailsScreen({ navigation, route }: ScreenProps<InvestmentDetailsParams>) {
  // The two optional params fall back to '', so the title and the request get a string either way.
  const { fundName = '', productId, userId, idCardNo = '' } = route.params
  // load serves the retry after an error, refresh the pull gesture.
  const { type, data, load, refresh } = useLoad(() =>
    requestSmProductDetailList({ productId, CUSTOMER_USER_ID: userId, CUSTOMER_IDCARD_NO: idCardNo }),
  )
  const { refreshing, onRefresh } = useOnRefresh(refresh)
  // The product and investment ids come from the touched row; the name and the friend's ids are
  // passed on from this screen's own params.
  const open = (purchase: PrivateSubscriptionRow) => {
    const { investmentId } = purchase
    pushToSubscriptionScreen(navigation, { fundName, productId: purchase.productId, investmentId, userId, idCardNo })
  }
  // A loaded list without rows is shown as 'empty' whatever the type says. While data is undefined
  // the comparison is false, so the type passes through unchanged.
  return (
    <Scaffold titleBar={{ title: fundName, bottomLine: true }} style={styles.ground}>
      <StatefulContainer type={data?.length === 0 ? 'empty' : type} onErrorPress={load}>
        <ScrollView
          contentContainerStyle={styles.steps}
          refreshControl={<KQRefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
        >
          {data?.map((purchase, index) => (
            <Step key={index} purchase={purchase} isLast={index === data.length - 1} onPress={() => open(purchase)} />
          ))}
        </ScrollView>
      </StatefulContainer>
    </Scaffold>
  )
}

type StepProps = { purchase: PrivateSubscriptionRow; isLast: boolean; onPress: () => void }

/**
 * The line is rendered first, so the dot is painted over it. It begins at 10, the middle of the 20
 * high heading, and runs 10 past the step's end to the middle of the next heading. The last step
 * has nothing to connect to and gets no line.
 */
function Step({ purchase, isLast, onPress }: StepProps) {
  const { productName, productStartDate, currentMarketValue, originalAmount } = purchase
  // Only the market value is hidden for certain product names; the purchase amount is always
  // shown. "as const" keeps each pair a tuple.
  const figures = [
    ['当前市值', isNeedToHideByProductName(productName) ? '--' : formatMoney(currentMarketValue)],
    ['认购金额', formatMoney(originalAmount)],
  ] as const
  return (
    <View>
      {!isLast && <View style={styles.line} />}
      <View style={styles.heading}>
        <View style={styles.dot} />
        <Text style={styles.date}>{`起算日：${productStartDate}`}</Text>
      </View>
      <KQTouchableOpacity activeOpacity={0.8} style={styles.card} onPress={onPress}>
        <View style={styles.pointer} />
        {figures.map(([label, value]) => (
          <View key={label} style={styles.figure}>
            <Text style={styles.label}>{label}</Text>
            <Text numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
              {value}
            </Text>
          </View>
        ))}
      </KQTouchableOpacity>
    </View>
  )
}

/**
 * Sets the line and the card too. The line's left is 8 / 2 - 0.5 = 3.5, so with a width of 1 it is
 * centred on the dot at 4. The card's margin is 8 + 12 = 20, where the date's text also begins.
 * The pointer is a square turned by 45 degrees, half of it above the card's edge.
 */
const DOT = 8

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.background },
  steps: { paddingHorizontal: 16, paddingVertical: 20 },
  line: {
    position: 'absolute',
    top: 10,
    bottom: -10,
    left: DOT / 2 - 0.5,
    width: 1,
    backgroundColor: colors.primary,
  },
  heading: { flexDirection: 'row', alignItems: 'center', height: 20 },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: colors.primary },
  date: { marginLeft: 12, fontSize: 14, fontVariant: ['tabular-nums'], color: colors.primary },
  card: {
    flexDirection: 'row',
    columnGap: 12,
    marginTop: 12,
    marginBottom: 20,
    marginLeft: DOT + 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  pointer: {
    position: 'absolute',
    top: -5,
    left: 20,
    width: 10,
    height: 10,
    transform: [{ rotate: '45deg' }],
    backgroundColor: colors.white,
  },
  figure: { flex: 1 },
  label: { fontSize: 12, color: colors.contentLight },
  value: {
    marginTop: 6,
    fontSize: 17,
    fontWeight: fontWeights.Semibold,
    fontVariant: ['tabular-nums'],
    color: colors.title,
  },
})

export const STACK_CONFIG = { name: INVESTMENT_DETAILS, component: InvestmentDetailsScreen }
