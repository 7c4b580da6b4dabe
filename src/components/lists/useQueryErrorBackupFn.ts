import { type QueryKey, useQueryClient } from '@tanstack/react-query'

/** After a failure, returns the data that the query cache still has for the key. */
export function useQueryErrorBackupFn<Args extends unknown[], Data>(
  queryKey: QueryKey,
  fetchFn: (...args: Args) => Promise<Data>,
  isBackupAllowed: (error: unknown) => boolean = () => true,
) {
  const queryClient = useQueryClient()
  return async (...args: Args): Promise<Data> => {
    try {
      return await fetchFn(...args)
    } catch (error) {
      const backup = isBackupAllowed(error) ? queryClient.getQueryData<Data>(queryKey) : undefined
      if (backup === undefined) throw error
      return backup
    }
  }
}
