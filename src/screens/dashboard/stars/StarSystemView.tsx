/*
 * Draws the dashboard card about star grades from one StarSystem object and opens the lists behind
 * its numbers. The object has three parts that may each be missing, and the sections deal with
 * that separately. A press hands the whole object to the statistic screen, which picks the tabs
 * and advisors from it.
 */
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { Navigation } from '@/core/navigation'
import type { StarSystem } from '@/core/requests/dashboard'
import { colors, images } from '@/res'
import { Card, CardHead } from '../Card'
import { FigureGrid } from '../FigureCells'
import { pushToStarWealthAdvisorStatisticScreen } from './starStatisticRoute'

/**
 * Pairs of cell title and field in starGroupMap, in display order. `as const` keeps the field
 * names as literal types, so a misspelt one fails to compile.
 */
const groups = [
  ['财富顾问', 'wealthCounselorNum'],
  ['一星财富顾问', 'oneStarNum'],
  ['二星财富顾问', 'twoStarNum'],
  ['三星财富顾问', 'threeStarNum'],
  ['四星财富顾问', 'fourStarNum'],
  ['五星财富顾问', 'fiveStarNum'],
] as const

/**
 * Only null and undefined become '--'; a real 0 is shown as '0'.
 */
const countText = (value: number | null | undefined) => String(value ?? '--')

/**
 * The star grades of the manager's people: expected changes, results of the last rating, and the number in each grade.
 */
export function StarSystemView({ navigation, starSystem }: { navigation: Navigation; starSystem: StarSystem }) {
  // The grid of expected changes appears if either of the first two parts exists. With just
  // priorPeriodMap present, both its cells show '--'. The row about the last rating is drawn in
  // any case, with '--' for missing counts.
  const { planStarMap, priorPeriodMap, starGroupMap } = starSystem
  // `isPriStar` selects the tabs of the last rating, otherwise those of the expected changes;
  // `tabIndex` is the position within them. Calls are wrapped in arrow functions so that a press
  // event can't arrive as the first argument.
  const open = (isPriStar: boolean, tabIndex = 0) =>
    pushToStarWealthAdvisorStatisticScreen(navigation, { isPriStar, tabIndex, starSystem })
  // Makes a nested Text, so the numbers stand out in colour while the sentence still flows and
  // truncates as one line.
  const count = (value: number | null | undefined) => <Text style={styles.count}>{countText(value)}</Text>
  return (
    <Card>
      <CardHead title="星级体系" />
      <Text style={styles.subject}>重点关注跟踪</Text>
      {(planStarMap || priorPeriodMap) && (
        <View style={styles.grid}>
          <FigureGrid
            cells={[
              {
                title: '拟升星财富顾问',
                value: countText(planStarMap?.planUpStarNum),
                onPress: () => open(false),
              },
              {
                title: '拟降星财富顾问',
                value: countText(planStarMap?.planFallStarNum),
                // Tab 1 is 拟降星 in planTabs of the statistic screen. A change of order there must
                // be made here as well.
                onPress: () => open(false, 1),
              },
            ]}
          />
        </View>
      )}
      <Divider />
      <KQTouchableOpacity activeOpacity={0.6} style={styles.rating} onPress={() => open(true)}>
        <Text numberOfLines={1} style={styles.ratingText}>
          上一评星日升星{count(priorPeriodMap?.upStarNum)}人，保星{count(priorPeriodMap?.keepStarNum)}人，降星
          {count(priorPeriodMap?.fallStarNum)}人
        </Text>
        <Image source={images.icArrowRightGray} style={styles.arrow} />
      </KQTouchableOpacity>
      <Divider />
      <Text style={styles.subject}>管辖财顾组成</Text>
      {starGroupMap && (
        <View style={[styles.grid, styles.groups]}>
          <FigureGrid cells={groups.map(([title, name]) => ({ title, value: countText(starGroupMap[name]) }))} />
        </View>
      )}
    </Card>
  )
}

/**
 * The grid gets a margin of 16 - 12 = 4; with the cells' own 12 its content starts at 16, in line
 * with the headings.
 */
const INSET = 16

const styles = StyleSheet.create({
  // The cells have a margin of 12 themselves.
  grid: { marginHorizontal: INSET - 12 },
  subject: { paddingTop: 14, paddingBottom: 4, paddingHorizontal: INSET, fontSize: 13, color: colors.primary },
  rating: { flexDirection: 'row', alignItems: 'center', height: 44, paddingHorizontal: INSET },
  ratingText: { flex: 1, fontSize: 13, color: colors.contentLight },
  count: { color: colors.title },
  arrow: { width: 5, height: 9, marginLeft: 6 },
  groups: { paddingBottom: 4 },
})
