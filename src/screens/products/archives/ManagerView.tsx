/*
 * Draws a manager's portrait, name, first day in office and return, with the introduction
 * underneath. Only the head reacts to onPress; the introduction lies outside it and has its own
 * footer for unfolding and folding the text. The component keeps no state: ReadMoreText is given
 * two footers and hands each the function that switches to the other view.
 */
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { getColorByValue, getPercentWithSymbol } from '@/platform/fundValues'
import { colors, dimensions, fontWeights, images } from '@/res'
import { ReadMoreText } from './ReadMoreText'

type ManagerViewProps = {
  name: string
  /** A PNG picture in Base64. */
  portrait: string
  /**
   * Printed as it comes, followed by the words for "until today".
   */
  startDate: string
  /** In percent. */
  periodReturn: number | null
  /**
   * An empty string leaves out the text together with its footer.
   */
  introduction: string
  /**
   * May be left out, as on the manager's own screen, where the head leads nowhere.
   */
  onPress?: () => void
}

/** The manager of a fund, with the return since they took it over. */
export function ManagerView({ name, portrait, startDate, periodReturn, introduction, onPress }: ManagerViewProps) {
  // The data prefix is added here, so the portrait has to be bare Base64. An empty one is replaced
  // by the avatar from the app's images. The text is cut after four lines until the user unfolds
  // it.
  return (
    <View style={styles.manager}>
      <KQTouchableOpacity activeOpacity={0.6} style={styles.head} onPress={onPress}>
        <Image
          source={portrait ? { uri: `data:image/png;base64,${portrait}` } : images.icAvatar}
          style={styles.portrait}
        />
        <View style={styles.names}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <Text style={styles.small}>{startDate} 至今</Text>
        </View>
        <View style={styles.return}>
          <Text style={[styles.figure, { color: getColorByValue(periodReturn) }]}>
            {getPercentWithSymbol(periodReturn)}
          </Text>
          <Text style={styles.small}>任期回报</Text>
        </View>
      </KQTouchableOpacity>
      {introduction !== '' && (
        <ReadMoreText
          numberOfLines={4}
          renderTruncatedFooter={(reveal) => <ArrowFooter label="展开" onPress={reveal} />}
          renderRevealedFooter={(clamp) => <ArrowFooter label="收起" onPress={clamp} />}
        >
          {introduction}
        </ReadMoreText>
      )}
    </View>
  )
}

/**
 * The label is never drawn. It chooses the arrow, down for unfolding and up for folding, and names
 * the button for screen readers, which would otherwise find just a picture.
 */
function ArrowFooter({ label, onPress }: { label: '展开' | '收起'; onPress: () => void }) {
  const icon = label === '展开' ? images.icArrowDownGray : images.icArrowUpGray
  return (
    <KQTouchableOpacity activeOpacity={0.6} accessibilityLabel={label} style={styles.footer} onPress={onPress}>
      <Image source={icon} resizeMode="contain" style={styles.arrow} />
    </KQTouchableOpacity>
  )
}

/**
 * The portrait's corner radius is half of its side, 26 of 52, which makes it a circle.
 */
const styles = StyleSheet.create({
  manager: { paddingHorizontal: dimensions.h, paddingBottom: 12 },
  head: { flexDirection: 'row', alignItems: 'center', paddingVertical: 14 },
  portrait: { width: 52, height: 52, borderRadius: 26, backgroundColor: colors.background },
  names: { flex: 1, gap: 4, marginHorizontal: 12 },
  name: { fontSize: 16, lineHeight: 22, fontWeight: fontWeights.Bold, color: colors.title },
  small: { fontSize: 12, lineHeight: 16, fontVariant: ['tabular-nums'], color: colors.subtitle },
  return: { width: 100, alignItems: 'flex-end', gap: 4 },
  figure: { fontSize: 17, lineHeight: 22, fontVariant: ['tabular-nums'] },
  footer: { height: 40, alignItems: 'center', justifyContent: 'center' },
  arrow: { width: 16, height: 9 },
})
