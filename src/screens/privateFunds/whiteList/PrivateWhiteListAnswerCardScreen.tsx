/*
 * Draws a numbered circle for each question, filled where `userChoiceAnswer` is set. A press on a
 * circle reports its index to the exam screen and closes the card. The button hands in at once if
 * all questions are answered, and otherwise asks first. Handing in marks the paper here, sends the
 * score and then opens the result screen.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import { DialogModal, type DialogModalHandle } from '@/components/dialogs/DialogModal'
import { KQButton } from '@/components/KQButton'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { SafeAreaBottom } from '@/components/SafeAreaBottom'
import { Scaffold } from '@/components/Scaffold'
import { act } from '@/core/act'
import { closeScreen, type ScreenProps } from '@/core/navigation'
import { requestPrivateWhiteListTestPass } from '@/core/requests/whiteList'
import { colors, dimensions, fontWeights } from '@/res'
import { answeredOf, marksOf } from './examRules'
import {
  PRIVATE_WHITE_LIST_ANSWER_CARD,
  type PrivateWhiteListAnswerCardParams,
  pushToPrivateWhiteListTestResultScreen,
} from './whiteListRoute'

/** Shows which questions are answered, and hands the paper in. */
export function Screen({ navigation, route }: ScreenProps<PrivateWhiteListAnswerCardParams>) {
  // The paper is the one passed when the card was opened, and nothing here changes it.
  // `onItemClick` is the exam screen's own index setter, so it acts on the screen beneath.
  const { data: paper, onItemClick } = route.params
  const dialog = useRef<DialogModalHandle>(null)

  /** The paper contains the right answers, so the app marks it and sends only the score. */
  const finish = () => {
    const { score } = marksOf(paper)
    // The result screen is pushed from the callback that `act` receives, not directly after the
    // call. Reaching the pass score exactly is a pass: with a pass score of 80, 80 passes and 76
    // doesn't. Only a failed result carries the paper along, from which the wrong questions can be
    // worked out again.
    act('正在提交考试结果...', score, requestPrivateWhiteListTestPass, () =>
      pushToPrivateWhiteListTestResultScreen(
        navigation,
        score >= paper.smbmdPassScore ? { testResult: 'pass', score } : { testResult: 'unPass', score, data: paper },
      ),
    )
  }
  // Only the first button hands in. The second has no `onPress`, so choosing it leaves the paper
  // as it is.
  const askToFinish = () =>
    dialog.current?.show({
      dialogView: {
        title: '温馨提示',
        message: '你还有试题尚未完成，是否交卷？',
        buttons: [
          { text: '继续交卷', textStyle: { color: colors.content }, onPress: finish },
          { text: '继续做题', textStyle: { color: colors.primary } },
        ],
      },
    })
  // One unanswered question is enough to bring up the dialog: 24 answers to 25 questions don't
  // count as complete.
  const isComplete = answeredOf(paper) === paper.testQuestionList.length
  return (
    <Scaffold titleBar={{ title: '答题卡', bottomLine: true }} modals={<DialogModal ref={dialog} />}>
      <View style={styles.legend}>
        <View style={[styles.dot, styles.answered]} />
        <Text style={styles.legendText}>已答</Text>
        <View style={styles.dot} />
        <Text style={styles.legendText}>未答</Text>
      </View>
      <ScrollView contentContainerStyle={styles.grid}>
        {paper.testQuestionList.map(({ id, userChoiceAnswer }, index) => (
          <View key={id} style={styles.cell}>
            <KQTouchableOpacity
              activeOpacity={0.6}
              style={[styles.circle, userChoiceAnswer ? styles.answered : undefined]}
              onPress={() => {
                // The index starts at 0 although the circle shows `index + 1`, so a press on "5"
                // passes 4. The exam screen is moved before the card closes and already shows that
                // question when it reappears.
                onItemClick(index)
                closeScreen(navigation)
              }}
            >
              <Text style={[styles.number, userChoiceAnswer ? styles.answeredNumber : undefined]}>{index + 1}</Text>
            </KQTouchableOpacity>
          </View>
        ))}
      </ScrollView>
      <SafeAreaBottom>
        <KQButton gradient text="交卷" style={styles.button} onPress={isComplete ? finish : askToFinish} />
      </SafeAreaBottom>
    </Scaffold>
  )
}

const CIRCLE = 44

/**
 * The 16 taken off the width in `cell` is the grid's padding of 8 on both sides. On a screen of
 * 390 a cell gets floor(374 / 5) = 74, and five of them take 370. A change to that padding has to
 * be made in both places.
 */
const styles = StyleSheet.create({
  legend: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 20, paddingVertical: 16 },
  dot: { width: 12, height: 12, marginRight: 6, borderWidth: 1, borderColor: colors.primary, borderRadius: 6 },
  legendText: { marginRight: 20, fontSize: 13, color: colors.content },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 8, paddingBottom: 16 },
  // On some phones, five exact fifths don't fit in a line.
  cell: { width: Math.floor((dimensions.sw - 16) / 5), alignItems: 'center', paddingVertical: 10 },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    justifyContent: 'center',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: colors.primary,
    borderRadius: CIRCLE / 2,
  },
  answered: { backgroundColor: colors.primary },
  number: { fontSize: 16, fontWeight: fontWeights.Medium, fontVariant: ['tabular-nums'], color: colors.primary },
  answeredNumber: { color: colors.white },
  button: { marginVertical: 12, borderRadius: 24 },
})

export const STACK_CONFIG = { name: PRIVATE_WHITE_LIST_ANSWER_CARD, component: Screen }
