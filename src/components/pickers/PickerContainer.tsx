/*
 * Draws the frame that the pickers share and hands their current choice to the caller. A picker
 * passes its choice as a tuple to `PickerPanel`, which binds it to the press callbacks and renders
 * `PickerContainer`; that one knows nothing of choices and only lays out the buttons, the title
 * and the children. The bound callbacks are made at each render, so a press reports the choice of
 * the latest one. The left and right buttons report and then ask for dismissal, while the title
 * only reports.
 */
import type { ReactElement, ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions } from '@/res'

export type PickerHeader = {
  /**
   * If this is left out or undefined, the default text appears; an empty string is kept as it is.
   */
  leftText?: string
  leftTextStyle?: StyleProp<TextStyle>
  /**
   * Without a title no text is drawn, but its area still fills the width between the buttons and
   * can be pressed.
   */
  title?: string
  titleStyle?: StyleProp<TextStyle>
  /** Shown after the title; it can be pressed like the title. */
  titleElememt?: ReactElement
  rightText?: string
  rightTextStyle?: StyleProp<TextStyle>
}

type PickerContainerProps = PickerHeader & {
  onLeftPress?: () => void
  onTitlePress?: () => void
  onRightPress?: () => void
  children?: ReactNode
}

/** The callbacks of a picker, which get the current choice. */
export type PickerReports<Choice extends unknown[]> = {
  /**
   * The tuple type becomes the parameter list: with `[item: string, index: number]`, the callback
   * is called as `(item, index)`.
   */
  onLeftPress?: (...choice: Choice) => void
  onTitlePress?: (...choice: Choice) => void
  onRightPress?: (...choice: Choice) => void
  /** Called after the left or the right button has reported. */
  onRequestDismiss?: () => void
}

type PickerPanelProps<Choice extends unknown[]> = PickerReports<Choice> & {
  header?: PickerHeader
  /**
   * A tuple even for a single value, because it is spread into the arguments of the callbacks.
   */
  choice: Choice
  children: ReactNode
}

/** The panel of a picker whose buttons report the current choice. */
export function PickerPanel<Choice extends unknown[]>({
  header,
  choice,
  onLeftPress,
  onTitlePress,
  onRightPress,
  onRequestDismiss,
  children,
}: PickerPanelProps<Choice>) {
  return (
    <PickerContainer
      {...header}
      onLeftPress={() => {
        // The caller gets the choice before the picker is asked to close. Without `onLeftPress`,
        // the button still requests the dismissal.
        onLeftPress?.(...choice)
        onRequestDismiss?.()
      }}
      onTitlePress={() => onTitlePress?.(...choice)}
      onRightPress={() => {
        onRightPress?.(...choice)
        onRequestDismiss?.()
      }}
    >
      {children}
    </PickerContainer>
  )
}

/** The panel of all pickers: two buttons with a title between them, and the wheel below. */
export function PickerContainer({
  leftText = '取消',
  leftTextStyle,
  onLeftPress,
  title,
  titleStyle,
  titleElememt,
  onTitlePress,
  rightText = '确定',
  rightTextStyle,
  onRightPress,
  children,
}: PickerContainerProps) {
  return (
    <View style={styles.panel}>
      <View style={styles.header}>
        <KQTouchableOpacity activeOpacity={0.6} style={styles.button} onPress={onLeftPress}>
          <Text style={[styles.buttonText, leftTextStyle]}>{leftText}</Text>
        </KQTouchableOpacity>
        <KQTouchableOpacity style={styles.titleArea} onPress={onTitlePress}>
          {title ? (
            <Text numberOfLines={1} style={[styles.title, titleStyle]}>
              {title}
            </Text>
          ) : null}
          {titleElememt}
        </KQTouchableOpacity>
        <KQTouchableOpacity activeOpacity={0.6} style={styles.button} onPress={onRightPress}>
          <Text style={[styles.buttonText, rightTextStyle]}>{rightText}</Text>
        </KQTouchableOpacity>
      </View>
      <Divider />
      <View style={styles.content}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  panel: {
    backgroundColor: colors.white,
    borderTopLeftRadius: dimensions.modalRadius,
    borderTopRightRadius: dimensions.modalRadius,
  },
  header: { flexDirection: 'row', width: dimensions.sw, height: 48 },
  button: { justifyContent: 'center', paddingHorizontal: dimensions.h, paddingVertical: 14 },
  buttonText: { fontSize: 16, color: colors.primary },
  titleArea: { flex: 1, flexDirection: 'row', height: 48, justifyContent: 'center', alignItems: 'center' },
  title: { fontSize: 14, color: colors.title },
  content: { flexDirection: 'row', justifyContent: 'center', paddingVertical: 12 },
})
