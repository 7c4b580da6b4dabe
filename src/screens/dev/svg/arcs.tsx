/*
 * Collects draw functions for pictures made of path commands, some with literal coordinates and
 * some computed around CENTRE. The gauge and the ring take their geometry and colours from
 * exampleShapes and only add strokes and round ends here. The named functions can stand in ARCS
 * above their code because function declarations are hoisted; as constants further down they would
 * throw on import. ZigZag is a component, so that the list of shapes can draw it too.
 */
import { StyleSheet, View } from 'react-native'
import Svg, { Circle, G, Line, Path, Text } from 'react-native-svg'
import { colors, dimensions } from '@/res'
import { CENTRE, generateLines, generatePathDPs } from './exampleShapes'

const { sw } = dimensions
const { x, y } = CENTRE
/**
 * The height is twice CENTRE.y and the width twice CENTRE.x, so drawings around x and y sit in the
 * middle of the canvas.
 */
const size = { width: sw, height: 200 }

/** Examples of paths and arcs. */
export const ARCS = [
  renderLines,
  // Discs as round ends.
  () => (
    <Svg {...size}>
      <Path d={`M${x} ${y + 60}A60 60 0 0 1 ${x - 60} ${y}`} stroke="black" strokeWidth={20} fill="none" />
      <Path d={`M${x - 60} ${y}A60 60 0 0 1 ${x} ${y - 60}`} stroke="red" strokeWidth={20} fill="none" />
      <Circle cx={x - 60} cy={y} r={10} fill="black" />
      <Circle cx={x} cy={y - 60} r={10} fill="red" />
      <Circle cx={x} cy={y} r={4} fill="green" stroke="blue" />
    </Svg>
  ),
  renderPieChart2,
  renderNotch,
  // A smile.
  () => (
    <Svg style={styles.half}>
      <Path d="M60 50A10 10 0 0 0 80 50" stroke="black" strokeWidth={2} fill="none" />
    </Svg>
  ),
  // A radius that is too small for the distance of its ends is enlarged.
  () => (
    <Svg style={styles.half}>
      <Path d="M40 50A10 10 0 0 0 120 50" stroke="black" strokeWidth={2} fill="none" />
    </Svg>
  ),
  () => (
    <Svg {...size}>
      <Path d={`M${x} 40L${x - 70} 160H${x + 70}Z`} fill={colors.primaryBlue} />
    </Svg>
  ),
  () => (
    <Svg {...size}>
      <Path d={`M${x - 120} 100H${x}Q${x + 60} 20 ${x + 120} 100`} stroke="red" strokeWidth={3} fill="none" />
    </Svg>
  ),
  // Relative commands.
  () => (
    <Svg width={100} height={100}>
      <Path d="M50 5l45 80h-90z" />
      <Path d="M50 40m-12 0a12 12 0 1 0 24 0a12 12 0 1 0 -24 0" fill="red" />
      <Path d="M38 62h24v6a12 12 0 0 1 -24 0z" fill="blue" />
    </Svg>
  ),
  () => <ZigZag strokeWidth={1} />,
  renderQuadraticCurve,
  // A bin.
  () => (
    <Svg width={20} height={20} viewBox="0 0 20 20">
      <Path d="M7 1h6v2h5v2H2V3h5z" fill="red" fillRule="evenodd" />
      <Path d="M4 6h12v13H4zM7 9v7h1.5V9zM11.500 9v7H13V9z" fill="red" fillRule="evenodd" />
    </Svg>
  ),
]

export function ZigZag({ strokeWidth }: { strokeWidth?: number }) {
  // Joined with L after a leading M, the points give "M10 10L90 150L30 60" and so on, one open
  // line. The largest values, 240 and 180, stay inside the canvas of 250 by 200.
  const points = [
    '10 10',
    '90 150',
    '30 60',
    '150 20',
    '60 170',
    '190 40',
    '100 180',
    '220 80',
    '20 110',
    '240 150',
    '130 15',
  ]
  // Without a strokeWidth the SVG default of 1 applies.
  return (
    <Svg width={250} height={200}>
      <Path d={`M${points.join('L')}`} stroke="red" strokeWidth={strokeWidth} fill="none" />
    </Svg>
  )
}

