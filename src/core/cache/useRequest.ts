import { useEffect, useEffectEvent, useState } from 'react'
import type { StatefulType } from '@/core/statefulType'
import { afterInteractions } from '@/platform/afterInteractions'
import { ovlRequestCommon } from '../http/client'
import type { FormParams } from '../http/formBody'
import type { ServerReply } from '../http/serverReply'
import { useLatest } from '../latest'
import { type CachePolicy, getKept, setHttpCache } from './requestCache'

type RequestOptions<Data, Reply> = {
  path: string
  params?: FormParams
  /** Nothing is loaded until `performRequest` is called. */
  manual?: boolean
  defaultData?: Data | null
  defaultStatefulType?: StatefulType
  /** Show the reply at once instead of after what is moving on the screen. */
  beforeInteractions?: boolean
  cacheable?: CachePolicy
  formatResultToData: (reply: Reply) => Data
}

/** Loads one server operation for a view; a reply that is kept shows while the fresh one is on its way. */
export function useRequest<Data, Reply = ServerReply>({
  path,
  params,
  manual = false,
  defaultData = null,
  defaultStatefulType = 'content',
  beforeInteractions = false,
  cacheable = 'none',
  formatResultToData,
}: RequestOptions<Data, Reply>) {
  const [data, setData] = useState<Data | null>(defaultData)
  const [statefulType, setStatefulType] = useState<StatefulType>(defaultStatefulType)
  const startRequest = useLatest()
  const autoWithUserId = cacheable === 'enable-with-user-id'

  const show = (newData: Data) => {
    setData(newData)
    setStatefulType('content')
  }

  const performRequest = async ({ newParams = params, showLoading = false }: PerformOptions = {}) => {
    const isLatest = startRequest()
    if (showLoading) setStatefulType('loading')
    try {
      const reply = await ovlRequestCommon<Reply>({ path, params: newParams })
      if (cacheable !== 'none') void setHttpCache({ path, params: newParams, autoWithUserId, data: reply })
      const newData = formatResultToData(reply)
      const showLatest = () => {
        if (isLatest()) show(newData)
      }
      if (beforeInteractions) showLatest()
      else afterInteractions(showLatest)
    } catch {
      // The view offers to load again.
      if (isLatest()) setStatefulType('error')
    }
  }

  const load = useEffectEvent(async () => {
    const isLatest = startRequest()
    const kept = cacheable === 'none' ? null : await getKept({ path, params, autoWithUserId }, formatResultToData)
    if (!isLatest()) return
    if (kept) show(kept)
    await performRequest({ showLoading: !kept })
  })
  useEffect(() => {
    if (!manual) void load()
  }, [manual])

  return { statefulType, data, setData, performRequest }
}

type PerformOptions = {
  /** For this request alone. */
  newParams?: FormParams
  showLoading?: boolean
}
