import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions, fontWeights, gradients } from '@/res'
import { type CardState, cardStanding, type HealthCard, stateNames } from './healthCards'
import { useCard } from './useCard'

type Action = { text: string; onPress: () => void; fill?: readonly [string, string]; ink?: string }

/** One card of a gift: its name, state and deadline, and buttons for what can be done with it. */
export function HealthCardView({ card }: { card: HealthCard }) {
  const { activate, give, use, look, share } = useCard(card)
  const { state, deadline } = cardStanding(card)
  const { ground, tag, ink, faint } = looks[state ?? 'expired']
  const actions: { [state in CardState]?: Action[] } = {
    new: [
      { text: '激活', onPress: activate, fill: gradients.primary, ink: colors.title },
      { text: '转赠', onPress: give },
    ],
    active: [{ text: '使用', onPress: use, fill: ORANGE }],
    given: [
      { text: '查看', onPress: look },
      { text: '分享', onPress: share },
    ],
  }
  return (
    <LinearGradient
      colors={ground}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={[styles.card, state === 'given' && styles.outlined]}
    >
      {state && <Text style={[styles.tag, { backgroundColor: tag }]}>{stateNames[state]}</Text>}
      <View style={styles.texts}>
        <Text style={[styles.name, { color: ink }]}>{card.name}</Text>
        <Text style={[styles.deadline, { color: faint }]}>{deadline}</Text>
      </View>
      {state && actions[state] && (
        <View style={[styles.actions, { borderLeftColor: `${tag}66` }]}>
          {actions[state].map(({ text, onPress, fill, ink = colors.white }) => (
            <KQTouchableOpacity key={text} activeOpacity={0.6} onPress={onPress}>
              {fill ? (
                <LinearGradient colors={fill} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.button}>
                  <Text style={[styles.filledText, { color: ink }]}>{text}</Text>
                </LinearGradient>
              ) : (
                <View style={[styles.button, styles.hollow]}>
                  <Text style={styles.hollowText}>{text}</Text>
                </View>
              )}
            </KQTouchableOpacity>
          ))}
        </View>
      )}
    </LinearGradient>
  )
}

const ORANGE = ['#F2994A', '#EB6F2D'] as const
const GREY = { ground: ['#F3F3F6', '#EDEDF2'], tag: '#A9ABB9', ink: colors.subtitle, faint: colors.subtitle } as const

const looks = {
  new: { ground: ['#FFF9EA', '#FCEFCF'], tag: colors.gold, ink: '#5F4512', faint: '#8A6A26' },
  active: { ground: ['#FFF3E8', '#FFE3CC'], tag: '#EE7F38', ink: '#7A3A10', faint: '#A0551F' },
  used: GREY,
  expired: GREY,
  given: { ground: [colors.white, colors.white], tag: '#A9ABB9', ink: colors.title, faint: colors.contentLight },
} as const

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    width: dimensions.cw,
    height: 100,
    borderRadius: 12,
    overflow: 'hidden',
  },
  outlined: { borderWidth: 1, borderColor: colors.line },
  tag: {
    position: 'absolute',
    top: 0,
    left: 0,
    height: 20,
    paddingHorizontal: 10,
    borderBottomRightRadius: 10,
    fontSize: 11,
    lineHeight: 20,
    color: colors.white,
  },
  texts: { flex: 1, paddingTop: 12, paddingLeft: 16 },
  name: { fontSize: 20, fontWeight: fontWeights.Semibold },
  deadline: { marginTop: 8, fontSize: 12, fontVariant: ['tabular-nums'] },
  actions: {
    height: 66,
    justifyContent: 'center',
    gap: 10,
    paddingHorizontal: 16,
    borderLeftWidth: 1,
    borderStyle: 'dashed',
  },
  button: { width: 68, height: 28, justifyContent: 'center', alignItems: 'center', borderRadius: 14 },
  filledText: { fontSize: 13, fontWeight: fontWeights.Medium, color: colors.white },
  hollow: { borderWidth: 1, borderColor: colors.gold },
  hollowText: { fontSize: 13, color: colors.primary },
})
