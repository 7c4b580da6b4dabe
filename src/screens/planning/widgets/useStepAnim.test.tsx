import { act, render, screen } from '@testing-library/react-native'
import { useRef } from 'react'
import { TextInput } from '@/components/basics'
import { StepAnimContainer, type StepPage } from './StepAnimContainer'
import { useStepAnim } from './useStepAnim'

let steps: ReturnType<typeof useStepAnim>

function Questions({ manual }: { manual: boolean }) {
  const pages = [useRef<StepPage>(null), useRef<StepPage>(null), useRef<StepPage>(null), useRef<StepPage>(null)]
  steps = useStepAnim(pages, { manual })
  return pages.map((page, index) => (
    <StepAnimContainer key={index} ref={page}>
      <TextInput placeholder={`${index}`} />
    </StepAnimContainer>
  ))
}

const does = (work: () => void) => {
  act(work)
  act(() => void jest.runAllTimers())
}
const open = (manual: boolean) => {
  render(<Questions manual={manual} />)
  does(() => {})
}
const shown = () => screen.queryAllByPlaceholderText(/\d/).map(({ props }) => props.placeholder)
const kept = () =>
  screen.queryAllByPlaceholderText(/\d/, { includeHiddenElements: true }).map(({ props }) => props.placeholder)

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('the way forward keeps the pages, the way back forgets them', () => {
  open(false)
  expect(shown()).toEqual(['0'])
  does(() => steps.prevStep())
  for (let step = 0; step < 4; step++) does(() => steps.nextStep())
  expect([shown(), kept(), steps.step]).toEqual([['3'], ['0', '1', '2', '3'], 3])

  does(() => steps.prevStep())
  expect([shown(), kept(), steps.step]).toEqual([['2'], ['0', '1', '2'], 2])

  does(() => steps.manualStart({ currentNode: '0', showGuid: false, isReCheck: true }))
  expect([shown(), kept()]).toEqual([['0'], ['0']])
})

test.each([
  [{}, ['0']],
  [{ currentNode: '' }, ['0']],
  [{ currentNode: '0' }, ['1']],
  [{ currentNode: '2' }, ['3']],
  [{ currentNode: '2', showGuid: false }, ['2']],
  [{ currentNode: '0', showGuid: false }, []],
  [{ currentNode: '3' }, []],
  [{ currentNode: 'x' }, []],
])('starting with %j shows %j', (start, pages) => {
  open(true)
  does(() => steps.manualStart(start))
  expect(shown()).toEqual(pages)
})

test('a page that is asked back while it fades stays', () => {
  open(false)
  act(() => {
    steps.nextStep()
    jest.advanceTimersByTime(20)
  })
  does(() => steps.prevStep())
  expect(shown()).toEqual(['0'])
})
