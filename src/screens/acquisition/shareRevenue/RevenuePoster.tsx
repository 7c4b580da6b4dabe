import type { Ref } from 'react'
import { type ImageSourcePropType, StyleSheet, View } from 'react-native'
import QRCode from 'react-native-qrcode-svg'
import { Image, Text } from '@/components/basics'
import { LinearGradientText } from '@/components/LinearGradientText'
import { KQImage } from '@/components/media/KQImage'
import { useUser } from '@/core/store/hooks'
import { formatDecimalAMount, formatMoney } from '@/platform/formatters'
import { dimensions, fontWeights, images } from '@/res'
import type { RevenuePosterItem } from './revenuePosters'

type RevenuePosterProps = {
  /** The view that is saved as a picture. */
  ref?: Ref<View>
  item: RevenuePosterItem
  /** The page that the QR code opens. If it is empty there is no code. */
  codeLink: string
  companyCulture: string
  officialOpinion: ImageSourcePropType
}

export function RevenuePoster({ ref, item, codeLink, companyCulture, officialOpinion }: RevenuePosterProps) {
  const { titleSource, titleWidth, amount, unit } = item
  const { realName, headUrl } = useUser() ?? {}
  const figure = unit === '人' ? String(amount) : formatDecimalAMount(formatMoney(amount))
  return (
    <View ref={ref} collapsable={false} style={styles.poster}>
      <Image source={images.icRevenueBg} style={styles.ground} />
      {realName ? (
        <View style={styles.advisor}>
          <Text numberOfLines={1} style={styles.name}>
            {realName}
          </Text>
          <Text style={styles.companyCulture}>{companyCulture}</Text>
        </View>
      ) : null}
      <Image source={titleSource} style={[styles.title, { width: (WIDTH * titleWidth) / 1080 }]} />
      <Image source={images.icCommonTop} style={styles.frame} />
      <LinearGradientText
        text={figure}
        textFontSize={Math.min(39, FIGURE_WIDTH / emsOf(figure))}
        rightText={unit}
        rightColor="#E7E26E"
        rightFontSize={23}
        colors={FIGURE_COLORS}
        y2="50%"
        width={WIDTH}
        height={40}
        positionX={WIDTH / 2}
        positionY={34}
        textAnchor="middle"
        style={styles.figure}
      />
      <Image source={officialOpinion} style={styles.officialOpinion} />
      <View style={styles.strip}>
        <Image source={images.icCommonBottom} style={styles.stripGround} />
        {codeLink !== '' && (
          <View>
            <QRCode value={codeLink} size={STRIP - 20} />
          </View>
        )}
        {/* Android can't capture the picture that the cached variant draws. */}
        <KQImage path={headUrl} cachable={false} style={styles.photo} />
      </View>
    </View>
  )
}

const FIGURE_COLORS = [
  { offset: 10, color: '#FFFDCC', opacity: 1 },
  { offset: 90, color: '#FFFB8F', opacity: 1 },
]
const WIDTH = dimensions.sw - 40
const HEIGHT = (WIDTH * 1615) / 1080
/** The room for the figure inside the frame, without the unit. */
const FIGURE_WIDTH = (WIDTH * 855) / 1080 - 56
/**
 * The width of a figure in units of its font size. A text with a gradient can't shrink by itself, so its size is
 * calculated.
 */
const emsOf = (figure: string) => [...figure].reduce((ems, letter) => ems + (/\d/.test(letter) ? 0.65 : 0.35), 0)
const STRIP = (WIDTH * 306) / 1080
/** Positions were measured on a poster of height 1615. */
const down = (places: number) => (HEIGHT * places) / 1615

const styles = StyleSheet.create({
  poster: { width: WIDTH, height: HEIGHT + STRIP, alignItems: 'center' },
  ground: { position: 'absolute', top: 0, left: 0, width: WIDTH, height: HEIGHT },
  advisor: { position: 'absolute', top: down(158), alignItems: 'center', gap: 10, width: WIDTH - 40 },
  name: { fontSize: 26, lineHeight: 32, fontWeight: fontWeights.Bold, color: '#FFF3C1' },
  companyCulture: { fontSize: 18, lineHeight: 24, color: '#CF8854' },
  title: { position: 'absolute', top: down(406), height: down(71) },
  frame: { position: 'absolute', top: down(442), width: (WIDTH * 855) / 1080, height: down(300) },
  figure: { position: 'absolute', top: down(533) },
  officialOpinion: {
    position: 'absolute',
    top: HEIGHT - (WIDTH * 251) / 1080,
    width: WIDTH,
    height: (WIDTH * 251) / 1080,
  },
  strip: {
    position: 'absolute',
    top: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    width: WIDTH,
    height: STRIP,
    paddingLeft: 20,
  },
  stripGround: { position: 'absolute', top: 0, left: 0, width: WIDTH, height: STRIP },
  photo: { width: STRIP - 45, height: STRIP - 45, borderRadius: 8 },
})
