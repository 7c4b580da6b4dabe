/*
 * Lists a fund's notices, filtered by a row of chips. The chosen kind is the only state: it marks
 * the chip, goes into each request and is the key of the list. Choosing another chip therefore
 * replaces the list, and the pages loaded for the former kind go with it. A press on a notice
 * opens its detail screen by the notice id.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics'
import { AllLoadType, LoadMoreList, type PageLoad } from '@/components/lists/LoadMoreList'
import { ShadowView } from '@/components/ShadowView'
import { KQTabBarExtend } from '@/components/tabs/KQTabBarExtend'
import type { Navigation } from '@/core/navigation'
import { FundNoticeType, requestFundNotice } from '@/core/requests/fundArchives'
import { colors, dimensions, fontWeights } from '@/res'
import { pushToFundRecordNoticeDetailScreen } from './fundRecordRoutes'
import { dayOf } from './noticePage'

/**
 * The order here is the order on the screen. The type is what the request needs, and onTabChange
 * gets it back with the chip.
 */
const CHIPS = [
  { text: '全部', type: FundNoticeType.All },
  { text: '发行运作', type: FundNoticeType.Distribution },
  { text: '定期报告', type: FundNoticeType.Regular },
  { text: '其他公告', type: FundNoticeType.Other },
]

type NoticeRouteProps = { fundCode: string; fundNoticeType?: FundNoticeType; navigation: Navigation }

export function NoticeRoute({ fundCode, fundNoticeType = FundNoticeType.All, navigation }: NoticeRouteProps) {
  // The kind from the route only sets the first choice; a later change of that property doesn't
  // move the selection.
  const [noticeType, setNoticeType] = useState(fundNoticeType)
  // Reads the kind chosen at the time of rendering, and sends the page number and the page size as
  // text.
  const load = ({ pageToLoad, pageSize }: PageLoad) =>
    requestFundNotice({ noticeType, fundCode, page: String(pageToLoad), rows: String(pageSize) })
  // The index of the chip is derived from the kind instead of being stored. Regular reports give
  // 2; a kind without a chip gives -1, which Math.max raises to 0, so the first chip is marked.
  return (
    <>
      <KQTabBarExtend
        tabs={CHIPS.map((chip) => ({ ...chip, textStyle: styles.chip }))}
        selectTabIndex={Math.max(
          0,
          CHIPS.findIndex(({ type }) => type === noticeType),
        )}
        onTabChange={(_index, { type }) => setNoticeType(type)}
        tabMarginRight={22}
        bottomLine={false}
        onSelectTextStyle={[styles.chip, styles.selectedChip]}
        indicatorStyle={styles.indicator}
      />
      <LoadMoreList
        // A new list for each kind, so that it loads from the first page.
        key={noticeType}
        pageSize={15}
        allLoadType={AllLoadType.WithoutTotal}
        onLoad={load}
        keyExtractor={({ noticeId }) => noticeId}
        renderFlatItem={({ item }) => (
          <ShadowView
            style={styles.notice}
            onPress={() => pushToFundRecordNoticeDetailScreen(navigation, { noticeId: item.noticeId })}
          >
            <Text style={styles.title}>{item.infoTitle}</Text>
            <Text style={styles.date}>{dayOf(item.infoPublDate)}</Text>
          </ShadowView>
        )}
      />
    </>
  )
}

/**
 * With a height of 0 the indicator can't be seen, so bold type and the primary colour alone mark
 * the selected chip.
 */
const styles = StyleSheet.create({
  chip: { fontSize: 13, color: colors.content },
  selectedChip: { fontWeight: fontWeights.Bold, color: colors.primary },
  indicator: { height: 0 },
  notice: { marginHorizontal: 20, marginVertical: 8, padding: 15, borderRadius: dimensions.modalRadius },
  title: { fontSize: 15, lineHeight: 24, color: colors.title },
  date: { marginTop: 6, fontSize: 12, lineHeight: 16, fontVariant: ['tabular-nums'], color: colors.subtitle },
})
