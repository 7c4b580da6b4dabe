import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { type GroupInfoItem, type GroupSeriesMarket, requestIndexData } from '@/core/requests/marketQuotes'
import { useLoad } from '@/core/useLoad'
import { toFixedDecimals } from '@/platform/formatters'
import { colors, dimensions, fontWeights } from '@/res'
import { showGrowth } from './groupFigures'

/** The company's own portfolios, a table for each series. */
export function GroupPanel() {
  const { type, data: allSeries, load } = useLoad(requestIndexData)
  const [selectedCode, setSelectedCode] = useState<string | null>(null)
  const selected = allSeries?.find(({ seriesCode }) => seriesCode === selectedCode) ?? allSeries?.[0]
  return (
    <StatefulContainer type={type === 'content' && !selected ? 'empty' : type} style={styles.face} onErrorPress={load}>
      <ScrollView horizontal role="tablist" showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tabs}>
        {allSeries?.map(({ seriesCode, seriesName }) => {
          const isSelected = seriesCode === selected?.seriesCode
          return (
            <KQTouchableOpacity
              key={seriesCode}
              role="tab"
              aria-selected={isSelected}
              hitSlop={30}
              style={[styles.tab, isSelected && styles.selectedTab]}
              onPress={() => setSelectedCode(seriesCode)}
            >
              <Text style={[styles.tabText, isSelected && styles.selectedTabText]}>{seriesName}</Text>
            </KQTouchableOpacity>
          )
        })}
      </ScrollView>
      {selected && <SeriesTable series={selected} />}
    </StatefulContainer>
  )
}

function SeriesTable({ series: { groupMaxTradeDate, groupInfo } }: { series: GroupSeriesMarket }) {
  return (
    <>
      <View style={[styles.row, styles.head]}>
        <Text style={[styles.headText, styles.name]}>组合名称</Text>
        <Text style={[styles.headText, styles.value]}>组合净值{groupMaxTradeDate && `(${groupMaxTradeDate})`}</Text>
        <Text style={[styles.headText, styles.growth]}>涨跌幅</Text>
      </View>
      {groupInfo.map((group, index) => (
        <GroupRow key={index} group={group} />
      ))}
    </>
  )
}

function GroupRow({ group }: { group: GroupInfoItem }) {
  const { groupName, groupNetValue, groupNewestNetDate, groupIncrease } = group
  const growth = showGrowth(groupIncrease)
  return (
    <>
      <View style={styles.row}>
        <Text numberOfLines={2} style={[styles.text, styles.name]}>
          {groupName || '--'}
        </Text>
        <Text style={[styles.text, styles.value]}>
          {toFixedDecimals(groupNetValue, 4)}
          {groupNewestNetDate !== '' && <Text style={styles.date}>({groupNewestNetDate})</Text>}
        </Text>
        <Text style={[styles.text, styles.growth, { color: growth.color }]}>{growth.text}</Text>
      </View>
      <Divider wingHorizontal={dimensions.h} />
    </>
  )
}

const styles = StyleSheet.create({
  face: { minHeight: 240 },
  tabs: { gap: 12, paddingHorizontal: dimensions.h, paddingBottom: 12 },
  tab: {
    height: 30,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 15,
    backgroundColor: '#F5F5F5',
  },
  selectedTab: { backgroundColor: colors.gold },
  tabText: { fontSize: 13, color: '#333333' },
  selectedTabText: { color: colors.white, fontWeight: fontWeights.Semibold },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 50,
    marginHorizontal: dimensions.h,
    paddingVertical: 8,
  },
  head: { minHeight: 36, paddingVertical: 0 },
  headText: { fontSize: 12, color: colors.subtitle },
  text: { fontSize: 14, color: colors.title, fontVariant: ['tabular-nums'] },
  name: { flex: 1, paddingRight: 8 },
  value: { width: '39%' },
  date: { fontSize: 11, color: colors.subtitle },
  growth: { width: '18%', textAlign: 'right' },
})
