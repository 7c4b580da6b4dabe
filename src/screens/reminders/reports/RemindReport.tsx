/*
 * Gives the reminder reports a common page: it loads a report, decides which state to show and
 * lists sentences and friend cards under a title and date. The caller supplies the request and two
 * readers of the reply, count for the state and blocks for the contents. Blocks are flattened into
 * one list, so their sentences and cards scroll together.
 */
import { FlashList } from '@shopify/flash-list'
import type { ReactElement } from 'react'
import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import { useLoad } from '@/core/useLoad'
import { useToday } from '@/platform/useNow'
import { colors, fontWeights } from '@/res'
import { FriendCard, type FriendCardProps } from './FriendCard'

/** A sentence and the friends it is about. */
export type ReportBlock = { text: string; cards?: FriendCardProps[] }

type RemindReportProps<Report> = {
  title: string
  request: () => Promise<Report | null>
  /** The number of entries; undefined if the reply lacks its list, which is an error. */
  count: (report: Report) => number | undefined
  /**
   * Runs during rendering whenever a report exists, even if count makes the page an error, so it
   * has to cope with a reply whose list is absent.
   */
  blocks: (report: Report) => ReportBlock[]
  footer?: ReactElement
}

/** A daily report about some of the friends. */
export function RemindReport<Report extends { curDate: string }>(props: RemindReportProps<Report>) {
  const { title, request, count, blocks, footer } = props
  const { type, data: report, load } = useLoad(request, useToday())
  const face = () => {
    if (type !== 'content') return type
    // A null report counts as 0 entries and shows the empty state, unlike a reply without its
    // list.
    const entries = report ? count(report) : 0
    // This test must come before the comparison below: undefined > 0 is false, so a missing list
    // would pass for an empty one.
    if (entries === undefined) return 'error'
    return entries > 0 ? 'content' : 'empty'
  }
  // Two blocks, A with cards a and b and B with none, become the items A, a, b, B. Strings are
  // sentences and objects are cards; getItemType tells them apart so that FlashList recycles a
  // cell only for its own kind.
  return (
    <Scaffold titleBar={{ title: '提醒详情', bottomLine: true }}>
      <StatefulContainer type={face()} onErrorPress={load}>
        <FlashList
          data={report ? blocks(report).flatMap(({ text, cards = [] }) => [text, ...cards]) : []}
          getItemType={(item) => typeof item}
          contentContainerStyle={styles.content}
          ListHeaderComponent={
            <>
              <Text style={styles.title}>{title}</Text>
              <Text style={styles.date}>{report?.curDate}</Text>
              <Divider wingHorizontal={16} />
            </>
          }
          renderItem={({ item }) =>
            typeof item === 'string' ? <Text style={styles.text}>{item}</Text> : <FriendCard {...item} />
          }
          ListFooterComponent={footer}
        />
      </StatefulContainer>
    </Scaffold>
  )
}

const styles = StyleSheet.create({
  content: { paddingBottom: 32 },
  title: { marginTop: 20, fontSize: 18, fontWeight: fontWeights.Bold, textAlign: 'center', color: colors.title },
  date: { marginTop: 8, marginBottom: 16, fontSize: 13, textAlign: 'center', color: colors.subtitle },
  text: { marginTop: 16, marginHorizontal: 16, fontSize: 14, lineHeight: 22, color: colors.content },
})
