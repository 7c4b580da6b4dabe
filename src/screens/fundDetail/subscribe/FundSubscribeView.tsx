import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import type { Navigation } from '@/core/navigation'
import { FundNoticeType } from '@/core/requests/fundArchives'
import type { FundDetailRecord } from '@/core/requests/funds'
import { getFundRiskLevelTyp } from '@/platform/fundCodes'
import { getFundTypeName } from '@/platform/fundValues'
import { useNow } from '@/platform/useNow'
import { colors, dimensions, gradients } from '@/res'
import { pushToFundArchivesScreen } from '@/screens/products/archives/fundArchivesRoute'
import { ArchivesView } from '../ArchivesView'
import { SectionTitle } from '../SectionTitle'
import { CountDownView } from './CountDownView'
import { FundProcessView } from './FundProcessView'
import { RiskTipsView } from './RiskTipsView'
import { offerPeriod } from './subscribeRules'

type FundSubscribeViewProps = { detail: FundDetailRecord; fundCode: string; navigation: Navigation }

/** The page of a fund on offer: it has no results yet, but a last day to subscribe. */
export function FundSubscribeView({ detail, fundCode, navigation }: FundSubscribeViewProps) {
  const { issueEndDate } = detail
  const now = useNow(issueEndDate)
  // The contract and the prospectus are among the notices on its issue.
  const openPapers = () =>
    pushToFundArchivesScreen(navigation, {
      fundCode,
      tabType: '1',
      fundSaleFlag: detail.isSell,
      fundNoticeType: FundNoticeType.Distribution,
    })
  const texts = [
    ['投资目标', detail.investTarget],
    ['基金投资比例', detail.investField],
    ['业绩比较基准', detail.performanceBenchMark],
    ['风险收益特征', detail.riskReturncharacter],
  ]
  return (
    <View style={styles.body}>
      <SubscribeHeaderView {...detail} />
      {(issueEndDate === null || issueEndDate > now.getTime()) && (
        <Text style={styles.prompt}>为避免基金认购提前结束，请及时购买</Text>
      )}
      <FundProcessView detail={detail} now={now} onContractPress={openPapers} />
      {texts.map(
        ([title = '', text = '']) =>
          text !== '' && (
            <View key={title}>
              <SectionTitle text={title} />
              <Divider wingHorizontal={dimensions.h} />
              <Text style={styles.text}>{text}</Text>
              <Divider size="middle" />
            </View>
          ),
      )}
      <ArchivesView {...detail} fundCode={fundCode} navigation={navigation} />
      <Divider size="middle" />
      <RiskTipsView onPaperPress={openPapers} />
    </View>
  )
}

function SubscribeHeaderView(detail: FundDetailRecord) {
  const { fundType, riskLevel, issueEndDate } = detail
  const kind = [fundType && getFundTypeName(Number(fundType)), riskLevel && getFundRiskLevelTyp(riskLevel)]
  const period = offerPeriod(detail)
  return (
    <>
      <LinearGradient colors={gradients.brand} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.countdown}>
        {issueEndDate === null ? <Text style={styles.noEnd}>认购期</Text> : <CountDownView end={issueEndDate} />}
      </LinearGradient>
      <LinearGradient colors={BAND} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.band}>
        <Text style={styles.bandText}>{kind.filter(Boolean).join(' ｜  ')}</Text>
        <Text style={styles.bandText}>{period && `认购期：${period}`}</Text>
      </LinearGradient>
    </>
  )
}

const BAND = ['#3948AD', '#3353D5', '#5586EA'] as const

const styles = StyleSheet.create({
  body: { width: dimensions.sw, backgroundColor: colors.white },
  countdown: { height: 85, justifyContent: 'center', alignItems: 'center' },
  noEnd: { fontSize: 20, color: colors.white },
  band: { flexDirection: 'row', alignItems: 'center', height: 36 },
  bandText: { flex: 1, fontSize: 12, color: colors.white, textAlign: 'center' },
  prompt: {
    height: 36,
    lineHeight: 36,
    fontSize: 13,
    color: colors.positive,
    textAlign: 'center',
    backgroundColor: '#FFFAF6',
  },
  text: { padding: dimensions.h, fontSize: 14, lineHeight: 24, color: colors.content, textAlign: 'justify' },
})
