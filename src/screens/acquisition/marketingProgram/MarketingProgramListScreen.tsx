/*
 * Lists marketing programmes in sections by month, with filters for month and group. The login
 * permission decides which groups exist for this user, and the filters and those groups together
 * form the query. The pages that come back are regrouped into months on each render, and a press
 * pushes the detail screen with the whole item.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { InfiniteQueryListContainer } from '@/components/lists/InfiniteQueryListContainer'
import { SectionedFlashList } from '@/components/lists/SectionedFlashList'
import { Scaffold } from '@/components/Scaffold'
import { FilterBar } from '@/components/tabs/FilterBar'
import type { ScreenProps } from '@/core/navigation'
import { useQueryLoginPermission } from '@/core/requests/dashboard'
import { type MarketingProgram, useInfiniteQueryMarketingProgram } from '@/core/requests/marketingPrograms'
import { useNow } from '@/platform/useNow'
import { colors, dimensions, stylez } from '@/res'
import { MarketingItemView } from './MarketingItemView'
import { MARKETING_PROGRAM_LIST, pushToMarketingProgramDetailScreen } from './marketingProgramListRoute'
import { ALL, byMonth, groupOptions, monthOptions, type ProgramMonth, visibleGroups } from './programFilters'

/** The company's marketing programmes, month by month. */
function MarketingProgramListScreen({ navigation }: ScreenProps) {
  const months = monthOptions(useNow())
  // The keys match the field names in the filter bar, so a change replaces one of them and keeps
  // the other. An empty month means no month filter.
  const [filter, setFilter] = useState({ month: '', group: ALL })
  const permission = useQueryLoginPermission()
  // Before the permission arrives, and also if it fails, the type is undefined and visibleGroups
  // decides what that allows.
  const groups = visibleGroups(permission.data?.type)

  // ALL is not sent as such: it becomes the visible groups joined by commas, so groups "a" and "b"
  // give "a,b". That keeps the request within the groups this user can see.
  const programState = filter.group === ALL ? groups.join(',') : filter.group
  // Waits until the permission query has settled, or the first request would go out with the wrong
  // groups. A failed permission query also lets it run.
  const result = useInfiniteQueryMarketingProgram(
    { publishTime: filter.month || null, programState },
    permission.status !== 'pending',
  )
  // With fewer than two groups there is nothing to choose, so that filter is disabled.
  return (
    <Scaffold titleBar={{ title: '营销方案', bottomLine: true }}>
      <FilterBar
        lists={[
          { field: 'month', options: months },
          { field: 'group', options: groupOptions(groups), isDisabled: groups.length < 2 },
        ]}
        onChange={(field, value) => setFilter({ ...filter, [field]: value })}
      >
        <InfiniteQueryListContainer
          style={stylez.flex1}
          result={result}
          renderContent={({ items, refreshControl, footerView, onEndReached }) => (
            <SectionedFlashList<MarketingProgram, ProgramMonth>
              sections={byMonth(items)}
              refreshControl={refreshControl}
              ListFooterComponent={<View>{footerView}</View>}
              onEndReached={onEndReached}
              renderSectionHeader={({ section }) => <MarketingItemHeader text={section.month} />}
              renderItem={({ item, index }) => (
                <MarketingItemView
                  divider={index > 0}
                  item={item}
                  onPress={() => pushToMarketingProgramDetailScreen(navigation, { item })}
                />
              )}
            />
          )}
        />
      </FilterBar>
    </Scaffold>
  )
}

const MarketingItemHeader = ({ text }: { text: string }) => <Text style={styles.month}>{text}</Text>

/**
 * The line height equals the height of 40, which centres the month's text vertically.
 */
const styles = StyleSheet.create({
  month: {
    width: dimensions.sw,
    height: 40,
    paddingHorizontal: dimensions.h,
    fontSize: 13,
    lineHeight: 40,
    color: colors.primary,
    backgroundColor: colors.background,
  },
})

export const STACK_CONFIG = { name: MARKETING_PROGRAM_LIST, component: MarketingProgramListScreen }
