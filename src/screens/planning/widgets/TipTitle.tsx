import { type ReactElement, type RefObject, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import type { PopoTipHandle } from '@/components/dialogs/PopoTip'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions, fontWeights, images } from '@/res'

export type Tip = { text: string; textBelow?: ReactElement; width: number; height: number }

type TipTitleProps = { text: string; tip: Tip; popup: RefObject<PopoTipHandle | null> }

/** The title of a card, with an "i" that opens a hint. */
export function TipTitle({ text, tip, popup }: TipTitleProps) {
  const anchor = useRef<View>(null)
  return (
    <View ref={anchor} style={styles.row}>
      <Text accessibilityRole="header" style={styles.text}>
        {text}
      </Text>
      <KQTouchableOpacity
        accessibilityLabel={`${text}说明`}
        hitSlop={dimensions.hitSlop}
        onPress={() => popup.current?.show({ ...tip, refBase: anchor })}
      >
        <Image source={images.icVqInfo} style={styles.icon} />
      </KQTouchableOpacity>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 14,
    paddingHorizontal: dimensions.h,
  },
  text: { fontSize: 17, fontWeight: fontWeights.Semibold, color: colors.title },
  icon: { width: 18, height: 18, marginLeft: 6 },
})
