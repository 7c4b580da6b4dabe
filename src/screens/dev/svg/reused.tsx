import Svg, { Circle, ClipPath, Defs, G, Image, Line, Rect, Symbol as SvgSymbol, Text, Use } from 'react-native-svg'
import { dimensions, images } from '@/res'

/** Groups and shapes that are defined once and drawn several times. */
export const REUSED = [
  () => (
    <Svg width={200} height={140}>
      <G rotation={50} origin="100, 50">
        <Line x1={60} y1={10} x2={140} y2={10} stroke="#060" />
        <Rect x={60} y={20} width={80} height={50} stroke="#060" fill="#060" />
        <Text x={100} y={75} textAnchor="middle" fontSize={12} stroke="#600" fill="#600">
          Text grouped with shapes
        </Text>
      </G>
    </Svg>
  ),
  () => (
    <Svg width={200} height={100}>
      <Defs>
        <G id="devShape">
          <Rect x={10} y={20} width={40} height={40} />
          <Circle cx={60} cy={40} r={16} />
          <Circle cx={30} cy={40} r={6} fill="blue" />
        </G>
      </Defs>
      <Use href="#devShape" />
      <Use href="#devShape" x={100} y={20} />
    </Svg>
  ),
  () => (
    <Svg width={300} height={110}>
      <SvgSymbol id="devSymbol" viewBox="0 0 150 110">
        <Circle cx={50} cy={50} r={40} strokeWidth={8} stroke="red" fill="red" />
        <Circle cx={90} cy={60} r={40} strokeWidth={8} stroke="green" fill="white" />
      </SvgSymbol>
      <Use href="#devSymbol" x={0} y={0} width={150} height={110} />
      <Use href="#devSymbol" x={150} y={10} width={75} height={38} />
      <Use href="#devSymbol" x={230} y={20} width={50} height={25} />
    </Svg>
  ),
  () => (
    <Svg width={dimensions.sw} height={200}>
      <Defs>
        <ClipPath id="devCircle">
          <Circle cx="50%" cy="50%" r="40%" />
        </ClipPath>
      </Defs>
      <Rect width="100%" height="100%" fill="red" />
      <Rect x="5%" y="5%" width="50%" height="90%" />
      <Image
        x="5%"
        y="5%"
        width="90%"
        height="90%"
        preserveAspectRatio="xMidYMid slice"
        opacity={0.5}
        href={images.bgPartner}
        clipPath="url(#devCircle)"
      />
      <Text x="50%" y="50%" textAnchor="middle" fontWeight="bold" fontSize={16} fill="blue">
        Orvela
      </Text>
    </Svg>
  ),
]
