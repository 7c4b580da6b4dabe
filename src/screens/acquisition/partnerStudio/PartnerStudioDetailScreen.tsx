/*
 * Shows the studio's totals above a table of its advisors. The totals come with the navigation
 * parameters, so they are there before the request for the members has been answered, and they are
 * not loaded again here. The rows are loaded on this screen, and `retention` decides for the
 * totals and for each row whether a rate can be shown and whether it is low.
 */
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { requestStudioList, type StudioMemberRow } from '@/core/requests/partnerStudio'
import { useLoad } from '@/core/useLoad'
import { colors, dimensions, fontWeights, images } from '@/res'
import { PARTNER_STUDIO_DETAIL } from './partnerStudioRoute'
import { type StudioFigures as Figures, retention } from './retention'
import { StudioFigures, WARNING } from './StudioFigures'

/** The advisors of a studio with their figures. */
function PartnerStudioDetailScreen({ route: { params } }: ScreenProps<Figures>) {
  // `type` is the state of the request, which the container turns into what is shown; `load` is
  // called again when its error is pressed.
  const { type, data: members, load } = useLoad(requestStudioList)
  // An answer without members counts as empty, whatever `type` says. Until there is an answer
  // `members?.length` is undefined, not 0, so the state of the request is passed on.
  return (
    <Scaffold useScrollViewAsBody titleBar={{ title: '工作室业绩', bottomLine: true }}>
      <View style={styles.top}>
        <Image source={images.bgDetail} style={styles.ground} />
        <StudioFigures studio={params} />
      </View>
      <View style={styles.heads}>
        <Text style={[styles.head, styles.first]}>理财师姓名</Text>
        <Text style={[styles.head, styles.count]}>组合投资好友</Text>
        <Text style={[styles.head, styles.count]}>组合存量好友</Text>
        <Text style={[styles.head, styles.rate]}>留存率</Text>
      </View>
      <StatefulContainer type={members?.length === 0 ? 'empty' : type} onErrorPress={() => void load()}>
        {members?.map((member, index) => (
          <Member key={index} member={member} />
        ))}
      </StatefulContainer>
    </Scaffold>
  )
}

function Member({ member: { USER_CNAME, INVEST_NUM, STOCK_NUM, RETENTION_RATE } }: { member: StudioMemberRow }) {
  // With INVEST_NUM 0 this is null, so the row shows dashes in the usual colour. With 5 investors
  // and a rate of 59.9 the whole row turns to the warning colour, while at 60 it does not.
  const kept = retention(INVEST_NUM, RETENTION_RATE)
  const color = kept?.isLow ? WARNING : colors.title
  return (
    <View style={styles.row}>
      <Text numberOfLines={1} style={[styles.cell, styles.first, { color }]}>
        {USER_CNAME || '- -'}
      </Text>
      <Text style={[styles.cell, styles.count, { color }]}>{INVEST_NUM}</Text>
      <Text style={[styles.cell, styles.count, { color }]}>{STOCK_NUM}</Text>
      <Text style={[styles.cell, styles.rate, { color }]}>{kept ? `${kept.rate}%` : '- -'}</Text>
    </View>
  )
}

/**
 * Keeps the picture's proportions: 180 high on a screen 375 wide.
 */
const TOP = (dimensions.sw * 180) / 375

/**
 * Headings and cells share `first`, `count` and `rate`, which keeps the columns in line: 22% and
 * twice 29% leave 20% for the rate. The negative margin of `heads` draws its rounded corners over
 * the foot of the picture.
 */
const styles = StyleSheet.create({
  top: { width: dimensions.sw, height: TOP, paddingHorizontal: 20, paddingBottom: 24 },
  ground: { position: 'absolute', top: 0, left: 0, width: dimensions.sw, height: TOP },
  heads: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    marginTop: -16,
    paddingHorizontal: dimensions.h,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    borderBottomWidth: 5,
    borderBottomColor: colors.background,
    backgroundColor: colors.white,
  },
  head: { fontSize: 12, color: colors.subtitle },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    marginHorizontal: dimensions.h,
    borderBottomWidth: dimensions.hair,
    borderBottomColor: colors.line,
  },
  cell: { fontSize: 15, fontWeight: fontWeights.Regular, fontVariant: ['tabular-nums'] },
  first: { width: '22%' },
  count: { width: '29%', textAlign: 'center' },
  rate: { flex: 1, textAlign: 'center' },
})

export const STACK_CONFIG = { name: PARTNER_STUDIO_DETAIL, component: PartnerStudioDetailScreen }
