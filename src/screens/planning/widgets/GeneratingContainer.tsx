/*
 * Fills the page with a background, the planning animation and a message while a plan is made.
 * Once isGenerated turns true the animation starts, and the mask that ticks off the texts is
 * mounted over it all and reports when it is done.
 */
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { dimensions, images } from '@/res'
import { GeneratingMask } from './GeneratingMask'
import { PlanningAnimation } from './PlanningAnimation'

type GeneratingContainerProps = {
  texts: string[]
  message: string
  /**
   * The mask exists only while this is true, so its timers count from the moment of the switch.
   */
  isGenerated: boolean
  /** Called when all lines are ticked off. */
  onGeneratingCompleted: () => void
}

export function GeneratingContainer({ texts, message, isGenerated, onGeneratingCompleted }: GeneratingContainerProps) {
  // Later children lie on top: the background has to come first and the mask last.
  return (
    <View style={styles.page}>
      <Image source={images.bgVqEntryNew} resizeMode="cover" style={styles.ground} />
      <PlanningAnimation isPlaying={isGenerated} style={styles.animation} />
      <Text accessibilityLiveRegion="polite" style={styles.message}>
        {message}
      </Text>
      {isGenerated && <GeneratingMask texts={texts} onGeneratingCompleted={onGeneratingCompleted} />}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, width: dimensions.sw, alignItems: 'center', overflow: 'hidden' },
  ground: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  animation: { position: 'absolute', top: dimensions.topBarsHeight },
  message: {
    position: 'absolute',
    bottom: 72,
    paddingHorizontal: 24,
    fontSize: 20,
    lineHeight: 28,
    textAlign: 'center',
    color: '#4961A5',
  },
})
