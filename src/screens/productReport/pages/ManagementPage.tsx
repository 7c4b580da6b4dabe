import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { DashLine } from '@/components/DashLine'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { Navigation } from '@/core/navigation'
import type { ManagementScaleInfo } from '@/core/requests/weeklyReport'
import { formatMoneyWithPlus, formatWan, switchNumberTextColor } from '@/platform/formatters'
import { yuanToWan } from '@/platform/money'
import { colors, dimensions, fontWeights } from '@/res'
import { pushToSmartInvestAdviserScreen } from '@/screens/customers/lifecycle/smartInvestAdviserRoute'
import { AUMPieChart } from '../charts/AUMPieChart'
import { withWan } from '../reportTexts'
import { ReportCard, ReportPage, type ReportPageProps } from './ReportPage'

type Figure = number | null | undefined
type ManagementPageProps = ReportPageProps & { navigation: Navigation; data?: ManagementScaleInfo }

/** Friends' holdings and earnings, and the number of those who may want private funds. */
export function ManagementPage({ navigation, data, ...page }: ManagementPageProps) {
  const slice = (yuan: Figure, color: string, valueTip: string) => ({ value: yuanToWan(yuan ?? 0), color, valueTip })
  return (
    <ReportPage {...page} tipStr="上滑查看结束语">
      <ReportCard style={styles.card}>
        <View style={styles.half}>
          <Text style={[styles.title, styles.scale]}>存量规模：{withWan(formatWan(data?.allStockAmount))}</Text>
          <AUMPieChart
            data={
              data && [
                slice(data.huoStockAmount, '#FF692D', '公募货基'),
                slice(data.fhuoStockAmount, '#F9B000', '公募非货基'),
                slice(data.smStockAmount, '#0091F0', '私募基金'),
              ]
            }
          />
        </View>
        <DashLine />
        <View style={[styles.half, styles.figures]}>
          <Text style={styles.title}>
            本周为客户创收：
            <Text style={{ color: earningsColor(data?.fhuoIncomeWeekNetInc) }}>
              {formatMoneyWithPlus(data?.fhuoIncomeWeekNetInc)}
            </Text>
          </Text>
          <Row parts={[['累计为客户创收：', formatMoneyWithPlus(data?.fhuoIncome), earningsColor(data?.fhuoIncome)]]} />
          <Row parts={[['正收益客户：', `${data?.fhuoIncomeUserPositive ?? '--'}位`]]} />
          <Row parts={[['负收益客户：', `${data?.fhuoIncomeUserNegative ?? '--'}位`]]} />

          <Text style={[styles.title, styles.warning]}>私募预警</Text>
          <Row
            parts={[
              ['续投客户新增：', `${warned(data, 'smClearInvsetUser')}位，`],
              ['规模：', withWan(warned(data, 'smClearInvsetAmount'))],
            ]}
          />
          <Row
            parts={[
              ['潜在私募客户：', `${warned(data, 'smPotentialUser')}位，`],
              ['当前规模：', withWan(warned(data, 'smPotentialAmount'))],
            ]}
          />
          <KQTouchableOpacity
            style={styles.link}
            hitSlop={dimensions.hitSlop}
            onPress={() => pushToSmartInvestAdviserScreen(navigation)}
          >
            <Text style={styles.linkText}>{'查看潜在私募客户>>'}</Text>
          </KQTouchableOpacity>
        </View>
      </ReportCard>
    </ReportPage>
  )
}

function Row({ parts }: { parts: [label: string, value: string, color?: string][] }) {
  return (
    <Text style={styles.row}>
      {parts.map(([label, value, color = colors.title]) => (
        <Fragment key={label}>
          {label}
          <Text style={{ color }}>{value}</Text>
        </Fragment>
      ))}
    </Text>
  )
}

const earningsColor = (amount: Figure) => (amount === 0 ? colors.title : switchNumberTextColor(amount))
/** In a reply, a missing figure means 0. Without a reply nothing is known. */
function warned(data: ManagementScaleInfo | undefined, name: keyof ManagementScaleInfo) {
  if (!data) return '--'
  if (!data[name]) return '0'
  return name.endsWith('Amount') ? formatWan(data[name]) : String(data[name])
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, paddingHorizontal: 0, overflow: 'hidden' },
  half: { flexGrow: 1, justifyContent: 'center', paddingVertical: 16 },
  figures: { paddingHorizontal: 20 },
  title: {
    fontSize: 16,
    lineHeight: 24,
    fontWeight: fontWeights.Semibold,
    fontVariant: ['tabular-nums'],
    color: colors.title,
  },
  scale: { marginBottom: 8, textAlign: 'center' },
  row: { marginTop: 6, fontSize: 13, lineHeight: 19, fontVariant: ['tabular-nums'], color: colors.subtitle },
  warning: { marginTop: 24 },
  link: { alignSelf: 'flex-start', marginTop: 16 },
  linkText: { fontSize: 14, lineHeight: 20, color: colors.gold },
})
