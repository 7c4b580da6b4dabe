/*
 * Loads a fund's returns by stage and shows them in a table, with the long stages folded away
 * until the link below is pressed. Folding works on rows that are already loaded, so opening them
 * sends no request from here.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics'
import { fadeNextChange } from '@/components/fadeNextChange'
import { QueryResultView } from '@/components/lists/QueryResultView'
import { type StagePerformanceItem, useQueryFundPerformance } from '@/core/requests/funds'
import { colors } from '@/res'
import { benchmarkName } from '../charts/NormalPerformanceView'
import { FundTable, faces, Rise } from './FundTable'
import { PageLink } from './PageLink'

/**
 * Matched exactly against the server's fundCycle text. A stage with any other wording stays in the
 * short table.
 */
const LONG_STAGES = ['近3年', '近5年']

type PageProps = { fundCode: string; fundType: string }

/** The fund's returns over the usual periods, beside its benchmark and its rank among similar funds. */
export function FundPerformanceView({ fundCode, fundType }: PageProps) {
  const [isOpen, setIsOpen] = useState(false)
  const toggle = () => {
    fadeNextChange()
    setIsOpen(!isOpen)
  }
  return (
    <QueryResultView
      {...faces}
      result={useQueryFundPerformance(fundCode)}
      isEmpty={(stages) => stages.length === 0}
      renderContent={(stages) => {
        // The lengths also decide about the link: a fund without 近3年 and 近5年 has nothing to unfold
        // and gets none. With seven stages including both, five are shown at first.
        const short = stages.filter(({ fundCycle }) => !LONG_STAGES.includes(fundCycle))
        // ratio and hsRatio go to Rise as they are, in percent, unlike the fractions in the other
        // two tables.
        return (
          <>
            <FundTable
              columns={[
                { title: '周期', width: 70 },
                { title: '本基金' },
                { title: benchmarkName(fundType) },
                { title: '同类排名', width: 95 },
              ]}
              rows={(isOpen ? stages : short).map(({ fundCycle, ratio, hsRatio, fundRank }) => [
                fundCycle,
                <Rise key="fund" value={ratio} />,
                <Rise key="benchmark" value={hsRatio} />,
                <Rank key="rank" fundRank={fundRank} />,
              ])}
            />
            {short.length < stages.length && (
              <PageLink text={isOpen ? '收起更多阶段涨幅' : '查看更多阶段涨幅'} onPress={toggle} />
            )}
          </>
        )
      }}
    />
  )
}

function Rank({ fundRank }: Pick<StagePerformanceItem, 'fundRank'>) {
  // "12/345" gives the place 12 and a paler /345. Without a slash `of` is undefined, and "/345"
  // has no place, so both show 暂无.
  const [place, of] = fundRank.split('/')
  if (!place || of === undefined) return '暂无'
  return (
    <>
      {place}
      <Text style={styles.of}>/{of}</Text>
    </>
  )
}

const styles = StyleSheet.create({ of: { color: colors.contentLight } })
