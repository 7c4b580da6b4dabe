import { useDispatch } from 'react-redux'
import type { UnknownAction } from 'redux'
import { appAtRest } from '@/platform/afterInteractions'
import { useLoad } from '../useLoad'
import { useRootSelector } from './hooks'
import type { RootState } from './rootReducer'

type CopiedLoad<Data> = {
  /** Selects the copy that an earlier visit left in the store, if any. */
  copy: (state: RootState) => Data | undefined
  request: () => Promise<Data>
  keep: (data: Data) => UnknownAction
}

/** `useLoad` with a copy in the store, which is shown until the reply arrives. */
export function useCopiedLoad<Data>({ copy, request, keep }: CopiedLoad<Data>, key = '') {
  const copied = useRootSelector(copy)
  const dispatch = useDispatch()
  const loaded = useLoad(async () => {
    const data = await request()
    await appAtRest()
    dispatch(keep(data))
    return data
  }, key)
  const isWaiting = loaded.type === 'loading' && copied !== undefined
  return isWaiting ? { ...loaded, type: 'content' as const, data: copied } : loaded
}

/** Treats an empty list as no copy. Otherwise the screen would say that there is nothing while it loads. */
export const unlessEmpty = <Row>(rows?: Row[]) => (rows?.length ? rows : undefined)
