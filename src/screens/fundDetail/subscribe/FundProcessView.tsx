/*
 * Shows how far a new fund has come on its way to ordinary trading: the name of the present stage,
 * a picture, the row of steps and an explanation that ends with a link to the contract. stageOf
 * picks the stage from the record and the time, and STAGES supplies what differs between stages.
 */
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import type { FundDetailRecord } from '@/core/requests/funds'
import { colors, dimensions, images } from '@/res'
import { SectionTitle } from '../SectionTitle'
import { closePeriodText, type Stage, stageOf } from './subscribeRules'

/**
 * Steps with an index below the stage are green: stage 2 marks 认购 and 募集截止. The last step stays
 * grey, since the highest stage is 3.
 */
const STEPS = ['认购', '募集截止', '基金成立', '开放赎回']

/**
 * `left` is the part of the picture's width by which the name is moved to the right. With a width
 * of 340, the name of stage 2 starts at 144.5.
 */
const STAGES: Record<Stage, { name: string; left: number; picture: number; describe(fund: FundDetailRecord): string }> =
  {
    1: {
      name: '募集期',
      left: 0.13,
      picture: images.icFundProcess1,
      // Each of these texts ends in 详见 because the view puts the contract link and the full stop
      // right after it.
      describe: () =>
        '温馨提醒：当前基金处于募集期，不可赎回。募集结束至产品成立前，资金可享银行活期收益。募集结束后可查看产品成立时间、开放赎回时间，详见',
    },
    2: {
      name: '验资期',
      left: 0.425,
      picture: images.icFundProcess2,
      describe: () =>
        '温馨提醒：当前基金处于验资期，不可赎回。基金募集和验资完成后进入封闭期，封闭期通常不超过三个月，每周公布一次收益详见',
    },
    3: {
      name: '基金封闭期',
      left: 0.69,
      picture: images.icFundProcess3,
      // The one text that depends on the record. Without a predicted opening date it says '--'.
      describe: (fund) =>
        `基金已经成立，产品封闭期为${closePeriodText(fund)}，预计${fund.predictOpenRedeemDate || '--'}开放赎回，详见`,
    },
  }

/**
 * The clock isn't read here: the stage moves on when the parent renders with a later `now`.
 */
type FundProcessViewProps = { detail: FundDetailRecord; now: Date; onContractPress: () => void }

/** The stages from the offer of a new fund to ordinary trading, with the present one marked. */
export function FundProcessView({ detail, now, onContractPress }: FundProcessViewProps) {
  const stage = stageOf(detail, now.getTime())
  // Without a stage nothing is drawn, not even the title and the dividers. The check also leaves a
  // valid key for STAGES.
  if (stage === null) return null
  const { name, left, picture, describe } = STAGES[stage]
  return (
    <>
      <SectionTitle text="认购流程" />
      <Divider />
      <View style={styles.section}>
        <Text style={[styles.name, { marginLeft: dimensions.cw * left }]}>{name}</Text>
        <Image source={picture} resizeMode="stretch" style={styles.picture} />
        <View style={styles.steps}>
          {STEPS.map((step, index) => (
            <Text key={step} style={[styles.step, index < stage && styles.reached]}>
              {step}
            </Text>
          ))}
        </View>
        <Text style={styles.description}>
          {describe(detail)}{' '}
          <Text style={styles.link} onPress={onContractPress}>
            基金合同
          </Text>
          。
        </Text>
      </View>
      <Divider size="middle" />
    </>
  )
}

const GREEN = '#58B99A'

const styles = StyleSheet.create({
  section: { padding: dimensions.h },
  name: { height: 23, fontSize: 13, color: GREEN },
  picture: { width: dimensions.cw, height: 16 },
  steps: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 8 },
  step: { fontSize: 13, color: colors.content },
  reached: { color: GREEN },
  description: { marginTop: 12, fontSize: 14, lineHeight: 24, color: colors.content, textAlign: 'justify' },
  link: { color: colors.primary },
})