function renderLines() {
  // The group's fill colours only the two discs, as a line has no area. Their radius of 1.5 is
  // half of the stroke width, which makes the ends of each tick look round.
  return (
    <Svg {...size}>
      {generateLines().map(({ from, to, color }, index) => (
        <G key={index} fill={color}>
          <Line x1={from.x} y1={from.y} x2={to.x} y2={to.y} stroke={color} strokeWidth={3} />
          <Circle cx={from.x} cy={from.y} r={1.5} />
          <Circle cx={to.x} cy={to.y} r={1.5} />
        </G>
      ))}
      <Circle cx={x} cy={y} r={4} fill="green" />
    </Svg>
  )
}

function renderPieChart2() {
  // The colour is the key in both loops, so no two parts may share one.
  const parts = generatePathDPs()
  // The discs have half the stroke width as radius and round off the end of each part over the
  // start of the next. They follow after all the paths, since later elements cover earlier ones.
  // The reversed order matters for short parts: 700 of 11100 is an arc of about 24, less than a
  // disc's width of 30, so neighbouring discs overlap and the one of the earlier part has to end
  // up on top.
  return (
    <Svg {...size}>
      {parts.map(({ path, color }) => (
        <Path key={color} d={path} stroke={color} strokeWidth={30} fill="none" />
      ))}
      {parts.toReversed().map(({ end, color }) => (
        <Circle key={color} cx={end.x} cy={end.y} r={15} fill={color} />
      ))}
    </Svg>
  )
}

/** A tab bar with a notch for a button in its middle. */
function renderNotch() {
  const height = dimensions.bottomTabBarHeight
  // Only the upper edge, left open. With sw at 400 and a height of 60 it runs along the top to
  // 160, down to 20, slanting to the lowest point at 200, 40, up to 240, 20, back to the top and
  // on to 400.
  const outline = `M0 0H${(2 * sw) / 5}V${height / 3}L${sw / 2} ${(2 * height) / 3}L${(3 * sw) / 5} ${height / 3}V0H${sw}`
  // The first path closes the edge around the bottom corners to fill the bar; the second draws the
  // edge alone, so that the grey line does not run around the sides and the bottom.
  return (
    <View style={styles.notchStrip}>
      <Svg width={sw} height={height}>
        <Path d={`${outline}V${height}H0Z`} fill="white" stroke="white" />
        <Path d={outline} fill="none" stroke={colors.line} />
      </Svg>
    </View>
  )
}

function renderQuadraticCurve() {
  // The curve starts at A and ends at C, with B as control point that it never reaches. Its middle
  // is (100 + 2 * 250 + 400) / 4 = 250 and (350 + 2 * 50 + 350) / 4 = 200, just where it touches
  // the green line, which joins the middles of AB and BC. The scale of 0.5 brings coordinates up
  // to 425 into a canvas of 250.
  return (
    <Svg width={250} height={200}>
      <G scale={0.5}>
        <Path d="M100 350L250 50" stroke="red" strokeWidth={3} />
        <Path d="M250 50L400 350" stroke="red" strokeWidth={3} />
        <Path d="M175 200H325" stroke="green" strokeWidth={3} />
        <Path d="M100 350Q250 50 400 350" stroke="blue" strokeWidth={5} fill="none" />
        <G fontSize={30} textAnchor="middle">
          <Text x={75} y={360}>
            A
          </Text>
          <Text x={250} y={40}>
            B
          </Text>
          <Text x={425} y={360}>
            C
          </Text>
        </G>
      </G>
    </Svg>
  )
}

/**
 * The percentages need a parent of definite height, which the gallery's box provides. The strip is
 * twice as high as the bar and holds it at its lower end, so the background shows above it and
 * through the notch.
 */
const styles = StyleSheet.create({
  half: { width: '50%', height: '50%' },
  notchStrip: {
    width: sw,
    height: 2 * dimensions.bottomTabBarHeight,
    justifyContent: 'flex-end',
    backgroundColor: colors.background,
  },
})
