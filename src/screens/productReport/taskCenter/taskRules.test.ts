/*
 * Checks which text a running task's button gets, and when points count as waiting.
 */
import type { TaskCenterTask } from '@/core/requests/taskCenter'
import { hasToBeClaimedTask, runningTaskButton } from './taskRules'

/**
 * Only the two fields that the rules read are filled in, hence the cast.
 */
const task = (pointTaskReceiveFlag: string, isBlack = '0') => ({ pointTaskReceiveFlag, isBlack }) as TaskCenterTask

test.each([
  ['1', '0', '未达标'],
  ['2', '0', '待领取'],
  ['3', '0', '已领取'],
  ['2', '1', '无法领取'],
  ['', '0', ''],
])('a running task with flag "%s", blocked "%s", says "%s"', (flag, isBlack, text) => {
  expect(runningTaskButton(task(flag, isBlack)).text).toBe(text)
})

// The last case has an empty flag on the expired task, which can be claimed regardless of it.
test.each([
  ['no task', [], [], false],
  ['a task that is done', [task('2')], [], true],
  ['one whose points are not for this advisor', [task('2', '1')], [task('2', '1')], false],
  ['an expired one', [task('1')], [task('')], true],
])('points wait to be claimed with %s', (_case, running, expired, isWaiting) => {
  expect(hasToBeClaimedTask(running, expired)).toBe(isWaiting)
})
