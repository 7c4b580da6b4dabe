import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { fadeNextChange } from '@/components/fadeNextChange'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { Navigation } from '@/core/navigation'
import type { GroupInvest, StockInfo } from '@/core/requests/performance'
import { formatMoney } from '@/platform/formatters'
import { trackPerformInvestMore } from '@/platform/trackers'
import { colors, dimensions, fontWeights, images } from '@/res'
import { pushToPortfolioInvestAmountScreen } from '../portfolioInvest/portfolioInvestRoute'
import { investParams, portfolioSeries } from '../portfolioInvest/portfolioSeries'
import { FigureGrid } from './FigureGrid'
import { publicStock } from './publicStock'
import { SceneTitle } from './SceneTitle'

type PublicSceneProps = { groupInvest: GroupInvest; stockInfo: StockInfo | null }

/** Friends' investments in portfolios this month, and their holdings in public funds. */
export function PublicScene({ groupInvest, stockInfo }: PublicSceneProps) {
  const navigation = useNavigation<Navigation>()
  const seeDetail = (tab: number) => {
    pushToPortfolioInvestAmountScreen(navigation, investParams(groupInvest, tab))
    trackPerformInvestMore()
  }
  return (
    <>
      <PublicInvestView groupInvest={groupInvest} onSeeDetailPress={seeDetail} />
      {stockInfo && <PublicStockInfoView stockInfo={stockInfo} />}
    </>
  )
}

type PublicInvestViewProps = { groupInvest: GroupInvest; onSeeDetailPress: (tab: number) => void }

const PublicInvestView = ({ groupInvest, onSeeDetailPress }: PublicInvestViewProps) => (
  <>
    <SceneTitle text="基金组合投资额" />
    <FigureGrid
      figures={portfolioSeries.map(({ name, month }, index) => ({
        title: `${name}本月投资额`,
        value: formatMoney(groupInvest[month]),
        onPress: () => onSeeDetailPress(index + 1),
      }))}
    />
  </>
)

const PublicStockInfoView = ({ stockInfo }: { stockInfo: StockInfo }) =>
  publicStock.map((list) => <StockList key={list.title} {...list} stockInfo={stockInfo} />)

type StockListProps = (typeof publicStock)[number] & { stockInfo: StockInfo }

function StockList({ title, rows, stockInfo }: StockListProps) {
  const [isOpen, setIsOpen] = useState(true)
  const toggle = () => {
    fadeNextChange()
    setIsOpen(!isOpen)
  }
  return (
    <>
      <KQTouchableOpacity activeOpacity={0.6} aria-expanded={isOpen} wait={250} style={styles.head} onPress={toggle}>
        <Text style={styles.title}>{title}</Text>
        <Image source={isOpen ? images.icArrowUp : images.icArrowDown} resizeMode="contain" style={styles.arrow} />
      </KQTouchableOpacity>
      {isOpen && (
        <View style={styles.rows}>
          {rows.map(([name, field]) => (
            <View key={field} style={styles.row}>
              <Text numberOfLines={1} style={styles.name}>
                {name}
              </Text>
              <Text style={styles.amount}>{formatMoney(stockInfo[field])}</Text>
            </View>
          ))}
        </View>
      )}
      <Divider size="small" />
    </>
  )
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', height: 56, paddingHorizontal: dimensions.h },
  title: { flex: 1, fontSize: 17, fontWeight: fontWeights.Bold, color: colors.title },
  arrow: { width: 14, height: 14 },
  rows: { gap: 14, paddingHorizontal: dimensions.h, paddingBottom: 18 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  name: { fontSize: 14, color: colors.contentLight },
  amount: { fontSize: 14, color: colors.title, fontVariant: ['tabular-nums'] },
})
