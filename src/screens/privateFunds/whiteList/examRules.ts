/*
 * Holds the exam's rules as pure functions on a paper: answers go in through withAnswer, and the
 * counts and marks are derived from the questions each time.
 */
import type { WhiteListPaper, WhiteListQuestion } from '@/core/requests/whiteList'

/**
 * Returns a new paper and leaves the given one unchanged. An index outside the list changes no
 * answer.
 */
export const withAnswer = (paper: WhiteListPaper, index: number, userChoiceAnswer: string): WhiteListPaper => ({
  ...paper,
  testQuestionList: paper.testQuestionList.map((question, place) =>
    place === index ? { ...question, userChoiceAnswer } : question,
  ),
})

export const answeredOf = ({ testQuestionList }: WhiteListPaper) =>
  testQuestionList.filter(({ userChoiceAnswer }) => userChoiceAnswer).length

/**
 * The first test matters when both answers are empty strings: they are equal, yet an open question
 * must not count as right.
 */
const isRight = ({ correctAnswer, userChoiceAnswer }: WhiteListQuestion) =>
  Boolean(userChoiceAnswer) && correctAnswer === userChoiceAnswer

/** All questions have the same marks, and wrong answers cost none. */
export function marksOf({ testQuestionList, questionItemPoint }: WhiteListPaper) {
  const wrong = testQuestionList.filter((question) => !isRight(question))
  // With 4 questions, 3 of them wrong, and 4 points each, the score is (4 - 3) × 4 = 4.
  return { score: (testQuestionList.length - wrong.length) * questionItemPoint, wrong }
}
