import { LinearGradientText } from '@/components/LinearGradientText'
import { dimensions, fontWeights } from '@/res'
import { goldLetters } from './night'

/** Leaves room for a link at the end of the line. */
const WIDTH = dimensions.sw - 2 * dimensions.h - 60

/** A heading in gold, for dark pages. */
export function GoldTitle({ text }: { text: string }) {
  return (
    <LinearGradientText
      text={text}
      colors={goldLetters}
      textFontSize={18}
      fontWeight={fontWeights.Semibold}
      width={WIDTH}
      height={28}
      positionX={0}
      positionY={20}
    />
  )
}
