/*
 * Runs the exam on a paper held by `useLoad`, one tab for each question. An answer goes from
 * `AnswerAreaView` to `answer`, which stores a changed paper and, after a pause, moves on or opens
 * the answer card. The card gets the paper and `setIndex`, with which it can send the user back to
 * a question. Answers live only in this screen's state until the card hands them in, so leaving
 * has to be confirmed.
 */
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { TabView } from 'react-native-tab-view'
import { Image, Text } from '@/components/basics'
import { DialogModal, type DialogModalHandle } from '@/components/dialogs/DialogModal'
import type { DialogViewConfig } from '@/components/dialogs/DialogView'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import { useScreenBackKey } from '@/components/useScreenBackKey'
import { appBackToMainScreen } from '@/core/appNavigation'
import type { ScreenProps } from '@/core/navigation'
import { requestPrivateWhiteListTestQuestions, type WhiteListPaper } from '@/core/requests/whiteList'
import { useLoad } from '@/core/useLoad'
import { colors, dimensions, fontWeights, images } from '@/res'
import { AnswerAreaView } from './AnswerAreaView'
import { answeredOf, withAnswer } from './examRules'
import { PRIVATE_WHITE_LIST_EXAMINATION, pushToPrivateWhiteListAnswerCardScreen } from './whiteListRoute'

/** Milliseconds in which the chosen answer is seen before the next question comes. */
const PAUSE = 300

export function Screen({ navigation }: ScreenProps) {
  const { type, data: paper, load, change } = useLoad(() => requestPrivateWhiteListTestQuestions())
  const [index, setIndex] = useState(0)
  const dialog = useRef<DialogModalHandle>(null)
  const advance = useRef<ReturnType<typeof setTimeout>>(undefined)
  // Stops a pending advance when the screen goes away, which could otherwise still push the answer
  // card.
  useEffect(() => () => clearTimeout(advance.current), [])

  const askToLeave = () => dialog.current?.show({ dialogView: leaving })
  // While there is no paper the left side is undefined, not 0, so loading isn't taken for an empty
  // exam.
  const isEmpty = paper?.testQuestionList.length === 0
  // The back key is taken over only when there are questions to lose. Returning true tells the
  // system that the press is handled, so the screen stays and the dialog decides.
  useScreenBackKey(
    () => {
      askToLeave()
      return true
    },
    paper !== null && !isEmpty,
  )

  const openAnswerCard = (data: WhiteListPaper) => {
    // An answer given just before the press on the card button may still have its timer running.
    // Left alone, it would change the question beneath the card or, after the last question, push
    // a second card.
    clearTimeout(advance.current)
    pushToPrivateWhiteListAnswerCardScreen(navigation, { data, onItemClick: setIndex })
  }
  const answer = (data: WhiteListPaper, place: number, code: string) => {
    // The timer gets this new paper directly, because the `paper` of the current render doesn't
    // contain the answer yet. The card opened after the last question would otherwise lack it.
    const answered = withAnswer(data, place, code)
    change(() => answered)
    // A quick correction counts, and leads to the next question only once.
    clearTimeout(advance.current)
    advance.current = setTimeout(() => {
      // Goes by the answered question, not by the one on screen when the timer fires. Of 25
      // questions, place 3 leads to index 4 and place 24 to the card, even if earlier questions
      // were skipped; the card shows those gaps.
      if (place === answered.testQuestionList.length - 1) openAnswerCard(answered)
      else setIndex(place + 1)
    }, PAUSE)
  }
  return (
    <Scaffold
      titleBar={{ title: '在线考试', bottomLine: true, onBackPress: askToLeave }}
      modals={<DialogModal ref={dialog} />}
    >
      <StatefulContainer type={isEmpty ? 'empty' : type} onErrorPress={load}>
        {paper && (
          <>
            <Progress paper={paper} index={index} onCardPress={() => openAnswerCard(paper)} />
            <TabView
              lazy
              navigationState={{
                index,
                routes: paper.testQuestionList.map((_question, place) => ({ key: String(place) })),
              }}
              onIndexChange={setIndex}
              initialLayout={{ width: dimensions.sw }}
              renderTabBar={() => null}
              renderScene={({ route }) => {
                // The route keys are the positions in the list as text, so "3" is the fourth
                // question. Routes and questions come from the same paper, which is why the lookup
                // always finds one.
                const place = Number(route.key)
                return (
                  <AnswerAreaView
                    data={paper.testQuestionList[place]!}
                    onCheck={(code) => answer(paper, place, code)}
                  />
                )
              }}
            />
          </>
        )}
      </StatefulContainer>
    </Scaffold>
  )
}

/**
 * Needs nothing from the screen, so it stands outside it. Only the first button leaves, and goes
 * to the main screen, not one step back.
 */
const leaving: DialogViewConfig = {
  title: '温馨提示',
  message: '退出考试后需要重新开始答题',
  buttons: [
    { text: '坚持退出', textStyle: { color: colors.content }, onPress: appBackToMainScreen },
    { text: '继续做题', textStyle: { color: colors.primary } },
  ],
}

type ProgressProps = { paper: WhiteListPaper; index: number; onCardPress: () => void }

/**
 * The bar measures the answered questions, while the number below it is the current place. With 10
 * of 25 answered on a screen of 390, the bar is 390 * 10 / 25 = 156 wide, whichever question is
 * open.
 */
function Progress({ paper, index, onCardPress }: ProgressProps) {
  const count = paper.testQuestionList.length
  return (
    <>
      <View style={[styles.bar, { width: (dimensions.sw * answeredOf(paper)) / count }]} />
      <View style={styles.header}>
        <Text style={styles.place}>{index + 1}</Text>
        <Text style={styles.count}>{`/${count}`}</Text>
        <Text style={styles.kind}>单选题</Text>
        <KQTouchableOpacity activeOpacity={0.6} style={styles.card} onPress={onCardPress}>
          <Image source={images.icPrivateAnswerSheet} />
          <Text style={styles.cardText}>答题卡</Text>
        </KQTouchableOpacity>
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  bar: { height: 3, backgroundColor: colors.primary },
  header: { flexDirection: 'row', alignItems: 'center', paddingLeft: 20, paddingRight: 16, paddingVertical: 16 },
  place: {
    fontSize: 26,
    lineHeight: 32,
    fontWeight: fontWeights.Semibold,
    fontVariant: ['tabular-nums'],
    color: colors.primary,
  },
  count: { marginTop: 6, fontSize: 15, fontVariant: ['tabular-nums'], color: colors.contentLight },
  kind: { flex: 1, marginTop: 6, marginLeft: 10, fontSize: 13, color: colors.contentLight },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 30,
    paddingHorizontal: 12,
    borderRadius: 15,
    backgroundColor: '#FBF4E2',
  },
  cardText: { marginLeft: 5, fontSize: 13, color: colors.primary },
})

export const STACK_CONFIG = { name: PRIVATE_WHITE_LIST_EXAMINATION, component: Screen }
