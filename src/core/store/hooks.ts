import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import type { StatefulType } from '@/core/statefulType'
import type { User } from '../session/userRecord'
import type { RootState } from './store'

export const useRootSelector = useSelector.withTypes<RootState>()

export type Login = { isLogin: boolean; userId: string; userInfo: User | null }

export function useLogin(): Login {
  const userId = useRootSelector((state) => state.userId)
  const userInfo = useUser()
  return { isLogin: userId !== '', userId, userInfo }
}

export function useUser(): User | null {
  return useRootSelector((state) => state.usersById[state.userId] ?? null)
}

export function useSimpleRedux<Selected>({ selector }: { selector: (state: RootState) => Selected }) {
  return { state: useRootSelector(selector), dispatch: useDispatch() }
}

type StatefulReduxOptions<Selected> = {
  selector: (state: RootState) => Selected
  initStatefulType?: (state: Selected) => StatefulType
}

/**
 * Shows the copy in the store at once, while the screen loads a fresh one. After that the screen sets `statefulType`
 * itself.
 */
export function useStatefulRedux<Selected>({ selector, initStatefulType = faceOf }: StatefulReduxOptions<Selected>) {
  const { state, dispatch } = useSimpleRedux({ selector })
  const [statefulType, setStatefulType] = useState<StatefulType>(() => initStatefulType(state))
  return { state, dispatch, statefulType, setStatefulType }
}

function faceOf(state: unknown): StatefulType {
  const isEmpty = Array.isArray(state) ? state.length === 0 : state === null || state === undefined
  return isEmpty ? 'loading' : 'content'
}
