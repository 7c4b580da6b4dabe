import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { DefaultIcon } from '@/components/DefaultIcon'
import { KQIndicator } from '@/components/tabs/KQIndicator'
import { colors, texts } from '@/res'
import type { ChartFrame } from './chartGeometry'

type ChartNoticeProps = {
  frame: ChartFrame
  state: 'loading' | 'empty' | 'error'
  errorText?: string
}

/** Stands in a chart's place while there is none. */
export function ChartNotice({ frame: { width, height }, state, errorText = texts.defaultNoNetwork }: ChartNoticeProps) {
  return (
    <View style={[styles.box, { width, height }]}>
      {state === 'loading' ? (
        <KQIndicator />
      ) : (
        <>
          <DefaultIcon type={state === 'error' ? 'no-network' : 'no-data'} />
          <Text style={styles.text}>{state === 'error' ? errorText : texts.defaultNoData}</Text>
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  box: { justifyContent: 'center', alignItems: 'center' },
  text: { marginTop: 16, paddingHorizontal: 24, fontSize: 16, color: colors.empty, textAlign: 'center' },
})
