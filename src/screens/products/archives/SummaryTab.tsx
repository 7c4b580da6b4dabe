import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, ScrollView, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { KQRefreshControl } from '@/components/lists/KQRefreshControl'
import { QueryLabelView } from '@/components/lists/QueryLabelView'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import type { Navigation } from '@/core/navigation'
import { type FundArchivesMessage, requestFundArchivesMessage } from '@/core/requests/fundArchives'
import { type FundManagerTenure, requestFundManagerInfo } from '@/core/requests/funds'
import { useLoad } from '@/core/useLoad'
import { useOnRefresh } from '@/platform/useOnRefresh'
import { colors, dimensions, fontWeights, images, stylez, texts } from '@/res'
import { pushToFundRecordAbsDetail } from './fundRecordRoutes'
import { ManagerView } from './ManagerView'
import { pushToManagerDetailScreen } from './managerDetailRoute'
import { ReadMoreTextWrapper } from './ReadMoreText'

type SummaryRouteProps = { fundCode: string; fundSaleFlag: string; navigation: Navigation }

export function SummaryRoute({ fundCode, fundSaleFlag, navigation }: SummaryRouteProps) {
  const { type, data, load, refresh } = useLoad(() => requestFundArchivesMessage({ fundCode }))
  const managers = useLoad(() => requestFundManagerInfo({ fundCode }))
  const refreshControl = <KQRefreshControl {...useOnRefresh(refresh)} />
  const loadAgain = () => {
    void load()
    if (managers.type === 'error') void managers.load()
  }
  return (
    <StatefulContainer type={type === 'content' && !data ? 'empty' : type} onErrorPress={loadAgain}>
      {data && (
        <ScrollView style={stylez.flex1} contentContainerStyle={styles.page} refreshControl={refreshControl}>
          <Section title="基本信息">
            {baseRows(data, fundCode, fundSaleFlag).map(([title, content], index) => (
              <View key={title}>
                {index > 0 && <Divider wingHorizontal={dimensions.h} />}
                <View style={styles.baseRow}>
                  <Text style={styles.baseTitle}>{title}</Text>
                  <Text style={styles.baseContent}>{content}</Text>
                </View>
              </View>
            ))}
          </Section>
          <Section title="基金经理">
            {managers.type === 'error' && <QueryLabelView text={texts.networkErrorToReload} onPress={managers.load} />}
            {managers.data?.incumbentManagerList.map((manager, index) => (
              <View key={manager.personalCode}>
                {index > 0 && <Divider wingHorizontal={dimensions.h} />}
                <ManagerView
                  name={manager.fundFundmanager}
                  portrait={manager.fundManagerHeadImg}
                  startDate={manager.tenureStartDate}
                  periodReturn={manager.fundfundmanagerperiodreturn}
                  introduction={manager.fundManagerIntroduce}
                  onPress={() =>
                    pushToManagerDetailScreen(navigation, { fundCode, personalCode: manager.personalCode })
                  }
                />
              </View>
            ))}
          </Section>
          <Section title="历任基金经理">
            {managers.type === 'error' && <QueryLabelView text={texts.networkErrorToReload} onPress={managers.load} />}
            <FormerManagers managers={managers.data?.managerList ?? []} />
          </Section>
          {longTexts.map(([title, field]) => (
            <Section key={field} title={title}>
              <ReadMoreTextWrapper
                numberOfLines={5}
                expandText="[查看更多]"
                expandStyle={{ color: colors.primary }}
                style={styles.longText}
              >
                {data[field] || '暂无'}
              </ReadMoreTextWrapper>
            </Section>
          ))}
          <KQTouchableOpacity
            activeOpacity={0.6}
            style={styles.abstract}
            onPress={() => pushToFundRecordAbsDetail(navigation, { type: 'fund', fundCode })}
          >
            <Text style={styles.abstractText}>基金产品概要</Text>
            <Image source={images.icArrowRightGray} style={styles.arrow} />
          </KQTouchableOpacity>
        </ScrollView>
      )}
    </StatefulContainer>
  )
}

const longTexts = [
  ['投资目标', 'fundInvestobject'],
  ['投资策略', 'fundInvestconception'],
  ['投资范围', 'fundInvestscope'],
  ['业绩比较基准', 'fundCompareStandard'],
] as const

function baseRows(data: FundArchivesMessage, fundCode: string, fundSaleFlag: string): [string, string][] {
  const rows: [string, string][] = [
    ['基金名称', data.fundFullName],
    ['基金代码', fundCode],
    ['成立日期', data.fundSetupDate],
    ['基金管理人', data.fundMgrcomp],
    ['基金托管人', data.fundCustodianbank],
  ]
  if (fundSaleFlag === '1') {
    rows.push(['资产规模', data.fundAssetsScale === null ? '--' : `${data.fundAssetsScale}亿`])
  }
  return rows
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View>
      <Divider size="middle" />
      <Text style={styles.heading}>{title}</Text>
      {children}
    </View>
  )
}

function FormerManagers({ managers }: { managers: FundManagerTenure[] }) {
  if (managers.length === 0) return null
  return (
    <View style={styles.former}>
      <View style={[styles.formerRow, styles.formerHeader]}>
        <Text style={styles.baseTitle}>历任基金经理</Text>
        <Text style={styles.baseTitle}>任期</Text>
      </View>
      {managers.map(({ preManagerName, tenureStartDate, tenureEndDate }, index) => (
        <View key={index}>
          {index > 0 && <Divider wingHorizontal={dimensions.h} />}
          <View style={styles.formerRow}>
            <Text numberOfLines={1} style={styles.formerName}>
              {preManagerName}
            </Text>
            <Text style={styles.tenure}>
              {tenureStartDate}至{tenureEndDate || '今'}
            </Text>
          </View>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { paddingBottom: 24, backgroundColor: colors.white },
  heading: {
    paddingHorizontal: dimensions.h,
    paddingTop: 14,
    paddingBottom: 8,
    fontSize: 17,
    lineHeight: 24,
    fontWeight: fontWeights.Semibold,
    color: colors.title,
  },
  baseRow: { flexDirection: 'row', gap: 16, paddingHorizontal: dimensions.h, paddingVertical: 13 },
  baseTitle: { fontSize: 14, lineHeight: 20, color: colors.contentLight },
  baseContent: {
    flex: 1,
    fontSize: 14,
    lineHeight: 20,
    fontVariant: ['tabular-nums'],
    textAlign: 'right',
    color: colors.title,
  },
  former: { paddingBottom: 8 },
  formerRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    height: 40,
    paddingHorizontal: dimensions.h,
  },
  formerHeader: { backgroundColor: '#F9F9F9' },
  formerName: { flexShrink: 1, fontSize: 14, color: colors.title },
  tenure: { fontSize: 14, fontVariant: ['tabular-nums'], color: colors.content },
  longText: { paddingHorizontal: dimensions.h, paddingBottom: 16 },
  abstract: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 71,
    paddingHorizontal: dimensions.h,
    borderTopWidth: 8,
    borderBottomWidth: 8,
    borderColor: colors.background,
  },
  abstractText: { fontSize: 16, color: colors.title },
  arrow: { width: 5, height: 10 },
})
