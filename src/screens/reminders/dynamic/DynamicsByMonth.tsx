import { type ReactElement, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { AllLoadType, LoadMoreList, type PageLoad } from '@/components/lists/LoadMoreList'
import { generateTwiceData } from '@/components/pickers/generateTwiceData'
import { PickerTwiceModal, type PickerTwiceModalHandle } from '@/components/pickers/PickerTwiceModal'
import { type CustomerDynamicItem, requestDynamicList } from '@/core/requests/dynamics'
import { useNow } from '@/platform/useNow'
import { colors, dimensions, images } from '@/res'
import { monthLabel, pickedMonth, pickerPosition } from './monthFilter'

type DynamicsByMonthProps = {
  renderItem: (dynamic: CustomerDynamicItem) => ReactElement
  /** Stands above the month and scrolls away. */
  ListHeaderComponent?: ReactElement
}

/** The friends' trades, all of them or those of one month. */
export function DynamicsByMonth(props: DynamicsByMonthProps) {
  const [month, setMonth] = useState('')
  const picker = useRef<PickerTwiceModalHandle>(null)
  const years = generateTwiceData(useNow())
  return (
    <>
      {/* Each month has a list of its own, so that no late reply puts another month's trades under its name. */}
      <MonthList
        key={month}
        {...props}
        month={month}
        onMonthPress={() => picker.current?.show(pickerPosition(month, years))}
      />
      <PickerTwiceModal
        ref={picker}
        data={years}
        onLeftPress={() => setMonth('')}
        onRightPress={({ leftItem, rightIndex }) => setMonth(pickedMonth(leftItem, rightIndex))}
      />
    </>
  )
}

type MonthListProps = DynamicsByMonthProps & { month: string; onMonthPress: () => void }

function MonthList({ month, onMonthPress, renderItem, ListHeaderComponent }: MonthListProps) {
  const [count, setCount] = useState<number | null>(null)
  const load = async ({ pageToLoad, pageSize }: PageLoad) => {
    const { rows } = await requestDynamicList({ page: String(pageToLoad), rows: String(pageSize), month })
    setCount(rows.length)
    return { rows }
  }
  const monthBar = (
    <View style={styles.bar}>
      <KQTouchableOpacity activeOpacity={0.6} style={styles.month} onPress={onMonthPress}>
        <Text style={styles.monthText}>{month ? monthLabel(month) : '全部月份'}</Text>
        <Image source={images.icArrowDatePicker} resizeMode="contain" style={styles.arrow} />
      </KQTouchableOpacity>
      {month !== '' && count !== null && <Text style={styles.count}>该月共有{count}条动态</Text>}
    </View>
  )
  return (
    <LoadMoreList
      useSectionList
      onLoad={load}
      allLoadType={month ? AllLoadType.NoPagination : AllLoadType.WithoutTotal}
      generateSections={(rows) => [{ data: rows }]}
      renderSectionHeader={() => monthBar}
      renderSectionItem={({ item }) => renderItem(item)}
      keyExtractor={({ userId }, index) => userId + index}
      ListHeaderComponent={ListHeaderComponent}
      ItemSeparatorComponent={Separator}
    />
  )
}

const Separator = () => <Divider wingLeft={dimensions.h} />

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 52,
    paddingHorizontal: dimensions.h,
    backgroundColor: colors.background,
  },
  month: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 32,
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: colors.white,
  },
  monthText: { fontSize: 14, color: colors.title },
  arrow: { width: 8, height: 5, marginLeft: 6 },
  count: { fontSize: 13, color: colors.content },
})
