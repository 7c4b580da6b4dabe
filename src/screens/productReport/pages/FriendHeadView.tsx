import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { CustomerOperation } from '@/core/requests/weeklyReport'
import { colors, dimensions, fontWeights, images } from '@/res'
import { FRIEND_TABS, type FriendCard, getCardDataByTabIndex } from './friendCards'

type FriendHeadViewProps = { data?: CustomerOperation; onIpress: (message: string) => void }

export function FriendHeadView({ data, onIpress }: FriendHeadViewProps) {
  const [index, setIndex] = useState(0)
  const card = getCardDataByTabIndex(index, data)
  return (
    <View style={styles.head}>
      <HeadTabView index={index} onTabChange={setIndex} />
      <View style={styles.card}>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.keyFigure}>
          {card.keyFigure}
          {card.total !== undefined && <Text style={styles.total}>（{card.total}）</Text>}
        </Text>
        <View style={styles.counts}>
          {card.counts.map(({ title, value }) => (
            <View key={title} style={styles.count}>
              <Text style={styles.title}>{title}</Text>
              <Text style={styles.value}>{value}</Text>
            </View>
          ))}
        </View>
        <Rate {...card} onIpress={onIpress} />
      </View>
    </View>
  )
}

function Rate({ rate, formula, onIpress }: FriendCard & Pick<FriendHeadViewProps, 'onIpress'>) {
  return (
    <View style={styles.rate}>
      <KQTouchableOpacity
        style={styles.rateTitle}
        hitSlop={dimensions.hitSlop}
        disabled={!formula}
        accessibilityLabel={formula && `${rate.title}说明`}
        onPress={formula ? () => onIpress(formula) : undefined}
      >
        <Text style={styles.title}>{rate.title}</Text>
        {formula && <Image source={images.icReportI} style={styles.info} />}
      </KQTouchableOpacity>
      <Text style={styles.value}>{rate.value}</Text>
    </View>
  )
}

function HeadTabView({ index, onTabChange }: { index: number; onTabChange: (index: number) => void }) {
  return (
    <View role="tablist" style={styles.tabs}>
      {FRIEND_TABS.map((title, position) => {
        const isSelected = position === index
        return (
          <KQTouchableOpacity
            key={title}
            role="tab"
            aria-selected={isSelected}
            style={[styles.tab, isSelected && styles.selectedTab]}
            onPress={() => onTabChange(position)}
          >
            <Text style={[styles.tabText, isSelected && styles.selectedText]}>{title}</Text>
          </KQTouchableOpacity>
        )
      })}
    </View>
  )
}

const RADIUS = 12

const styles = StyleSheet.create({
  head: { flexGrow: 1 },
  tabs: {
    flexDirection: 'row',
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
    backgroundColor: colors.gold,
    overflow: 'hidden',
  },
  tab: { flex: 1, height: 48, alignItems: 'center', justifyContent: 'center' },
  selectedTab: { borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS, backgroundColor: colors.white },
  tabText: { fontSize: 15, color: colors.white },
  selectedText: { fontWeight: fontWeights.Semibold, color: colors.title },
  card: {
    flexGrow: 1,
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingTop: 16,
    paddingBottom: 20,
    borderBottomLeftRadius: RADIUS,
    borderBottomRightRadius: RADIUS,
    backgroundColor: colors.white,
  },
  keyFigure: {
    fontSize: 28,
    lineHeight: 40,
    fontWeight: fontWeights.Bold,
    fontVariant: ['tabular-nums'],
    color: colors.title,
    textAlign: 'center',
  },
  total: { fontSize: 15, fontWeight: fontWeights.Regular, color: colors.contentLight },
  counts: { flexDirection: 'row', marginTop: 12 },
  count: { flex: 1, alignItems: 'center' },
  title: { fontSize: 13, lineHeight: 18, color: colors.contentLight },
  value: {
    marginTop: 4,
    fontSize: 17,
    lineHeight: 24,
    fontWeight: fontWeights.Semibold,
    fontVariant: ['tabular-nums'],
    color: colors.title,
  },
  rate: { marginTop: 16, alignItems: 'center' },
  rateTitle: { flexDirection: 'row', alignItems: 'center' },
  info: { width: 14, height: 14, marginLeft: 4 },
})
