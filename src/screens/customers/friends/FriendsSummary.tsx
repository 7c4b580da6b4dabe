/*
 * Draws a card with two figures and, below them, two entries to further screens. The figures
 * arrive as finished texts and pass through `Figure` unchanged. `FriendsSummary` gives each
 * `Entry` its handler, which reports the tap to the tracker and then navigates. No state is kept
 * here, so a new figure shows as soon as the parent passes it.
 */
import { type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { Navigation } from '@/core/navigation'
import { trackCustomerIcon } from '@/platform/trackers'
import { colors, dimensions, fontWeights, gradients, images } from '@/res'
import { pushToSmartInvestAdviserScreen } from '../lifecycle/smartInvestAdviserRoute'
import { pushToCustomerGroupPortraitScreen } from '../portrait/groupPortraitRoute'

/**
 * `isComplianceOpen` changes only the label of the first figure. `scale` is shown under either
 * label, so the parent must pass the value that fits the mode.
 */
type FriendsSummaryProps = { navigation: Navigation; isComplianceOpen: boolean; scale: string; holders: string }

/** The sums of all friends in the list, and entries to the analyses. */
export function FriendsSummary({ navigation, isComplianceOpen, scale, holders }: FriendsSummaryProps) {
  // The name sent to the tracker, 好友群画像, differs from the entry's text, 好友画像. Changing the text on
  // the card therefore leaves the tracked name as it was.
  const openPortrait = () => {
    trackCustomerIcon({ customer_icon_name: '好友群画像' })
    pushToCustomerGroupPortraitScreen(navigation)
  }
  const openAdviser = () => {
    trackCustomerIcon({ customer_icon_name: '智能投顾' })
    pushToSmartInvestAdviserScreen(navigation)
  }
  return (
    <View style={styles.card}>
      <Image source={images.icCustomerHeaderBg} resizeMode="cover" style={styles.ground} />
      <View style={styles.figures}>
        <Figure label={isComplianceOpen ? '热力总量' : '存量规模'} value={scale} isWide />
        <View style={styles.upright} />
        <Figure label="持仓好友" value={holders} />
      </View>
      <View style={styles.entries}>
        <Entry icon={images.icCustomerPicture} text="好友画像" onPress={openPortrait} />
        <Entry icon={images.icCustomerInvest} text="智能投顾" onPress={openAdviser} />
      </View>
    </View>
  )
}

/**
 * `isWide` settles the colour as well as the width: the wide figure stays white, the other turns
 * gold. A value too long for its column gets a smaller font and stays on one line.
 */
function Figure({ label, value, isWide = false }: { label: string; value: string; isWide?: boolean }) {
  return (
    <View style={isWide ? styles.wideFigure : styles.figure}>
      <Text style={styles.label}>{label}</Text>
      <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.value, !isWide && styles.gold]}>
        {value}
      </Text>
    </View>
  )
}

/**
 * The text takes the room between the icon and the arrow, which keeps the arrow at the right edge.
 */
function Entry({ icon, text, onPress }: { icon: ImageSourcePropType; text: string; onPress: () => void }) {
  return (
    <KQTouchableOpacity activeOpacity={0.7} style={styles.entry} onPress={onPress}>
      <Image source={icon} style={styles.entryIcon} />
      <Text style={styles.entryText}>{text}</Text>
      <Image source={images.icArrowRight} style={styles.arrow} />
    </KQTouchableOpacity>
  )
}

/**
 * Has to stand above the styles, which read it while the module loads. The components above may
 * use `styles` before its line, since they run only when rendered.
 */
const GOLD = gradients.primary[1]

/**
 * `ground` lies outside the layout and keeps the ratio 375 to 200, so a width of 375 gives a
 * height of 200. The card's `overflow` cuts it to the rounded corners. The two figures share the
 * row 5 to 3.
 */
const styles = StyleSheet.create({
  card: {
    margin: dimensions.h,
    padding: 16,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.brand,
  },
  ground: { position: 'absolute', top: 0, left: 0, width: dimensions.cw, height: (dimensions.cw * 200) / 375 },
  figures: { flexDirection: 'row' },
  wideFigure: { flex: 5, paddingRight: 12 },
  figure: { flex: 3 },
  upright: {
    alignSelf: 'center',
    width: dimensions.hair,
    height: 36,
    marginRight: 16,
    backgroundColor: 'rgba(255, 255, 255, 0.3)',
  },
  label: { fontSize: 13, color: 'rgba(255, 255, 255, 0.76)' },
  value: {
    marginTop: 6,
    fontSize: 22,
    lineHeight: 28,
    fontWeight: fontWeights.Semibold,
    fontVariant: ['tabular-nums'],
    color: colors.white,
  },
  gold: { color: GOLD },
  entries: { flexDirection: 'row', gap: 12, marginTop: 16 },
  entry: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: 'rgba(255, 255, 255, 0.1)',
  },
  entryIcon: { width: 20, height: 20, tintColor: GOLD },
  entryText: { flex: 1, marginLeft: 8, fontSize: 13, color: colors.white },
  arrow: { width: 14, height: 14, tintColor: 'rgba(255, 255, 255, 0.6)' },
})
