/*
 * Puts the full index table and the portfolio panel below it into one scrolling screen. It holds
 * no data itself: MarketPanel polls its quotes through its own hook. STACK_CONFIG ties the
 * component to the route name that pushToIndexValueScreen uses.
 */
import { StyleSheet } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { Scaffold } from '@/components/Scaffold'
import { colors, dimensions, fontWeights } from '@/res'
import { GroupPanel } from './GroupPanel'
import { INDEX_VALUE } from './indexValueRoute'
import { MarketPanel } from './MarketPanel'

function IndexValueScreen() {
  return (
    <Scaffold titleBar={{ title: '指数' }}>
      <ScrollView contentContainerStyle={styles.content}>
        <MarketPanel />
        <Divider size="middle" />
        <Text accessibilityRole="header" style={styles.title}>
          组合动态
        </Text>
        <GroupPanel />
      </ScrollView>
    </Scaffold>
  )
}

const styles = StyleSheet.create({
  content: { paddingBottom: 100 },
  title: {
    marginHorizontal: dimensions.h,
    marginTop: 20,
    marginBottom: 14,
    fontSize: 20,
    fontWeight: fontWeights.Bold,
    color: colors.title,
  },
})

/**
 * The name comes from the same constant as the push function, so the registered route and the one
 * navigated to can't drift apart.
 */
export const STACK_CONFIG = { name: INDEX_VALUE, component: IndexValueScreen }
