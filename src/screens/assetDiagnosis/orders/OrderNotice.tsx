import type { ReactNode } from 'react'
import { type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { Scaffold } from '@/components/Scaffold'
import { colors, fontWeights } from '@/res'

type OrderNoticeProps = {
  title: string
  picture: ImageSourcePropType
  text: string
  note: string
  /** Without it the arrow goes back one screen. */
  onBackPress?: () => void
  children: ReactNode
}

/** A page with a picture, one message about an order, and buttons. */
export const OrderNotice = ({ title, picture, text, note, onBackPress, children }: OrderNoticeProps) => (
  <Scaffold titleBar={{ title, bottomLine: true, onBackPress }} useScrollViewAsBody>
    <View style={styles.notice}>
      <Image source={picture} style={styles.picture} />
      <Text style={styles.text}>{text}</Text>
      <Text style={styles.note}>{note}</Text>
    </View>
    <View style={styles.buttons}>{children}</View>
  </Scaffold>
)

const styles = StyleSheet.create({
  notice: { alignItems: 'center', paddingTop: 72, paddingHorizontal: 32 },
  picture: { width: 80, height: 80 },
  text: {
    marginTop: 24,
    fontSize: 20,
    lineHeight: 30,
    fontWeight: fontWeights.Semibold,
    textAlign: 'center',
    color: colors.title,
  },
  note: { marginTop: 12, fontSize: 14, lineHeight: 22, textAlign: 'center', color: colors.subtitle },
  buttons: { gap: 12, marginTop: 48, marginBottom: 32 },
})
