/*
 * Shows an indicator, a text for missing data or an error with a reload hint, in a box of the
 * chart's size.
 */
import { StyleSheet, View } from 'react-native'
import { KQIndicator } from '@/components/KQIndicator'
import { QueryLabelView } from '@/components/lists/QueryLabelView'
import { withReloadHint } from '@/components/lists/queryResult'
import { texts } from '@/res'
import type { ChartFrame } from './chartGeometry'

type ChartNoticeProps = {
  frame: ChartFrame
  state: 'loading' | 'empty' | 'error'
  errorText?: string
  /**
   * Used in the error state alone; the other two states ignore it.
   */
  onReload?: () => void
}

/** Takes the place of a chart that is loading, empty or failed. */
export function ChartNotice({ frame, state, errorText = texts.defaultNoNetwork, onReload }: ChartNoticeProps) {
  // Takes width and height from the frame of the chart, so the content around it keeps its place
  // when the chart appears.
  const box = [styles.box, { width: frame.width, height: frame.height }]
  if (state === 'error')
    return <QueryLabelView icon="no-network" text={withReloadHint(errorText)} style={box} onPress={onReload} />
  if (state === 'empty') return <QueryLabelView icon="no-data" text={texts.defaultNoData} style={box} />
  return (
    <View style={box}>
      <KQIndicator />
    </View>
  )
}

const styles = StyleSheet.create({
  box: { flexGrow: 0, justifyContent: 'center', alignItems: 'center', paddingVertical: 0 },
})
