import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { colors, fontWeights, images } from '@/res'
import { wholeWanText } from '../report/figures'
import { reportStyles } from '../report/reportStyles'

type ProductProgramTagProps = {
  title: string
  /** The needed cover in yuan. With 0 nothing is said about it. */
  assure: number
  productType: string
  isKid: boolean
}

/** The heading above the products of one kind, with their purpose. */
export function ProductProgramTag({ title, assure, productType, isKid }: ProductProgramTagProps) {
  return (
    <View style={styles.section}>
      <View style={styles.band} />
      <View style={styles.row}>
        <View style={styles.tag}>
          <Image source={images.icVqProductTag} style={styles.tagGround} />
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
        </View>
        {assure > 0 && (
          <Text style={styles.need}>
            {'保额需求：'}
            <Text style={reportStyles.figure}>{wholeWanText(assure)}</Text>
          </Text>
        )}
      </View>
      <Text style={styles.advice}>{productType === '1' && isKid ? CHILD_ADVICE : advices[productType]}</Text>
    </View>
  )
}

const CHILD_ADVICE = '意外是导致子女受伤甚至死亡的第一要素，即使子女不承担家庭责任，但仍建议配置意外险保额20-50万。'
const advices: Record<string, string> = {
  '1': '意外风险无处不在，购买意外险能够帮助家庭对抗意外/猝死风险，建议购买保额为寿险保额的2倍。',
  '2': '用于报销疾病治疗费用，实报实销，填补医保报销缺口，让高额医疗费不再可怕，建议购买常规百万医疗即可。',
  '3': '重疾额度不仅包括治疗、康复费用，而且还需要包括未来的收入损失，建议按平均50万的治疗康复费+本人3年收入-15万医保报销额。',
  '4': '定寿险是面向家庭经济支柱的险种，规避家庭收入断流风险。定寿险杠杆搞，适合家庭责任重的群体。而预算充足的家庭可搭配带储蓄传承功能的终身寿险。保额根据家庭经济责任和可变现资产情况而定。',
}

const styles = StyleSheet.create({
  section: { marginTop: 8 },
  band: { height: 8, backgroundColor: colors.background },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', paddingRight: 15 },
  tag: { width: 85, height: 33, justifyContent: 'center' },
  tagGround: { position: 'absolute', width: 85, height: 33 },
  title: { paddingLeft: 14, fontSize: 14, fontWeight: fontWeights.Semibold, color: colors.white },
  need: { fontSize: 13, color: colors.content },
  advice: {
    marginTop: 12,
    marginHorizontal: 15,
    padding: 12,
    borderRadius: 8,
    backgroundColor: '#F4F7FE',
    fontSize: 13,
    lineHeight: 20,
    color: colors.content,
    overflow: 'hidden',
  },
})
