/*
 * Draws the card of a dialog: an optional title, a message or an element in its place, and a row
 * or column of buttons. It keeps no state of its own. Whoever shows it passes requestModalDismiss,
 * and each press first asks for closing through it and then runs the button's own handler.
 */
import { Fragment, type ReactElement } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions, fontWeights, hairs } from '@/res'

export type DialogButton = {
  text: string
  /**
   * Applied after the default style, so it can override the colour and size.
   */
  textStyle?: StyleProp<TextStyle>
  /** Called after the dialog has begun to close. */
  onPress?: () => void
}

export type DialogViewConfig = {
  /**
   * An empty string counts as no title, and no space is kept for it.
   */
  title?: string
  titleStyle?: StyleProp<TextStyle>
  /**
   * Also shown when messageElement is null, not only when it is left out.
   */
  message?: string
  /** Drawn instead of the message. */
  messageElement?: ReactElement | null
  /**
   * Has no effect on a messageElement, whereas messageContainerStyle applies to both.
   */
  messageTextStyle?: StyleProp<TextStyle>
  messageContainerStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
  /** One to three buttons. Two are side by side, three below one another. */
  buttons: DialogButton[]
}

/**
 * Callers describe a dialog with the config alone, and the host adds the way to close it. Without
 * requestModalDismiss a press only runs the button's handler.
 */
type DialogViewProps = DialogViewConfig & { requestModalDismiss?: () => void }

export function DialogView({
  title,
  titleStyle,
  message,
  messageElement,
  messageTextStyle,
  messageContainerStyle,
  style,
  buttons,
  requestModalDismiss,
}: DialogViewProps) {
  // Closing must come first: a handler may open the next dialog in the same modal, which ignores a
  // dialog given while one is open.
  const press = (button: DialogButton) => {
    requestModalDismiss?.()
    button.onPress?.()
  }
  // Only a pair shares the width, with an upright line between the halves. Any other number is
  // stacked, each button over the full width with a divider above all but the first.
  const isRow = buttons.length === 2
  return (
    <View style={[styles.card, style]}>
      {title ? (
        <Text accessibilityRole="header" style={[styles.title, titleStyle]}>
          {title}
        </Text>
      ) : null}
      <View style={[styles.messageArea, messageContainerStyle]}>
        {messageElement ?? (
          <ScrollView style={styles.messageScroll} alwaysBounceVertical={false}>
            <Text style={[styles.message, messageTextStyle]}>{message}</Text>
          </ScrollView>
        )}
      </View>
      <View style={styles.divider} />
      <View style={isRow ? styles.row : styles.column}>
        {buttons.map((button, index) => (
          <Fragment key={index}>
            {index > 0 && <View style={isRow ? styles.upright : styles.divider} />}
            <KQTouchableOpacity
              activeOpacity={0.5}
              style={[styles.button, isRow && styles.half]}
              onPress={() => press(button)}
            >
              <Text numberOfLines={1} style={[styles.buttonText, button.textStyle]}>
                {button.text}
              </Text>
            </KQTouchableOpacity>
          </Fragment>
        ))}
      </View>
    </View>
  )
}

/**
 * One thickness for both directions: the height of the dividers and the width of the upright line.
 */
const LINE = hairs(2)

/**
 * The card grows with the screen: 275 wide on a screen of 375, and 550 on one of 750. Its hidden
 * overflow cuts the buttons and dividers off at the rounded corners. The upright line has the same
 * fixed height as a button, 48, so change the two together or the line will no longer match the
 * row.
 */
const styles = StyleSheet.create({
  card: {
    width: (dimensions.sw * 275) / 375,
    backgroundColor: colors.background,
    borderRadius: 8,
    alignItems: 'center',
    overflow: 'hidden',
  },
  title: { marginTop: 30, paddingHorizontal: 27, fontSize: 18, fontWeight: fontWeights.Bold, color: colors.title },
  messageArea: { width: '100%', paddingVertical: 26, paddingHorizontal: 27 },
  // A long message scrolls, so that the buttons remain visible.
  messageScroll: { maxHeight: dimensions.sh * 0.5 },
  message: { fontSize: 17, lineHeight: 26, color: colors.title, textAlign: 'center' },
  divider: { width: '100%', height: LINE, backgroundColor: colors.line },
  row: { flexDirection: 'row', width: '100%' },
  column: { width: '100%' },
  upright: { width: LINE, height: 48, backgroundColor: colors.line },
  button: { height: 48, justifyContent: 'center', alignItems: 'center', paddingHorizontal: 8 },
  half: { flex: 1 },
  buttonText: { fontSize: 16, color: colors.primary },
})
