/*
 * Decides what a task's claim button says, how it looks and whether it can be pressed. The check
 * for waiting points asks the same functions, so it is true exactly when some row's button can be
 * pressed.
 */
import type { TaskCenterTask } from '@/core/requests/taskCenter'

type ClaimButton = { text: string; look: 'plain' | 'grey' | 'festive'; canClaim: boolean }

const REFUSED: ClaimButton = { text: '无法领取', look: 'plain', canClaim: false }
const CLAIMABLE: ClaimButton = { text: '待领取', look: 'festive', canClaim: true }
const BUTTONS: Record<string, ClaimButton> = {
  '1': { text: '未达标', look: 'grey', canClaim: false },
  '2': CLAIMABLE,
  '3': { text: '已领取', look: 'plain', canClaim: false },
}

export const isBlocked = ({ isBlack }: Pick<TaskCenterTask, 'isBlack'>) => isBlack === '1'

/** The text and look of a running task's button. */
export function runningTaskButton(task: TaskCenterTask): ClaimButton {
  // Being blocked outranks the flag: flag '2' with isBlack '1' gives 无法领取, not 待领取.
  if (isBlocked(task)) return REFUSED
  // An unknown flag gives a button without text that can't be pressed.
  return BUTTONS[task.pointTaskReceiveFlag] ?? { text: '', look: 'plain', canClaim: false }
}

/** Ended tasks are listed only if their points haven't been claimed. */
export const expiredTaskButton = (task: TaskCenterTask): ClaimButton => (isBlocked(task) ? REFUSED : CLAIMABLE)

export const hasToBeClaimedTask = (running: TaskCenterTask[], expired: TaskCenterTask[]) =>
  running.some((task) => runningTaskButton(task).canClaim) || expired.some((task) => expiredTaskButton(task).canClaim)
