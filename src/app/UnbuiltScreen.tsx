import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'

/** Stands in for a screen that is not built yet, so that every road in the app leads somewhere and back. */
export function UnbuiltScreen({ name }: { name: string }) {
  return (
    <Scaffold titleBar={{ title: '尚未开放', bottomLine: true }}>
      <StatefulContainer type="empty" emptyText={`${name}\n该页面正在建设中`} />
    </Scaffold>
  )
}
