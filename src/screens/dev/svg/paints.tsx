/*
 * Collects draw functions for fills and strokes that refer to a definition by its id. Most
 * pictures are built from components; the last two are SVG texts that SvgXml parses. Two of the
 * ellipses show the two ways to place a linear gradient: devRight names the span 65 to 235 in
 * canvas units, which is 150 minus and plus the radius of 85, while devFade uses percentages of
 * the shape's own box and so follows the shape. The text constants can stand below PAINTS because
 * they are read only when a picture is drawn.
 */
import { View } from 'react-native'
import Svg, {
  Circle,
  ClipPath,
  Defs,
  Ellipse,
  G,
  LinearGradient,
  Marker,
  Mask,
  Path,
  Pattern,
  Polygon,
  RadialGradient,
  Rect,
  Stop,
  SvgXml,
  Text,
  Use,
} from 'react-native-svg'
import { dimensions } from '@/res'

/** Gradients, patterns, masks and markers. */
export const PAINTS = [
  renderClippedGradient,
  () => (
    <Svg width={300} height={150}>
      <Defs>
        <LinearGradient id="devRight" gradientUnits="userSpaceOnUse" x1={65} y1={0} x2={235} y2={0}>
          <Stop offset="0" stopColor="#FFD080" />
          <Stop offset="1" stopColor="red" />
        </LinearGradient>
      </Defs>
      <Ellipse cx={150} cy={75} rx={85} ry={55} fill="url(#devRight)" />
    </Svg>
  ),
  () => (
    <Svg width={300} height={150}>
      <Defs>
        <LinearGradient id="devFade" x1="0%" y1="0%" x2="100%" y2="0%">
          <Stop offset="0%" stopColor="rgb(255,255,0)" stopOpacity={0} />
          <Stop offset="100%" stopColor="red" />
        </LinearGradient>
      </Defs>
      <Ellipse cx={150} cy={75} rx={85} ry={55} fill="url(#devFade)" />
    </Svg>
  ),
  () => (
    <Svg width={300} height={150}>
      <Defs>
        <RadialGradient id="devRadial" cx={150} cy={75} rx={85} ry={55} fx={150} fy={75} gradientUnits="userSpaceOnUse">
          <Stop offset="0" stopColor="#ff0" />
          <Stop offset="1" stopColor="#83a" />
        </RadialGradient>
      </Defs>
      <Ellipse cx={150} cy={75} rx={85} ry={55} fill="url(#devRadial)" />
    </Svg>
  ),
  renderMaskedText,
  () => (
    <Svg width={300} height={150} viewBox="0 0 800 400">
      <Defs>
        <Pattern
          id="devTriangles"
          patternUnits="userSpaceOnUse"
          x={0}
          y={0}
          width={100}
          height={100}
          viewBox="0 0 10 10"
        >
          <Path d="M0 0L7 0L3.5 7Z" fill="red" stroke="blue" />
        </Pattern>
      </Defs>
      <Ellipse cx={400} cy={200} rx={350} ry={150} fill="url(#devTriangles)" stroke="black" strokeWidth={5} />
    </Svg>
  ),
  () => (
    <Svg width={400} height={200} viewBox="0 0 4000 2000">
      <Defs>
        <Marker
          id="devArrow"
          viewBox="0 0 10 10"
          refX={0}
          refY={5}
          markerUnits="strokeWidth"
          markerWidth={4}
          markerHeight={3}
          orient="auto"
        >
          <Path d="M0 0L10 5L0 10z" />
        </Marker>
      </Defs>
      <Path d="M1000 750L2000 750L2500 1250" fill="none" stroke="black" strokeWidth={100} markerEnd="url(#devArrow)" />
    </Svg>
  ),
  () => <SvgXml width="100%" height="100%" xml={markedTriangles} />,
  () => <SvgXml width="100%" height="100%" xml={colouredArrows} />,
]

/**
 * The clip path is the union of its shapes, and one large rectangle shows through them. The
 * gradient therefore spans the whole rectangle instead of starting anew in each shape: the
 * circle's centre at 30, 30 lies about 28 from the middle, so it is some 57% of the way from
 * yellow to blue. Scale and shift sit on the group that carries the clip, so the shapes and the
 * gradient move together.
 */
