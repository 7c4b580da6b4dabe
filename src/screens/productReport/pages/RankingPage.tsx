import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { DashLine } from '@/components/DashLine'
import { DefaultIcon } from '@/components/DefaultIcon'
import { KQImage } from '@/components/media/KQImage'
import type { ListOfFriends, RankedFriend } from '@/core/requests/weeklyReport'
import { formatWan } from '@/platform/formatters'
import { colors, fontWeights, images } from '@/res'
import { withWan } from '../reportTexts'
import { ReportCard, ReportPage, type ReportPageProps } from './ReportPage'

/** The friends with the largest purchases and holdings of the week. */
export function RankingPage({ data, ...page }: ReportPageProps & { data?: ListOfFriends }) {
  return (
    <ReportPage {...page} tipStr="上滑查看业绩汇总">
      <ReportCard style={styles.card}>
        <Ranking title="投资周榜" subTitle="理财师名下交易额(公募)前二的好友" friends={data?.jyzbList} />
        <DashLine />
        <Ranking title="规模周榜" subTitle="理财师名下存量(公私募)前二的好友" friends={data?.gmzbList} />
      </ReportCard>
    </ReportPage>
  )
}

function Ranking({ title, subTitle, friends }: { title: string; subTitle: string; friends?: RankedFriend[] }) {
  return (
    <View style={styles.ranking}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.subTitle}>{subTitle}</Text>
      <View style={styles.friends}>
        {friends?.slice(0, 2).map((friend, index) => (
          <Friend key={index} friend={friend} isBest={index === 0} />
        ))}
        {friends?.length === 0 && <DefaultIcon type="no-data" />}
      </View>
    </View>
  )
}

function Friend({ friend, isBest }: { friend: RankedFriend; isBest: boolean }) {
  return (
    <View style={styles.friend}>
      <View>
        <KQImage path={friend.headImg} style={styles.avatar} />
        {isBest && <Image source={images.icProductRexAvatarTop} style={styles.crown} />}
      </View>
      <Text numberOfLines={1} style={styles.name}>
        {friend.familyName}
      </Text>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
        {withWan(formatWan(friend.userRankAmount))}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { flexGrow: 1 },
  ranking: { flexGrow: 1, flexBasis: 260, alignItems: 'center', paddingVertical: 24 },
  title: { fontSize: 20, lineHeight: 28, fontWeight: fontWeights.Semibold, color: colors.title },
  subTitle: { marginTop: 4, fontSize: 13, lineHeight: 18, color: colors.contentLight },
  friends: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 24 },
  friend: { width: 128, alignItems: 'center' },
  avatar: { width: 72, height: 72, borderRadius: 36 },
  crown: { position: 'absolute', top: -16, right: -10, width: 32, height: 32 },
  name: { marginTop: 12, fontSize: 15, lineHeight: 21, color: colors.title },
  amount: {
    marginTop: 2,
    fontSize: 17,
    lineHeight: 24,
    fontWeight: fontWeights.Semibold,
    fontVariant: ['tabular-nums'],
    color: colors.title,
  },
})
