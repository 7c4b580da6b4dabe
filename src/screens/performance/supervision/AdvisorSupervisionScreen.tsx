/*
 * Shows an advisor's supervision results as one scrolling list of two cards: the best advisors,
 * then the teams. The query for the logged-in user feeds renderContent, which builds the sections
 * from the data and from isExpanded. A section's hasMore travels with it to the rows and the
 * footer, which share the work of closing the card: exactly one of them draws the rounded bottom
 * corners. The section's type picks the columns.
 */
import { useState } from 'react'
import { SectionList, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Image, Text } from '@/components/basics'
import { DefaultIcon } from '@/components/DefaultIcon'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { QueryListContainer } from '@/components/lists/QueryListContainer'
import { Scaffold } from '@/components/Scaffold'
import { type SupervisionRow, useQueryPerformanceDetail } from '@/core/requests/supervision'
import { useLogin } from '@/core/store/hooks'
import { colors, dimensions, images, stylez } from '@/res'
import { ListHeader } from './ListHeader'
import { CARD_INSET, CARD_MARGIN, CARD_RADIUS, SectionHeader, SupervisionItemView } from './SupervisionItemView'
import type { SupervisionType } from './supervisionColumns'
import { ADVISOR_SUPERVISION } from './supervisionRoute'

/** The number of teams that are shown until the supervisor asks for all. */
const FIRST_TEAMS = 10

/**
 * hasMore is true only while rows are being held back, so it also says whether the footer has a
 * button.
 */
type Section = { type: SupervisionType; title: string; data: SupervisionRow[]; hasMore: boolean }

/** The results of the region that an institutional advisor looks after. */
function AdvisorSupervisionScreen() {
  const { bottom } = useSafeAreaInsets()
  const { userId } = useLogin()
  const result = useQueryPerformanceDetail(userId)
  // Kept outside renderContent because a hook can't run in a callback. Nothing sets it back to
  // false, so the list stays open while the screen is mounted.
  const [isExpanded, setIsExpanded] = useState(false)
  const expand = () => setIsExpanded(true)
  return (
    <Scaffold titleBar={{ title: '投顾管辖区域业绩督导' }} style={stylez.bgBackground}>
      <QueryListContainer
        result={result}
        style={stylez.flex1}
        renderContent={({ data }) => {
          const teams = data.lcsTeamPerformanceDetailList ?? []
          // With 12 teams, hasMore is true and 10 rows are shown; after the tap it is false and
          // all 12 are. Exactly 10 teams bring no button.
          const hasMore = !isExpanded && teams.length > FIRST_TEAMS
          const best = data.lcsPerformanceTop10List ?? []
          const sections: Section[] = [
            { type: 'top10', title: '绩优理财师(前十)', data: best, hasMore: false },
            { type: 'detail', title: '业绩明细', data: hasMore ? teams.slice(0, FIRST_TEAMS) : teams, hasMore },
          ]
          // A team may occur in several rows or have no name, so the index is added to keep keys
          // distinct. The last row rounds its corners only if no button follows below it.
          return (
            <SectionList
              sections={sections}
              stickySectionHeadersEnabled={false}
              keyExtractor={({ shopmngTeamname }, index) => `${shopmngTeamname}${index}`}
              ListHeaderComponent={<ListHeader info={data.currentTouGuPerformanceInfo ?? {}} />}
              renderSectionHeader={({ section }) => <SectionHeader type={section.type} title={section.title} />}
              renderItem={({ item, index, section }) => (
                <SupervisionItemView
                  type={section.type}
                  item={item}
                  isRadius={index === section.data.length - 1 && !section.hasMore}
                />
              )}
              ItemSeparatorComponent={Line}
              renderSectionFooter={({ section }) => <SectionFooter section={section} onExpand={expand} />}
              contentContainerStyle={{ paddingBottom: 20 + bottom }}
            />
          )
        }}
      />
    </Scaffold>
  )
}

function SectionFooter({ section, onExpand }: { section: Section; onExpand: () => void }) {
  // An empty section has no rows to end the card, so the footer does it, with the notice inside.
  if (section.data.length === 0) {
    return (
      <View style={[styles.end, styles.empty]}>
        <DefaultIcon type="no-data" />
        <Text style={styles.emptyText}>暂无数据</Text>
      </View>
    )
  }
  if (!section.hasMore) return null
  // SectionList puts separators only between items, so the line between the last row and the
  // button has to be drawn here.
  return (
    <>
      <Line />
      <KQTouchableOpacity activeOpacity={0.6} style={[styles.end, styles.more]} onPress={onExpand}>
        <Text style={styles.moreText}>展开查看更多</Text>
        <Image source={images.icArrowDownGray} resizeMode="contain" style={styles.arrow} />
      </KQTouchableOpacity>
    </>
  )
}

const Line = () => (
  <View style={styles.lineGround}>
    <View style={styles.line} />
  </View>
)

const styles = StyleSheet.create({
  end: {
    marginHorizontal: CARD_MARGIN,
    borderBottomLeftRadius: CARD_RADIUS,
    borderBottomRightRadius: CARD_RADIUS,
    backgroundColor: colors.white,
  },
  empty: { alignItems: 'center', paddingVertical: 40 },
  emptyText: { marginTop: 12, fontSize: 14, color: colors.empty },
  more: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', height: 45 },
  moreText: { marginRight: 6, fontSize: 12, color: colors.contentLight },
  arrow: { width: 10, height: 6 },
  lineGround: { marginHorizontal: CARD_MARGIN, paddingHorizontal: CARD_INSET, backgroundColor: colors.white },
  line: { borderTopWidth: dimensions.hair, borderColor: colors.line },
})

export const STACK_CONFIG = { name: ADVISOR_SUPERVISION, component: AdvisorSupervisionScreen }
