import type { ReactNode } from 'react'
import { type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { colors, dimensions, fontWeights } from '@/res'

type CodeCardProps = {
  avatar: ImageSourcePropType
  name: string
  text: string
  /** Shown below the code. */
  tip: string
  /** The code; its width and height are `CODE_SIZE`. */
  children: ReactNode
}

/** A card with a QR code for friends to scan. */
export const CodeCard = ({ avatar, name, text, tip, children }: CodeCardProps) => (
  <View style={styles.card}>
    <View style={styles.person}>
      <Image source={avatar} style={styles.avatar} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text numberOfLines={1} style={styles.text}>
          {text}
        </Text>
      </View>
    </View>
    <View style={styles.code}>{children}</View>
    <Text style={styles.tip}>{tip}</Text>
  </View>
)

export const CODE_SIZE = dimensions.cw - 68
const AVATAR = 62

const styles = StyleSheet.create({
  card: {
    width: dimensions.cw,
    minHeight: (dimensions.cw * 112) / 85,
    justifyContent: 'center',
    alignItems: 'center',
    paddingVertical: 24,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  person: { flexDirection: 'row', alignItems: 'center', width: CODE_SIZE },
  avatar: { width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2, backgroundColor: colors.background },
  texts: { flex: 1, marginLeft: 14, gap: 6 },
  name: { fontSize: 20, fontWeight: fontWeights.Semibold, color: colors.title },
  text: { fontSize: 13, color: colors.contentLight },
  code: { width: CODE_SIZE, height: CODE_SIZE, marginVertical: 19 },
  tip: { fontSize: 13, color: colors.subtitle },
})
