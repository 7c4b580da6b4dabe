/*
 * Checks the marking rules on a paper of four questions worth 4 each, from answering to the final
 * score.
 */
import type { WhiteListPaper } from '@/core/requests/whiteList'
import { answeredOf, marksOf, withAnswer } from './examRules'

const question = (id: string, correctAnswer: string) => ({
  id,
  correctAnswer,
  questionItemContent: '',
  questionOptionList: [],
})
const paper: WhiteListPaper = {
  // The last question came without its right answer: leaving it open counts as wrong.
  testQuestionList: [question('1', 'A'), question('2', 'B'), question('3', 'C'), question('4', '')],
  questionItemPoint: 4,
  smbmdPassScore: 80,
}

test('marks right answers only, and counts open questions among the wrong ones', () => {
  // Place 0 is answered twice, and the later 'A' replaces 'B'. Place 2 gets 'B' where 'C' is
  // right. So two are answered, one is right and the score is 1 × 4.
  const answered = withAnswer(withAnswer(withAnswer(paper, 0, 'B'), 0, 'A'), 2, 'B')
  const { score, wrong } = marksOf(answered)
  expect(answeredOf(answered)).toBe(2)
  expect(score).toBe(4)
  expect(wrong.map(({ id }) => id)).toEqual(['2', '3', '4'])
  expect(answeredOf(paper)).toBe(0)
})
