/*
 * Shows a fund manager's profile and the funds in their charge. The route parameters go unchanged
 * into the request, and the answer feeds ManagerView at the top and one row per fund below.
 * Pressing a row opens that fund's detail screen with its name and code. Loading, empty and error
 * states are left to StatefulContainer, and a press in the error state loads again.
 */
import { StyleSheet, View } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { type ManagedFund, requestFundManagerDetail } from '@/core/requests/fundArchives'
import { useLoad } from '@/core/useLoad'
import { appAtRest } from '@/platform/afterInteractions'
import { formatPercent } from '@/platform/formatters'
import { getColorByValue } from '@/platform/fundValues'
import { colors, dimensions, fontWeights } from '@/res'
import { pushToSingleFundDetailScreen } from '@/screens/fundDetail/fundDetailRoute'
import { ManagerView } from './ManagerView'
import { MANAGER_DETAIL, type ManagerDetailRouteParams } from './managerDetailRoute'

function ManagerDetailScreen({ navigation, route }: ScreenProps<ManagerDetailRouteParams>) {
  // The request is sent only after appAtRest has resolved. Both waits belong to the same promise,
  // so useLoad sees them as one load, and a failure in either rejects it.
  const { type, data, load } = useLoad(async () => {
    await appAtRest()
    return requestFundManagerDetail(route.params)
  })
  // A load can succeed without bringing a manager; that is turned into the empty state here. The
  // check of data around the page is needed as well, because its fields are read as soon as the
  // children are created, whatever state the container shows. The answer has to contain
  // productList, if only as an empty array.
  return (
    <Scaffold titleBar={{ title: '基金经理', bottomLine: true }}>
      <StatefulContainer type={type === 'content' && !data ? 'empty' : type} onErrorPress={load}>
        {data && (
          <ScrollView contentContainerStyle={styles.page}>
            <ManagerView
              name={data.preManagerName}
              portrait={data.fundManagerHeadImg}
              startDate={data.tenureStartDate}
              periodReturn={data.fundFundmanagerPeriodReturn}
              introduction={data.fundManagerIntroduce}
            />
            <Divider size="middle" />
            <Text style={styles.heading}>在任情况</Text>
            {data.productList.map((fund) => (
              <FundInOffice
                key={fund.fundCode}
                fund={fund}
                onPress={() =>
                  pushToSingleFundDetailScreen(navigation, { fundName: fund.fundName, fundCode: fund.fundCode })
                }
              />
            ))}
          </ScrollView>
        )}
      </StatefulContainer>
    </Scaffold>
  )
}

/**
 * One fund with the manager's return and rank. Each row draws the line above itself, which also
 * separates the first one from the heading.
 */
function FundInOffice({ fund, onPress }: { fund: ManagedFund; onPress: () => void }) {
  // A rank or a count of 0 is treated like a missing one: rank 12 with no count shows as "12/--".
  // The colour of the return is taken from the raw number, not from the formatted text.
  const { fundFundmanagerPeriodReturn: periodReturn, tenureStartDate, typeRank, typeNumber } = fund
  return (
    <>
      <Divider />
      <KQTouchableOpacity activeOpacity={0.6} style={styles.fund} onPress={onPress}>
        <View style={styles.names}>
          <Text numberOfLines={1} style={styles.text}>
            {fund.fundName}
          </Text>
          <Text numberOfLines={1} style={styles.small}>
            {fund.fundCode}
          </Text>
        </View>
        <View style={styles.return}>
          <Text style={[styles.text, { color: getColorByValue(periodReturn) }]}>{formatPercent(periodReturn)}</Text>
          <Text style={styles.small}>{monthOf(tenureStartDate)}-至今</Text>
        </View>
        <View style={styles.rank}>
          <Text numberOfLines={1} style={styles.text}>
            {typeRank || '--'}/{typeNumber || '--'}
          </Text>
          <Text style={styles.small}>任期排行</Text>
        </View>
      </KQTouchableOpacity>
    </>
  )
}

/** "2019-03-15" becomes "2019年03月"; a year alone stays as it is. */
function monthOf(date: string): string {
  // The day is dropped. An empty date splits into one empty part, so there is no month, and the
  // result is "--".
  const [year, month] = date.split('-')
  return month ? `${year}年${month}月` : date || '--'
}

/**
 * The return and rank columns have fixed widths and only the names stretch, so the figures stand
 * under each other from row to row however long a name is.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: 30 },
  heading: {
    height: 40,
    lineHeight: 40,
    paddingHorizontal: dimensions.h,
    fontSize: 16,
    fontWeight: fontWeights.Semibold,
    color: colors.title,
  },
  fund: { flexDirection: 'row', alignItems: 'center', height: 60, paddingHorizontal: dimensions.h },
  names: { flex: 1, gap: 3 },
  return: { width: 127, alignItems: 'center', gap: 3 },
  rank: { width: 80, alignItems: 'flex-end', gap: 3 },
  text: { fontSize: 14, lineHeight: 20, fontVariant: ['tabular-nums'], color: colors.title },
  small: { fontSize: 12, lineHeight: 16, fontVariant: ['tabular-nums'], color: colors.subtitle },
})

export const STACK_CONFIG = { name: MANAGER_DETAIL, component: ManagerDetailScreen }