function renderClippedGradient() {
  return (
    <Svg width={200} height={200} viewBox="0 0 100 100">
      <Defs>
        <RadialGradient id="devGlow" cx="50%" cy="50%" rx="50%" ry="50%" fx="50%" fy="50%">
          <Stop offset="0%" stopColor="#ff0" />
          <Stop offset="100%" stopColor="#00f" />
        </RadialGradient>
        <ClipPath id="devShapes">
          <Circle cx={30} cy={30} r={20} />
          <Ellipse cx={60} cy={70} rx={20} ry={10} />
          <Rect x={65} y={15} width={30} height={30} />
          <Polygon points="20,60 20,80 50,70" />
          <Text x={50} y={30} fontSize={32} fontWeight="bold" textAnchor="middle">
            Q
          </Text>
        </ClipPath>
      </Defs>
      <G scale={0.9} x={5} clipPath="url(#devShapes)">
        <Rect width={100} height={100} fill="url(#devGlow)" />
      </G>
    </Svg>
  )
}

/** The only example without a frame. */
export function renderMaskedText() {
  // A mask multiplies the opacity of what it covers by its own brightness and alpha. White at 0.2
  // on the left and at 1 on the right lets the gold text fade in: at 400, half of the width, it is
  // 0.6 opaque, and the red of the view shines through the rest. Text, mask and gradients share
  // the 800 units of the viewBox, so a change of its width concerns them all.
  return (
    <View style={{ width: dimensions.sw, height: 100, backgroundColor: 'red' }}>
      <Svg width="100%" height="100%" viewBox="0 0 800 300">
        <Defs>
          <LinearGradient id="devGold" gradientUnits="userSpaceOnUse" x1={0} y1={0} x2={800} y2={0}>
            <Stop offset="0" stopColor="#FFEE7F" />
            <Stop offset="1" stopColor="#FFC549" />
          </LinearGradient>
          <LinearGradient id="devMaskGradient" gradientUnits="userSpaceOnUse" x1={0} y1={0} x2={800} y2={0}>
            <Stop offset="0" stopColor="white" stopOpacity={0.2} />
            <Stop offset="1" stopColor="white" />
          </LinearGradient>
          <Mask id="devMask" maskUnits="userSpaceOnUse" x={0} y={0} width={800} height={300}>
            <Rect width={800} height={300} fill="url(#devMaskGradient)" />
          </Mask>
          <Text id="devText" x={400} y={200} fontSize={100} textAnchor="middle" fill="url(#devGold)">
            Masked text
          </Text>
        </Defs>
        <Use href="#devText" mask="url(#devMask)" />
      </Svg>
    </View>
  )
}

/**
 * The reference point 2, 2 is the centre of the disc, so it sits right on the vertex. Marker sizes
 * count in stroke widths, here the default of 1, which makes the disc 4 units wide. The function
 * must stay above markedTriangles, whose text is put together as the module loads.
 */
const disc = (id: string, color: string) => `<marker id="${id}" markerWidth="4" markerHeight="4" refX="2" refY="2">
  <circle cx="2" cy="2" r="2" stroke="none" fill="${color}"/></marker>`

/**
 * The three triangles are one path, and that decides who gets which marker: the start marker goes
 * to the very first point, 10, 45, the end marker to the very last, 80, 45, to which the final z
 * returns, and the middle marker to the vertices between. As three paths, each triangle would have
 * a start and an end of its own.
 */
const markedTriangles = `<svg viewBox="0 0 120 60" xmlns="http://www.w3.org/2000/svg">
  <defs>${disc('devStart', 'green')}${disc('devMiddle', 'skyblue')}${disc('devEnd', 'maroon')}</defs>
  <path d="M10 45l12-24 12 24zM45 45l12-24 12 24zM80 45l12-24 12 24z" fill="none" stroke="black"
    marker-start="url(#devStart)" marker-mid="url(#devMiddle)" marker-end="url(#devEnd)"/>
</svg>`

/**
 * The group hands its marker down to both curves, and context-stroke takes the colour of the curve
 * that carries it, so one arrowhead serves for blue and red. The head is scaled by the stroke
 * width of 2: its tip lies 3 units past the reference point and so reaches 6 units beyond the end
 * of the curve. The automatic orientation turns it in the direction in which the curve ends.
 */
const colouredArrows = `<svg viewBox="0 0 120 60" xmlns="http://www.w3.org/2000/svg">
  <defs>
    <marker id="devHead" markerWidth="6" markerHeight="6" refX="1" refY="2" orient="auto">
      <path d="M0 0L4 2L0 4z" stroke="none" fill="context-stroke"/>
    </marker>
  </defs>
  <g fill="none" stroke-width="2" marker-end="url(#devHead)">
    <path d="M10 20C40 0 60 40 95 18" stroke="#3F66E0"/>
    <path d="M10 48C40 28 60 62 95 44" stroke="#E0765A"/>
  </g>
</svg>`
