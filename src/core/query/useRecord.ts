import { hashKey, type QueryKey, useMutation, useMutationState, useQuery } from '@tanstack/react-query'
import { isEqual } from 'es-toolkit/predicate'
import { inTurn } from '../inTurn'
import { queryClient } from './queryClient'

type RecordOptions<Data, Reply> = {
  queryKey: QueryKey
  queryFn: () => Promise<Data>
  /** Sends the whole record; `before` is the server's record until now. */
  save: (record: Data, before: Data) => Promise<Reply>
  enabled?: boolean
}

/** Returns the changed record. It may be called again on its own result. */
type Change<Data> = (now: Data) => Data

/** The copy is loaded again before a change when it is older than this: another device may have changed the record. */
const FRESH = 60_000

/**
 * A record that the server saves as a whole, for every screen that shows or edits it:
 *
 *     const [{ data }, change] = useRecord({ queryKey, queryFn, save })
 *     const saveForm = () => send('保存中..', (edits) => change((now) => ({ ...now, ...edits })), close)
 *
 * All screens show a change at once, and the old record again if saving fails. Changes are sent one after the other,
 * and each is applied to the newest copy. A request that began to read before a save doesn't bring the old record back.
 * A form keeps only its edited members, and compares them with `data`. A change without any difference isn't sent; its
 * result is null. After `hasSaveFailed` the form can be saved without a difference, too: if only the answer was lost,
 * `data` has the change already, but the advisor was told to try again.
 */
export function useRecord<Data, Reply>({ queryKey, queryFn, save, enabled }: RecordOptions<Data, Reply>) {
  const query = useQuery({ queryKey, queryFn, enabled })
  const running = useMutationState({
    filters: { mutationKey: queryKey, exact: true, status: 'pending' },
    select: ({ state }) => state.variables as Change<Data>,
  })
  const { mutateAsync: change, isError: hasSaveFailed } = useMutation({
    mutationKey: queryKey,
    networkMode: 'always',
    mutationFn: (edit: Change<Data>) =>
      inTurn(hashKey(queryKey), async () => {
        const before = await queryClient.fetchQuery({ queryKey, queryFn, staleTime: FRESH })
        const record = edit(before)
        if (isEqual(record, before)) return null
        const reply = await save(record, before).catch((error) => {
          // If only the answer was lost, the server has the change. The copy is read anew before the next one.
          void queryClient.invalidateQueries({ queryKey, exact: true })
          throw error
        })
        await queryClient.cancelQueries({ queryKey, exact: true })
        queryClient.setQueryData<Data>(queryKey, record)
        return reply
      }),
  })
  const data = query.data && running.reduce<Data>((now, edit) => edit(now), query.data)
  // A copy that couldn't be read anew is still shown: a form over it must not disappear.
  const status = data === undefined ? query.status : 'success'
  const { error, isFetching, isEnabled, refetch } = query
  const result = { status, data, error, isFetching, isEnabled, refetch, isSaving: running.length > 0, hasSaveFailed }
  return [result, change] as const
}
