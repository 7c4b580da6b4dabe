/*
 * Shows one visitor, chosen by the `openId` in the route params, above a list of their visits
 * grouped by day. One paged request feeds both: its answer is returned to the list as a page and
 * also stored as the visitor for the header. The records are then turned into sections, each with
 * a date as its title. Until the first page arrives, the header is drawn with placeholders.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { LoadMoreList, type PageLoad } from '@/components/lists/LoadMoreList'
import { KQImage } from '@/components/media/KQImage'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import type { AccessRecord } from '@/core/requests/customerDetail'
import { requestVisitorDetail, type VisitorHead } from '@/core/requests/visitors'
import { colors, dimensions, fontWeights, images } from '@/res'
import { AccessRecordItem } from '@/screens/customerDetail/behaviour/AccessRecordItem'
import { accessDays } from '@/screens/customerDetail/behaviour/accessRecordRules'
import { VISITOR_DETAIL, type VisitorDetailParams } from './visitorDetailRoute'

/**
 * The section list expects each section's items under `data`; `title` is what the day's heading
 * shows.
 */
type Day = { title: string; data: AccessRecord[] }

/**
 * Renames the groups from `accessDays` to the section shape and keeps their order. Standing
 * outside the component, the function has the same identity on every render.
 */
const generateRecordList = (visits: AccessRecord[]): Day[] =>
  accessDays(visits).map(({ date, records }) => ({ title: date, data: records }))

/** A visitor, with the content that they opened on each day. */
function VisitorDetailScreen({ route: { params } }: ScreenProps<VisitorDetailParams>) {
  // Null means that no page has arrived yet, which the header tells apart from a visitor with zero
  // visits.
  const [visitor, setVisitor] = useState<VisitorHead | null>(null)
  // Runs for every page, and each answer replaces the visitor, so the header shows the figures of
  // the latest one. If the request fails, the error passes on to the list before `setVisitor` is
  // reached, and the header keeps what it had.
  const load = async ({ pageToLoad, pageSize }: PageLoad) => {
    // The visitor's ID goes along with every page; the number and size are converted because the
    // request takes strings.
    const question = { PAGE_NO: String(pageToLoad), PAGE_SIZE: String(pageSize), OPEN_ID: params.openId }
    const page = await requestVisitorDetail(question)
    setVisitor(page)
    return page
  }
  // The line below a record is left out for the last one of its day. With three records, indexes 0
  // and 1 have a line and index 2 has none.
  return (
    <Scaffold titleBar={{ title: '访客详情' }}>
      <LoadMoreList<AccessRecord, AccessRecord, Day>
        useSectionList
        onLoad={load}
        generateSections={generateRecordList}
        ListHeaderComponent={<VisitorDetailHeader visitor={visitor} />}
        renderSectionHeader={(info) =>
          info && (
            <Text accessibilityRole="header" style={styles.day}>
              {info.section.title}
            </Text>
          )
        }
        renderSectionItem={({ item, index, section }) => (
          <AccessRecordItem data={item} showLine={index < section.data.length - 1} />
        )}
      />
    </Scaffold>
  )
}

/**
 * Accepts null so that the header can be drawn during the first load: name and place stay empty,
 * and the count reads '--'. Once loaded, a missing or empty count becomes 0. The background
 * picture comes first among its siblings, so the texts are painted over it.
 */
const VisitorDetailHeader = ({ visitor }: { visitor: VisitorHead | null }) => (
  <View>
    <View style={styles.header}>
      <Image source={images.icCustomerHeaderBg} resizeMode="cover" style={styles.ground} />
      <View style={styles.person}>
        <KQImage path={visitor?.HEAD_PIC_URL} style={styles.avatar} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {visitor?.NICK_NAME}
          </Text>
          <Text numberOfLines={1} style={styles.text}>
            {visitor?.LOCATION}
          </Text>
        </View>
      </View>
      <View style={styles.figures}>
        <Text numberOfLines={1} style={[styles.text, styles.latest]}>
          最近访问：{visitor?.LATEST_VIEW_TIME}
        </Text>
        <Text numberOfLines={1} style={[styles.text, styles.times]}>
          访问次数：{visitor ? visitor.VISITOR_TIME || 0 : '--'}
        </Text>
      </View>
    </View>
    <Text accessibilityRole="header" style={styles.heading}>
      访问记录
    </Text>
  </View>
)

const AVATAR = 50

/**
 * `ground` is positioned absolutely and so takes no part in the layout: the texts and the padding
 * determine the header's height, and the picture fills it. `latest` and `times` divide their line
 * two to one.
 */
const styles = StyleSheet.create({
  header: { paddingVertical: 20, paddingHorizontal: 18, gap: 18, overflow: 'hidden' },
  ground: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  person: { flexDirection: 'row', alignItems: 'center' },
  avatar: { width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2 },
  texts: { flex: 1, marginLeft: 14, gap: 4 },
  name: { fontSize: 20, fontWeight: fontWeights.Semibold, color: colors.white },
  text: { fontSize: 13, fontVariant: ['tabular-nums'], color: 'rgba(255, 255, 255, 0.8)' },
  figures: { flexDirection: 'row' },
  latest: { flex: 2 },
  times: { flex: 1, textAlign: 'right' },
  heading: {
    paddingTop: 18,
    paddingBottom: 4,
    paddingHorizontal: dimensions.h,
    fontSize: 17,
    fontWeight: fontWeights.Semibold,
    color: colors.title,
  },
  day: {
    padding: dimensions.h,
    fontSize: 15,
    fontWeight: fontWeights.Semibold,
    color: colors.title,
    backgroundColor: colors.white,
  },
})

export const STACK_CONFIG = { name: VISITOR_DETAIL, component: VisitorDetailScreen }
