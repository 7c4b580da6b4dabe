/*
 * Draws one question of a failed exam with its options, and marks the option that was chosen with
 * a cross. The mark comes from comparing each option's code with the stored answer. A question
 * left open has no marked option and gets a note below the options instead.
 */
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import type { WhiteListQuestion } from '@/core/requests/whiteList'
import { colors, fontWeights, images } from '@/res'
import { OptionRow } from './OptionRow'

type WrongItemProps = {
  item: WhiteListQuestion
  /** Counted from 1. */
  itemIndex: number
}

/** A wrongly answered question with the chosen answer. The right one isn't shown. */
export function WrongItem({ item, itemIndex }: WrongItemProps) {
  return (
    <View>
      <Text style={styles.question}>{`${itemIndex}、${item.questionItemContent}`}</Text>
      {item.questionOptionList.map((option) => {
        // Codes are compared, not positions, so the order of the options doesn't matter. The
        // result sets both the row's state and whether the badge is drawn inside it.
        const isChosen = option.optionItemCode === item.userChoiceAnswer
        return (
          <OptionRow key={option.questionItemId} option={option} isChosen={isChosen} color={WRONG}>
            {isChosen && (
              <View style={styles.badge}>
                <Image source={images.icClose} tintColor={colors.white} style={styles.cross} />
              </View>
            )}
          </OptionRow>
        )
      })}
      {!item.userChoiceAnswer && <Text style={styles.open}>【此题未作答】</Text>}
      <Divider size="middle" />
    </View>
  )
}

/**
 * Must stay above the styles, which read it while the module loads. The component may stand before
 * it, since it reads the colour only when it renders.
 */
const WRONG = '#FF5801'

const styles = StyleSheet.create({
  question: {
    paddingHorizontal: 20,
    paddingVertical: 16,
    fontSize: 16,
    lineHeight: 25,
    fontWeight: fontWeights.Semibold,
    color: colors.title,
  },
  badge: {
    width: 18,
    height: 18,
    marginLeft: 8,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: 9,
    backgroundColor: WRONG,
  },
  cross: { width: 10, height: 10 },
  open: { paddingHorizontal: 14, paddingTop: 4, paddingBottom: 16, fontSize: 14, color: colors.primary },
})
