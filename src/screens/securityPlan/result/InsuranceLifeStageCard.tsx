import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { colors, fontWeights } from '@/res'
import { GOLD, reportStyles, wide } from '../report/reportStyles'

/** Advice for a family at its stage of life, "0" to "2". */
export function InsuranceLifeStageCard({ outLifeStage }: { outLifeStage: string }) {
  const stage = outLifeStage === '' ? undefined : stages[Number(outLifeStage)]
  return (
    <View style={[reportStyles.card, reportStyles.top, reportStyles.bottom, styles.card]}>
      <Text accessibilityRole="header" style={styles.title}>
        家庭风险建议
      </Text>
      <Text style={styles.text}>
        <Text style={styles.label}>特点：</Text>
        {stage?.feature}
      </Text>
      <Text style={styles.text}>
        <Text style={styles.label}>保障方案是：</Text>
        {stage?.plan}
      </Text>
    </View>
  )
}

const stages = [
  {
    feature: '此阶段事业刚刚起步，收入也稳步增长，开始有能力参与各种消费，消费支出逐步增大，所幸家庭负担较小。',
    plan: '建议优先配置意外险，为自己的出行提供足够的保障。很多年轻人大病没有，小病不少，所以尽早配置一份重疾险。以防发生不幸事故，本人配置寿险可以为父母提供未来的生活保障。另外配置医疗险作为社保的补充。',
  },
  {
    feature:
      '此阶段工作压力大，无暇顾及个人生活，经济独立，负担较轻，自主性强，个人保障靠自己安排，同时存在父母赡养问题。',
    plan: '现在的你应重点关注家庭经济支柱的保险保障，尤其是重疾保障和寿险保障，秉承先大人后老人再小孩，先重疾、意外，后寿险再年金的顺序，完善保障！',
  },
  {
    feature: '此阶段债务减少、经济储备能力达到人生最高峰，子女成家经济独立。',
    plan: '主要风险为意外风险、疾病风险，应着重关注医疗保健、养老、预防意外等问题，合理规划意外险、医疗险、重疾险（防癌险）等保险保障方案。',
  },
]

const styles = StyleSheet.create({
  // The card covers the lower end of the picture at the top.
  card: { gap: 12, marginTop: wide(555), paddingVertical: 20, paddingHorizontal: 16 },
  title: { fontSize: 25, fontWeight: fontWeights.Bold, textAlign: 'center', color: GOLD },
  text: { fontSize: 14, lineHeight: 23, color: colors.content },
  label: { fontWeight: fontWeights.Bold, color: colors.title },
})
