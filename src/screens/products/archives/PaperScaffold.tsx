import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import type { FundAbstract } from '@/core/requests/funds'
import { useLoad } from '@/core/useLoad'
import { appAtRest } from '@/platform/afterInteractions'
import { WebPage } from '@/platform/WebPage'
import { stylez } from '@/res'
import { noticePage } from './noticePage'

type PaperScaffoldProps = { title: string; id: string; request: () => Promise<FundAbstract | null> }

/** A screen that shows one of a fund's notices or summaries. */
export function PaperScaffold({ title, id, request }: PaperScaffoldProps) {
  const { type, data, load } = useLoad(async () => {
    await appAtRest()
    return request()
  }, id)
  const isEmpty = type === 'content' && !data?.content
  return (
    <Scaffold titleBar={{ title, bottomLine: true }}>
      <StatefulContainer type={isEmpty ? 'empty' : type} onErrorPress={load}>
        {data && <WebPage source={{ html: noticePage(data) }} style={stylez.flex1} disableScripts />}
      </StatefulContainer>
    </Scaffold>
  )
}
