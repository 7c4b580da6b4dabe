/*
 * Stacks the draggable sheet above a block with the two strips, all in one scroll view. Each child
 * keeps its own gesture and shared values, so the screen has no state to pass down.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { ScrollView } from '@/components/basics'
import { dimensions } from '@/res'
import { Circle } from './Circle'
import { DraggableBoxPro } from './DraggableBoxPro'
import { Square } from './Square'

/** Views that follow the finger on the UI thread. */
export function DevGestureHandlerRoute({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <ScrollView style={style}>
      <DraggableBoxPro />
      <View style={styles.area}>
        <Circle />
        <Square />
      </View>
    </ScrollView>
  )
}

const styles = StyleSheet.create({ area: { width: dimensions.sw, height: dimensions.sw } })
