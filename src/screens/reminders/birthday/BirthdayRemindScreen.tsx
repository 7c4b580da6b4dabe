import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { KQImage } from '@/components/media/KQImage'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { type BirthdayFriend, requestBirthdayRemind } from '@/core/requests/assistant'
import { useLoad } from '@/core/useLoad'
import { useToday } from '@/platform/useNow'
import { colors, dimensions, fontWeights, images, stylez } from '@/res'
import { BIRTHDAY_REMIND, pushToSendBirthdayWishScreen } from './birthdayRemindRoute'

/** The friends whose birthday is today. */
function BirthdayRemindScreen({ navigation }: ScreenProps) {
  const { type, data: days, load } = useLoad(requestBirthdayRemind, useToday())
  const face = () => {
    if (!days) return 'error'
    return days.length > 0 ? 'content' : 'empty'
  }
  const congratulate = ({ birthDateStr, realname, headPic, beituijianUserid }: BirthdayFriend) =>
    pushToSendBirthdayWishScreen(navigation, { time: birthDateStr, name: realname, headPic, userId: beituijianUserid })
  return (
    <Scaffold
      useScrollViewAsBody
      titleBar={{ title: '生日提醒', bottomLine: true }}
      style={stylez.bgBackground}
      scrollView={SCROLL}
    >
      {type !== 'loading' && (
        <StatefulContainer type={face()} onErrorPress={load}>
          {days?.map((friends, index) => (
            <BirthdayCard key={index} friends={friends} onPress={congratulate} />
          ))}
        </StatefulContainer>
      )}
    </Scaffold>
  )
}

type BirthdayCardProps = { friends: BirthdayFriend[]; onPress: (friend: BirthdayFriend) => void }

/** The friends who were born on one day. */
function BirthdayCard({ friends, onPress }: BirthdayCardProps) {
  return (
    <View style={styles.card}>
      <LinearGradient colors={['#FFF6DC', '#F3E2B0']} start={LEFT} end={RIGHT} style={styles.head}>
        <Text style={styles.day}>{friends[0]?.birthDateStr}</Text>
        <Image source={images.icFirewokrs} resizeMode="contain" style={styles.fireworks} />
      </LinearGradient>
      {friends.map((friend, index) => (
        <View key={index}>
          {index > 0 && <View style={styles.line} />}
          <BirthdayRow friend={friend} onPress={() => onPress(friend)} />
        </View>
      ))}
    </View>
  )
}

function BirthdayRow({ friend, onPress }: { friend: BirthdayFriend; onPress: () => void }) {
  const { realname, birthDateStr, headPic, ifGiveLike } = friend
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={styles.friend} onPress={onPress}>
      <View style={styles.row}>
        <KQImage path={headPic} style={styles.face} />
        <View style={styles.texts}>
          <View style={styles.title}>
            <Text numberOfLines={1} style={styles.name}>
              {realname}
            </Text>
            <Text style={styles.name}>{`今天生日${birthDateStr}`}</Text>
          </View>
          <Text style={styles.hint}>去送上祝福吧</Text>
        </View>
        <View style={styles.button}>
          <Text style={styles.buttonText}>送祝福</Text>
        </View>
      </View>
      {ifGiveLike && <Text style={styles.liked}>该好友已为你的祝福点赞</Text>}
    </KQTouchableOpacity>
  )
}

export const STACK_CONFIG = { name: BIRTHDAY_REMIND, component: BirthdayRemindScreen }

const LEFT = { x: 0, y: 0 }
const RIGHT = { x: 1, y: 0 }

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: 48 },
  card: {
    marginTop: 16,
    marginHorizontal: dimensions.h,
    borderRadius: 12,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  head: { flexDirection: 'row', alignItems: 'center', height: 72, paddingLeft: 16 },
  day: { flex: 1, fontSize: 24, fontWeight: fontWeights.Bold, color: '#5B3A0E' },
  fireworks: { alignSelf: 'flex-end', width: 96, height: 60, marginRight: 8 },
  line: { marginHorizontal: 29, borderTopWidth: dimensions.hair, borderTopColor: colors.line },
  friend: { paddingVertical: 16, paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center' },
  face: { width: 42, height: 42, borderRadius: 21 },
  texts: { flex: 1, marginHorizontal: 8 },
  // A long name gets a line of its own.
  title: { flexDirection: 'row', flexWrap: 'wrap' },
  name: { fontSize: 15, fontWeight: fontWeights.Bold, color: colors.title },
  hint: { marginTop: 4, fontSize: 13, color: colors.subtitle },
  button: {
    height: 30,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 15,
    borderWidth: 1,
    borderColor: colors.primary,
  },
  buttonText: { fontSize: 13, color: colors.primary },
  liked: { marginTop: 10, marginLeft: 54, fontSize: 12, color: colors.primary },
})

const SCROLL = { contentContainerStyle: styles.page }
