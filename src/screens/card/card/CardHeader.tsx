import { LinearGradient } from 'expo-linear-gradient'
import { type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { DashLine } from '@/components/DashLine'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { PersonInfo } from '@/core/requests/personalCard'
import { formatMobilePhone } from '@/platform/formatters'
import { linking } from '@/platform/linking'
import { colors, dimensions, fontWeights, gradients } from '@/res'
import { cardName } from './businessCard'

type CardHeaderProps = { card: PersonInfo; avatar: ImageSourcePropType; onPress: () => void }

/** The advisor's name and job and, if the card says so, the number of friends. */
export function CardHeader({ card, avatar, onPress }: CardHeaderProps) {
  return (
    <KQTouchableOpacity activeOpacity={0.9} accessibilityLabel="编辑基本信息" style={styles.touch} onPress={onPress}>
      <LinearGradient colors={gradients.brand} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.card}>
        <View style={styles.person}>
          <Image source={avatar} style={styles.avatar} />
          <View style={styles.texts}>
            <Text numberOfLines={1} style={styles.name}>
              {cardName(card)}
            </Text>
            {[card.POSITION, formatMobilePhone(card.PHONE_NUM)].filter(Boolean).map((text) => (
              <Text key={text} numberOfLines={1} style={styles.text}>
                {text}
              </Text>
            ))}
          </View>
          <KQTouchableOpacity activeOpacity={0.6} style={styles.call} onPress={() => handleLinking(card.PHONE_NUM)}>
            <Text style={styles.callText}>联系我</Text>
          </KQTouchableOpacity>
        </View>
        {card.SCALE_HIDE === '1' && (
          <>
            <DashLine style={styles.dashes} dashViewStyle={styles.dash} />
            <View style={styles.figures}>
              <Figure value={card.CUSTOMER_NUM} name="服务好友数" />
              <Figure value={card.MANAGE_TOTAL} unit="万" name="资产管理总额" />
            </View>
          </>
        )}
      </LinearGradient>
    </KQTouchableOpacity>
  )
}

/** Opens the phone's dialler. */
export function handleLinking(phone: string) {
  if (phone) linking.open(`tel:${phone}`).catch(() => {}) // a tablet may have none
}

const Figure = ({ value, unit, name }: { value: string; unit?: string; name: string }) => (
  <View style={styles.figure}>
    <Text numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
      {value || '0'}
      {unit && <Text style={styles.unit}> {unit}</Text>}
    </Text>
    <Text style={styles.figureName}>{name}</Text>
  </View>
)

const AVATAR = 56
const GOLD = gradients.primary[1]

const styles = StyleSheet.create({
  touch: { margin: dimensions.h },
  card: { padding: 18, borderRadius: 12 },
  person: { flexDirection: 'row', alignItems: 'center' },
  avatar: { width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2, backgroundColor: 'rgba(255, 255, 255, 0.12)' },
  texts: { flex: 1, marginHorizontal: 14, gap: 3 },
  name: { marginBottom: 2, fontSize: 18, fontWeight: fontWeights.Semibold, color: colors.white },
  text: { fontSize: 13, lineHeight: 18, color: 'rgba(255, 255, 255, 0.72)' },
  call: {
    height: 30,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 15,
    borderColor: GOLD,
  },
  callText: { fontSize: 13, color: GOLD },
  dashes: { marginTop: 18 },
  dash: { backgroundColor: 'rgba(255, 255, 255, 0.2)' },
  figures: { flexDirection: 'row', marginTop: 16 },
  figure: { flex: 1, gap: 4, paddingRight: 8 },
  value: { fontSize: 24, fontWeight: fontWeights.Semibold, fontVariant: ['tabular-nums'], color: GOLD },
  unit: { fontSize: 13 },
  figureName: { fontSize: 12, color: 'rgba(255, 255, 255, 0.72)' },
})
