/*
 * Shows the gold heading of a shelf section, with an optional link for more at the end of its row
 * and an optional subtitle of one line below. Where the link leads is left to the caller.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { dimensions, images } from '@/res'
import { GoldTitle } from '../GoldTitle'
import { night } from '../night'

type HeadTitleViewProps = {
  title: string
  subtitle?: string
  /**
   * This flag alone decides whether the link appears, so showMoreAction has no effect without it.
   */
  isShowMore?: boolean
  showMoreAction?: () => void
  style?: StyleProp<ViewStyle>
}

/**
 * An empty subtitle is treated like a missing one and gives null, which keeps a bare string from
 * becoming a child of the View. The link's label includes the title, so that screen readers can
 * tell the links of several sections apart.
 */
export function HeadTitleView({ title, subtitle, isShowMore = false, showMoreAction, style }: HeadTitleViewProps) {
  return (
    <View style={[styles.box, style]}>
      <View style={styles.row}>
        <GoldTitle text={title} />
        {isShowMore && (
          <KQTouchableOpacity
            activeOpacity={0.6}
            hitSlop={dimensions.hitSlop}
            aria-label={`更多${title}`}
            style={styles.more}
            onPress={showMoreAction}
          >
            <Text style={styles.moreText}>更多</Text>
            <Image source={images.icArrowRight} tintColor={night.gold} style={styles.arrow} />
          </KQTouchableOpacity>
        )}
      </View>
      {subtitle ? (
        <Text numberOfLines={1} style={styles.subtitle}>
          {subtitle}
        </Text>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  box: { paddingTop: 8, paddingBottom: 12, paddingHorizontal: dimensions.h, backgroundColor: night.ground },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  more: { flexDirection: 'row', alignItems: 'center' },
  moreText: { fontSize: 13, color: night.gold },
  arrow: { width: 14, height: 14 },
  subtitle: { marginTop: 2, fontSize: 12, lineHeight: 18, color: night.text },
})
