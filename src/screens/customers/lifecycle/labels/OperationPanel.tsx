/*
 * Puts a title over the label picker and, when the chosen label has strategies, a row with its
 * description and a button for them. The panel holds no state: the picker changes the choice it
 * was given, and the button only reports the press, so the parent decides what opens.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { colors, dimensions, fontWeights } from '@/res'
import { LabelPicker } from './LabelPicker'
import { StrategyButton } from './StrategyButton'
import type { LabelChoice } from './useLabelChoice'

type OperationPanelProps = {
  /** null if there are no labels or no strategies. */
  choice: LabelChoice | null
  /**
   * Takes no label, so the parent has to read the chosen one from the choice itself.
   */
  onMaintainPress: () => void
  style?: StyleProp<ViewStyle>
}

/** Chooses a label and offers its strategies. The list below shows the friends who have it. */
export function OperationPanel({ choice, onMaintainPress, style }: OperationPanelProps) {
  // A null choice shows the empty state and also drops the strategy row, since
  // choice?.hasStrategies is then undefined. The row comes and goes with its divider, so no line
  // is left behind.
  return (
    <View style={style}>
      <Text style={styles.title}>生命周期运营</Text>
      {choice ? <LabelPicker choice={choice} fontSize={15} /> : <StatefulContainer type="empty" />}
      {choice?.hasStrategies && (
        <>
          <View style={styles.strategies}>
            <Text style={styles.description}>{choice.option?.desc}</Text>
            <StrategyButton onPress={onMaintainPress} />
          </View>
          <Divider />
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  title: {
    marginTop: 19,
    marginLeft: dimensions.h,
    fontSize: 20,
    lineHeight: 28,
    fontWeight: fontWeights.Bold,
    color: colors.title,
  },
  strategies: { flexDirection: 'row', alignItems: 'center', marginVertical: 24, marginHorizontal: dimensions.h },
  description: { flex: 1, marginRight: 24, fontSize: 14, lineHeight: 21, color: colors.title },
})
