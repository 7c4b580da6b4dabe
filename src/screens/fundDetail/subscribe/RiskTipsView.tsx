import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { settings } from '@/platform/settings'
import { colors, dimensions } from '@/res'

/** `onPaperPress` opens the papers that the text names. */
export function RiskTipsView({ onPaperPress }: { onPaperPress: () => void }) {
  const paper = (name: string) => (
    <Text style={styles.link} onPress={onPaperPress}>
      {name}
    </Text>
  )
  return (
    <View style={styles.section}>
      <Text style={styles.box}>
        风险揭示：{'\n'}
        市场有风险，投资需谨慎。基金的过往业绩并不预示其未来表现，并不构成基金业绩表现的保证。作出投资决定前，请阅读完整的招募说明书等销售文件，并自行承担投资风险。
        {paper('《基金产品概要》')}提供本基金的重要信息，是{paper('《招募说明书》')}的一部分。{'\n'}
        中国证监会对本基金募集的注册，并不表明其对本基金的价值和收益作出实质性判断或保证，也不表明投资于本基金没有风险。
        {'\n'}
        本页所载信息不代表投资策略、投资回报的任何承诺和预期。
      </Text>
      <Text style={styles.seller}>基金销售服务由{settings.fundSalesCompany}提供</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  section: { alignItems: 'center', paddingTop: 15, backgroundColor: colors.white },
  box: {
    width: dimensions.cw,
    padding: 10,
    fontSize: 13,
    lineHeight: 22,
    color: colors.subtitle,
    textAlign: 'justify',
    backgroundColor: '#F4F7FE',
    borderRadius: 4,
    overflow: 'hidden',
  },
  link: { color: colors.primary },
  seller: { marginTop: 20, marginBottom: 60, fontSize: 13, color: colors.content },
})
