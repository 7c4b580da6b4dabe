import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import { SegmentedControl } from '@/components/tabs/SegmentedControl'
import { requestDataOverView, requestLabelPercent } from '@/core/requests/portrait'
import { useLoad } from '@/core/useLoad'
import { colors, dimensions, fontWeights } from '@/res'
import { BasicPanel } from './BasicPanel'
import { CUSTOMER_GROUP_PORTRAIT } from './groupPortraitRoute'
import { InvestPanel } from './InvestPanel'
import { OverviewPanel } from './OverviewPanel'
import { useEndReached } from './useEndReached'

const TABS = [
  { label: '基础信息', lists: ['age', 'sex', 'risk'] },
  { label: '定投详情', lists: ['planPeriod', 'planFeature'] },
] as const

/** One of the two may fail or be missing; the other is still shown. */
async function requestPortrait() {
  const [overview, shares] = await Promise.all([
    requestDataOverView().catch(() => null),
    requestLabelPercent().catch(() => null),
  ])
  return { overview, shares }
}

/** Statistics on all friends of the advisor. */
function GroupPortraitScreen() {
  const { type, data, load } = useLoad(requestPortrait)
  const [tab, setTab] = useState(0)
  const end = useEndReached(20)
  const shares = data?.shares
  const hasShares = shares && TABS[tab]!.lists.some((list) => shares[list].length > 0)

  const chooseTab = (index: number) => {
    setTab(index)
    end.forget()
  }
  return (
    <Scaffold titleBar={{ title: '好友群画像' }}>
      <StatefulContainer type={type}>
        <ScrollView {...end.scrollProps}>
          <OverviewPanel overview={data?.overview ?? null} />
          <Divider size="middle" />
          <View style={styles.head}>
            <Text accessibilityRole="header" style={styles.title}>
              好友概览
            </Text>
            <SegmentedControl
              style={styles.tabs}
              values={[...TABS]}
              index={tab}
              onValueChange={(_tab, index) => chooseTab(index)}
            />
          </View>
          <StatefulContainer
            type={hasShares ? 'content' : shares ? 'empty' : 'error'}
            style={styles.face}
            onErrorPress={load}
          >
            {shares &&
              (tab === 0 ? (
                <BasicPanel shares={shares} isEndReached={end.isReached} />
              ) : (
                <InvestPanel shares={shares} />
              ))}
          </StatefulContainer>
          <View style={styles.foot} />
        </ScrollView>
      </StatefulContainer>
    </Scaffold>
  )
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: dimensions.h, paddingVertical: 20 },
  title: { flex: 1, fontSize: 17, fontWeight: fontWeights.Bold, color: colors.title },
  tabs: { width: 148, height: 30, borderWidth: 1 },
  face: { paddingTop: 45, paddingBottom: 45 },
  foot: { height: 40 },
})

export const STACK_CONFIG = { name: CUSTOMER_GROUP_PORTRAIT, component: GroupPortraitScreen }
