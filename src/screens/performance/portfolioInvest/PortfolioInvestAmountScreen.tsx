import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { TabView } from 'react-native-tab-view'
import { Scaffold } from '@/components/Scaffold'
import { KQTabBar } from '@/components/tabs/KQTabBar'
import type { ScreenProps } from '@/core/navigation'
import { dimensions } from '@/res'
import { InvestAmountSceen } from './InvestAmountScreen'
import { PORTFOLIO_INVEST_AMOUNT, type PortfolioInvestParams } from './portfolioInvestRoute'
import { portfolioSeries } from './portfolioSeries'

/** Friends' investments in each series of portfolios, month by month. */
function PortfolioInvestAmountScreen({ route: { params } }: ScreenProps<PortfolioInvestParams>) {
  const [index, setIndex] = useState(params.tabIndex - 1)
  return (
    <Scaffold titleBar={{ title: '投资额' }}>
      <KQTabBar
        tabs={portfolioSeries.map(({ tabTitle }) => ({ text: tabTitle, textStyle: styles.label }))}
        tabWidth={TAB_WIDTH}
        index={index}
        onTabChange={setIndex}
        indicatorStyle={styles.indicator}
      />
      <TabView
        lazy
        navigationState={{ index, routes: portfolioSeries }}
        onIndexChange={setIndex}
        initialLayout={{ width: dimensions.sw }}
        renderTabBar={() => null}
        renderScene={({ route: series }) => <InvestAmountSceen series={series} yearAmount={params[series.yearParam]} />}
      />
    </Scaffold>
  )
}

const TAB_WIDTH = 102
const INDICATOR_WIDTH = 70

const styles = StyleSheet.create({
  // At size 16, tabs with long names would touch.
  label: { fontSize: 15 },
  indicator: { width: INDICATOR_WIDTH, marginHorizontal: (TAB_WIDTH - INDICATOR_WIDTH) / 2 },
})

export const STACK_CONFIG = { name: PORTFOLIO_INVEST_AMOUNT, component: PortfolioInvestAmountScreen }
