import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'

/** Shown for a name in the route table that has no screen. */
export function UnbuiltScreen({ name }: { name: string }) {
  return (
    <Scaffold titleBar={{ title: '尚未开放', bottomLine: true }}>
      <StatefulContainer type="empty" emptyText={`${name}\n该页面正在建设中`} />
    </Scaffold>
  )
}
