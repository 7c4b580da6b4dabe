/*
 * Shows one question with its options as a radio group. It holds no choice of its own:
 * `data.userChoiceAnswer` decides which row is marked, and a press only reports the option's code
 * through `onCheck`. The mark moves once the parent passes in a question with the new answer.
 */
import { StyleSheet, View } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { WhiteListQuestion } from '@/core/requests/whiteList'
import { colors, fontWeights } from '@/res'
import { OptionRow } from './OptionRow'

type AnswerAreaViewProps = { data: WhiteListQuestion; onCheck: (optionItemCode: string) => void }

/** A question and its options, of which one is right. */
export function AnswerAreaView({ data, onCheck }: AnswerAreaViewProps) {
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Text style={styles.question}>{data.questionItemContent}</Text>
      <View role="radiogroup">
        {data.questionOptionList.map((option) => {
          // Compares the codes of the options, which therefore have to differ within a question.
          // Before the first answer no code should match, so no row is marked.
          const isChosen = option.optionItemCode === data.userChoiceAnswer
          return (
            <KQTouchableOpacity
              key={option.questionItemId}
              role="radio"
              aria-checked={isChosen}
              wait={0} // a quick change back to the first answer is meant
              activeOpacity={0.6}
              onPress={() => {
                // A press on the chosen option is ignored. Otherwise it would store the same
                // answer again and restart the exam's pause before the next question.
                if (!isChosen) onCheck(option.optionItemCode)
              }}
            >
              <OptionRow option={option} isChosen={isChosen} color={colors.primary} />
            </KQTouchableOpacity>
          )
        })}
      </View>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: { paddingBottom: 32 },
  question: {
    paddingHorizontal: 20,
    paddingTop: 8,
    paddingBottom: 16,
    fontSize: 18,
    lineHeight: 28,
    fontWeight: fontWeights.Semibold,
    color: colors.title,
  },
})
