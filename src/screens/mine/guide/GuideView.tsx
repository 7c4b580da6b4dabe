import { useImperativeHandle, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaFrame } from 'react-native-safe-area-context'
import Svg, { Circle, Line, Path, Rect } from 'react-native-svg'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { Layer } from '@/components/Layer'
import { MMKVKeys, useMMKVBooleanByUser } from '@/core/storage/userFlags'
import { colors, dimensions } from '@/res'
import { isIOS } from '@/res/device'
import { type GuideParams, guideRef } from './guideViewController'

/** Darkens the screen except for one spot, and explains it. */
export function GuideView() {
  const [isSeen, setIsSeen] = useMMKVBooleanByUser(MMKVKeys.WealthAdvisorGuideFlag)
  const [isVisible, setIsVisible] = useState(false)
  const [params, setParams] = useState<GuideParams>()

  const dismiss = () => setIsVisible(false)
  useImperativeHandle(guideRef, () => ({
    show(newParams) {
      if (isSeen || !newParams) return
      setParams(newParams)
      setIsVisible(true)
    },
    dismiss,
  }))

  const press = () => {
    setIsSeen(true)
    params?.onPress()
  }
  const area = params?.hollowArea
  const hasArea = area !== undefined && area.width >= 1 && area.height >= 1
  return (
    <Layer isShown={isVisible && hasArea} level="notice" backdropOpacity={0} onBackKey={dismiss}>
      {hasArea && (
        <KQTouchableOpacity style={styles.screen} accessibilityLabel={LABEL} onPress={press}>
          <Mask area={area} />
        </KQTouchableOpacity>
      )}
    </Layer>
  )
}

function Mask({ area }: { area: GuideParams['hollowArea'] }) {
  const { height } = useSafeAreaFrame()
  const { sw } = dimensions
  const frame = { x: area.x - 4, y: area.y - 4, width: area.width + 8, height: area.height + 8 }
  const x = frame.x + frame.width / 2
  const isInUpperHalf = frame.y + frame.height / 2 <= height / 2
  const from = isInUpperHalf ? frame.y + frame.height + LINE_GAP : frame.y - LINE_GAP
  const to = from + (isInUpperHalf ? LINE_LENGTH : -LINE_LENGTH)
  return (
    <View style={{ width: sw, height }}>
      <Svg width={sw} height={height}>
        <Path d={`${roundedRect(area)}M0 0V${height}H${sw}V0Z`} fill="#000000BF" />
        <Rect
          {...frame}
          rx={RADIUS}
          fill="none"
          stroke={colors.white}
          strokeWidth={isIOS ? 0.8 : 0.5}
          strokeDasharray="2.5 2.5"
        />
        <Line x1={x} x2={x} y1={from} y2={to} stroke={colors.white} />
        <Circle cx={x} cy={from} r={6} fill="#FFFFFF33" />
        <Circle cx={x} cy={from} r={3} fill={colors.white} />
      </Svg>
      <View style={[styles.label, isInUpperHalf ? { top: to + 8 } : { bottom: height - to + 20 }]}>
        <Text style={styles.text}>{LABEL}</Text>
      </View>
    </View>
  )
}

/** Drawn clockwise. The screen's outline is drawn the other way round, which leaves a hole here. */
function roundedRect({ x, y, width, height }: GuideParams['hollowArea']) {
  const arc = (dx: number, dy: number) => `a${RADIUS} ${RADIUS} 0 0 1 ${dx} ${dy}`
  const [across, down] = [width - 2 * RADIUS, height - 2 * RADIUS]
  return [
    `M${x + RADIUS} ${y}h${across}`,
    `${arc(RADIUS, RADIUS)}v${down}`,
    `${arc(-RADIUS, RADIUS)}h${-across}`,
    `${arc(-RADIUS, -RADIUS)}v${-down}`,
    `${arc(RADIUS, -RADIUS)}Z`,
  ].join('')
}

const LABEL = '点击了解星级财富顾问体系'
const RADIUS = 8
const LINE_GAP = 14
const LINE_LENGTH = 48

const styles = StyleSheet.create({
  screen: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  label: { position: 'absolute', left: dimensions.h, width: dimensions.cw, alignItems: 'center' },
  text: { color: colors.white, fontSize: 16 },
})
