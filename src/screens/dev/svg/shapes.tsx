/*
 * Collects draw functions for basic shapes, for pictures from an address or a text, and for
 * lettering. The address of the SvgUri picture is put together inside its function, so the domain
 * is read when the picture is drawn and not on import. ZigZag is borrowed from the arcs and drawn
 * here without a width. The last entry returns null, which leaves an empty box at the end of this
 * part of the gallery.
 */
import { StyleSheet } from 'react-native'
import Svg, {
  Circle,
  Ellipse,
  Line,
  Path,
  Polygon,
  Polyline,
  Rect,
  SvgUri,
  SvgXml,
  Text,
  TSpan,
} from 'react-native-svg'
import { getOVLDomainByRedux } from '@/core/http/domains'
import { ZigZag } from './arcs'

/**
 * SvgXml parses this as plain SVG, hence the hyphenated attribute names in place of the camel case
 * used in JSX. The size of 32 comes from the text itself, because the call passes none. The
 * gradient is given in canvas units from 0 to 32, the full height of the tile, so a different tile
 * size needs new end points.
 */
const roundedIcon = `<svg width="32" height="32" viewBox="0 0 32 32" xmlns="http://www.w3.org/2000/svg">
  <defs>
    <linearGradient id="devIcon" gradientUnits="userSpaceOnUse" x1="16" y1="0" x2="16" y2="32">
      <stop offset="0" stop-color="#FEA267"/>
      <stop offset="1" stop-color="#E75A4C"/>
    </linearGradient>
  </defs>
  <rect width="32" height="32" rx="9" fill="url(#devIcon)"/>
  <path d="M8 21l5-6 4 4 7-9" fill="none" stroke="#fff" stroke-width="2.500" stroke-linecap="round" stroke-linejoin="round"/>
</svg>`

/** The basic shapes, pictures given as files or texts, and lettering. */
export const SHAPES = [
  () => (
    <Svg style={styles.half} viewBox="0 0 100 100">
      <Circle cx={50} cy={50} r={45} fill="green" stroke="blue" strokeWidth={2.5} />
      <Rect x={15} y={15} width={70} height={70} fill="yellow" stroke="red" strokeWidth={2} />
    </Svg>
  ),
  () => (
    <SvgUri
      width={160}
      height={120}
      uri={`${getOVLDomainByRedux()}/pictures/drawn.svg?title=SVG&width=160&height=120`}
    />
  ),
  () => <SvgXml xml={roundedIcon} />,
  // A face.
  () => (
    <Svg width={100} height={100}>
      <Rect width={100} height={100} />
      <Circle cx={50} cy={50} r={40} fill="yellow" />
      <Circle cx={36} cy={40} r={5} />
      <Circle cx={64} cy={40} r={5} />
      <Path d="M32 60A20 20 0 0 0 68 60" stroke="black" strokeWidth={3} fill="none" />
    </Svg>
  ),
  // The parts inherit the colours of the canvas.
  () => (
    <Svg width={130} height={130} viewBox="-16 -16 544 544" fill="blue" stroke="red" color="green">
      <Path d="M256 32l64 144 160 16-120 104 36 152-140-80-140 80 36-152L32 192l160-16z" strokeWidth={16} />
      <Path d="M192 250h128v90H192z" stroke="currentColor" strokeWidth={24} />
    </Svg>
  ),
  () => (
    <Svg width={200} height={60}>
      <Rect x={25} y={5} width={150} height={50} fill="blue" stroke="black" strokeWidth={3} />
    </Svg>
  ),
  () => (
    <Svg width={100} height={100}>
      <Circle cx={50} cy={50} r={50} fill="pink" />
    </Svg>
  ),
  () => (
    <Svg width={110} height={100}>
      <Ellipse cx={55} cy={55} rx={50} ry={30} fill="yellow" stroke="purple" strokeWidth={2} />
    </Svg>
  ),
  () => (
    <Svg width={100} height={100}>
      <Line x1={0} y1={0} x2={100} y2={100} stroke="red" strokeWidth={2} />
    </Svg>
  ),
  () => (
    <Svg width={100} height={100}>
      <Polygon points="40,5 70,80 25,95" fill="lime" stroke="purple" />
    </Svg>
  ),
  () => (
    <Svg width={100} height={100}>
      <Polyline points="10,10 20,12 30,20 40,60 60,70 95,90" fill="none" stroke="black" strokeWidth={3} />
    </Svg>
  ),
  () => <ZigZag />,
  () => (
    <Svg width={300} height={60}>
      <Text x={150} y={40} fontSize={20} fontWeight="bold" textAnchor="middle" fill="none" stroke="purple">
        STROKED TEXT
      </Text>
    </Svg>
  ),
  renderSpans,
  () => null,
]

/** A span can be moved as a whole or, with a list of distances, letter by letter. */
function renderSpans() {
  // A dy moves the current position for everything after it, while an x sets it anew. The first
  // text thus has its lines at 20, 35 and 50, all starting from x 10. In the second the list "5 10
  // 20" adds up from 75: the 1 stands at 80, the 2 at 90, the 3 at 110, and 4 and 5 stay there
  // because the list has run out. The next span goes on from that place, 15 lower at 125, and its
  // dx list counts through the nested spans: 0 for the 6, 5 each for 7 and 8. The last text starts
  // at 160, 120.
  return (
    <Svg width={300} height={170}>
      <Text y={20} dx="5 5">
        <TSpan x={10}>tspan line 1</TSpan>
        <TSpan x={10} dy={15}>
          tspan line 2
        </TSpan>
        <TSpan x={10} dx={10} dy={15}>
          tspan line 3
        </TSpan>
      </Text>
      <Text x={10} y={75} fill="red" fontSize={14}>
        <TSpan dy="5 10 20">12345</TSpan>
        <TSpan fill="blue" dy={15} dx="0 5 5">
          <TSpan>67</TSpan>
          <TSpan fill="green">89</TSpan>
        </TSpan>
      </Text>
      <Text x={140} y={100} dx={20} dy={20} fontSize={14}>
        delta on text
      </Text>
    </Svg>
  )
}

/**
 * Half of the gallery's box is 100 high; the viewBox scales the drawing evenly into it, so the
 * circle stays round whatever the width.
 */
const styles = StyleSheet.create({ half: { width: '50%', height: '50%' } })
