import type { RefObject } from 'react'
import { Divider } from '@/components/Divider'
import { AllLoadType, LoadMoreList, type LoadMoreListController, type PageLoad } from '@/components/lists/LoadMoreList'
import { type RemindItem, requestAssistantList } from '@/core/requests/reminders'
import { useToday } from '@/platform/useNow'
import { dimensions } from '@/res'
import { RemindAssistantItemView } from './RemindAssistantItemView'

type RemindAssistantRouteProps = {
  controller: RefObject<LoadMoreListController<RemindItem> | null>
  onPress: (reminder: RemindItem) => void
}

export function RemindAssistantRoute({ controller, onPress }: RemindAssistantRouteProps) {
  return (
    <LoadMoreList
      key={useToday()} // the title counts today's
      controller={controller}
      onLoad={loadReminders}
      allLoadType={AllLoadType.WithoutTotal}
      keyExtractor={({ id }, index) => id + index}
      ItemSeparatorComponent={Separator}
      renderFlatItem={({ item }) => <RemindAssistantItemView assistant={item} onPress={onPress} />}
    />
  )
}

function loadReminders({ pageToLoad, pageSize }: PageLoad) {
  return requestAssistantList({ page: String(pageToLoad), rows: String(pageSize) })
}

const Separator = () => <Divider wingLeft={dimensions.h} />
