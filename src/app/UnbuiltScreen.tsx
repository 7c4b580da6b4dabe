import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'

/** Shown for a screen that isn't built yet, so that each button leads somewhere and back. */
export function UnbuiltScreen({ name }: { name: string }) {
  return (
    <Scaffold titleBar={{ title: '尚未开放', bottomLine: true }}>
      <StatefulContainer type="empty" emptyText={`${name}\n该页面正在建设中`} />
    </Scaffold>
  )
}
