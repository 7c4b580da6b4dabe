/*
 * Shows what is left to reserve in a fund and a timeline of three dates: start of the offer, end
 * of the offer and confirmation of shares. All values come from productDetail. The timeline is
 * three separate Steps whose line segments touch, so that it reads as one line. The last step has
 * an info button, which shows a note in the dialog that the parent owns.
 */
import type { RefObject } from 'react'
import { type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import type { DialogModalHandle } from '@/components/dialogs/DialogModal'
import type { DialogViewConfig } from '@/components/dialogs/DialogView'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { PrivateProductDetail } from '@/core/requests/privateProducts'
import { formatMoney } from '@/platform/formatters'
import { colors, dimensions, fontWeights, images } from '@/res'

type ProductCollectViewProps = {
  productDetail: PrivateProductDetail
  /**
   * The parent mounts the dialog and this view only calls show on it, so a press before it is
   * mounted does nothing.
   */
  dialogModalRef: RefObject<DialogModalHandle | null>
}

/** The places and the amount that can still be reserved, and the dates of the offer. */
export function ProductCollectView({ productDetail, dialogModalRef }: ProductCollectViewProps) {
  const { builder, raiseStartDate, raiseEndDate, openDate } = productDetail
  // `??` replaces only null and undefined, so a surplus of 0 is shown as 0 and not as '--'.
  return (
    <View style={styles.block}>
      <Divider size="large" />
      <View style={styles.quota}>
        <Quota icon={images.icPrivateMember} caption="可预约名额(人)" value={String(builder.actualSurplus ?? '--')} />
        <Quota icon={images.icPrivateAmount} caption="可预约额度(元)" value={formatMoney(builder.balance)} />
      </View>
      <View style={styles.steps}>
        <Step title="开始募集" time={raiseStartDate} />
        <Step title="结束募集" time={raiseEndDate} isWide />
        <Step title="确认份额" time={openDate} onInfoPress={() => dialogModalRef.current?.show({ dialogView: note })} />
      </View>
    </View>
  )
}

/**
 * A constant, as nothing in it depends on the fund. Its one button has no handler of its own here.
 */
const note: DialogViewConfig = {
  title: '温馨提示',
  message: '份额确认日期为产品的下单日，将按此日期的净值计算您的购买份额。',
  messageTextStyle: { textAlign: 'left' },
  buttons: [{ text: '我知道了', textStyle: { color: colors.primary } }],
}

type QuotaProps = { icon: ImageSourcePropType; caption: string; value: string }

/**
 * The value stays on one line and its font shrinks to fit, so a large amount isn't cut off in half
 * the width of the screen.
 */
function Quota({ icon, caption, value }: QuotaProps) {
  return (
    <View style={styles.quotum}>
      <Image source={icon} style={styles.icon} />
      <View style={styles.quotumTexts}>
        <Text style={styles.caption}>{caption}</Text>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
          {value}
        </Text>
      </View>
    </View>
  )
}

/**
 * onInfoPress also decides whether the info icon appears; without it the title stands alone.
 */
type StepProps = { title: string; time: string; isWide?: boolean; onInfoPress?: () => void }

function Step({ title, time, isWide = false, onInfoPress }: StepProps) {
  // The middle step takes two shares and the outer ones take one each: on a width of 360 that is
  // 90, 180 and 90, with the dots at 45, 180 and 315. The order inside the track matters too: the
  // ring comes after the line, and its white background hides the line behind it. In the time,
  // only the first blank becomes a line break, so a text without one stays on a single line.
  return (
    <View style={{ flex: isWide ? 2 : 1 }}>
      <View style={styles.stepTitle}>
        <Text style={styles.stepName}>{title}</Text>
        {onInfoPress && (
          <KQTouchableOpacity
            activeOpacity={0.6}
            hitSlop={dimensions.hitSlop}
            aria-label={`${title}说明`}
            onPress={onInfoPress}
          >
            <Image source={images.icIBlack} tintColor={colors.subtitle} style={styles.info} />
          </KQTouchableOpacity>
        )}
      </View>
      <View style={styles.track}>
        <View style={styles.line} />
        <View style={styles.ring}>
          <View style={styles.dot} />
        </View>
      </View>
      {/* The day above the time. */}
      <Text style={styles.time}>{time.replace(' ', '\n')}</Text>
    </View>
  )
}

/**
 * Sets the track's height and the ring's size together. Half of it, 7, is the corner radius that
 * makes the ring a circle.
 */
const RING = 14

/**
 * stepTitle has a fixed height so that the title with the icon is no taller than the others and
 * the three tracks stay level. The line spans its step from edge to edge and the steps row has no
 * horizontal padding, so a padding or gap there would break the timeline or its reach to the
 * screen's edges. The line has no top of its own; the track's centring places it behind the middle
 * of the ring.
 */
const styles = StyleSheet.create({
  block: { backgroundColor: colors.white },
  quota: { flexDirection: 'row', paddingHorizontal: dimensions.h, paddingTop: 18 },
  quotum: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  icon: { width: 36, height: 36 },
  quotumTexts: { flex: 1, marginLeft: 10 },
  caption: { fontSize: 12, color: colors.contentLight },
  value: {
    marginTop: 2,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: fontWeights.Semibold,
    fontVariant: ['tabular-nums'],
    color: colors.title,
  },
  steps: { flexDirection: 'row', paddingTop: 22, paddingBottom: 18 },
  stepTitle: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', height: 20 },
  stepName: { fontSize: 13, color: colors.title },
  info: { width: 14, height: 14, marginLeft: 3 },
  track: { justifyContent: 'center', alignItems: 'center', height: RING, marginVertical: 8 },
  line: { position: 'absolute', left: 0, right: 0, height: 1, backgroundColor: colors.primary },
  ring: {
    width: RING,
    height: RING,
    justifyContent: 'center',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: colors.primary,
    borderRadius: RING / 2,
    backgroundColor: colors.white,
  },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors.primary },
  time: {
    fontSize: 12,
    lineHeight: 18,
    fontVariant: ['tabular-nums'],
    textAlign: 'center',
    color: colors.contentLight,
  },
})
