import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { ShadowView } from '@/components/ShadowView'
import type { CustomerFamilyAsset } from '@/core/requests/customerFamilyAsset'
import { ProductShelfCode } from '@/core/requests/familyAssetThemes'
import { colors, fontWeights } from '@/res'
import { AdvisedProducts } from './AdvisedProducts'
import { parseRecommendShelfCode } from './balanceAdvice'
import { diagnosisColors } from './diagnosisColors'

const RISKS = ['低', '中低', '中', '中高', '高']
const steady = {
  motto: '不要把鸡蛋放在一个篮子里，分散投资是降低风险的关键！',
  title: '稳健资产特点',
  features: '波动较低，长期收益略高于通货膨胀率，可有效降低个人总资产的风险水平并实现资产保值。',
  risks: ['中低'],
}
const returns = {
  motto: '保持理性乐观，在乐观中保持冷静，以均衡配置的投资策略，力争在市场中行稳致远',
  title: '权益资产特点',
  features: '平衡搭配股债资产，布局优质好行业和好赛道，积极捕捉股、债市场的投资机遇',
  risks: ['中', '中高', '高'],
}

type ConfigAssetContentProps = { shelfCode: string; ratioInfo: CustomerFamilyAsset['financeAccountRatioInfoDTO'] }

/** For a friend without holdings of this kind: its purpose, and products to start with. */
export function ConfigAssetContent({ shelfCode, ratioInfo }: ConfigAssetContentProps) {
  const { motto, ...features } = shelfCode === ProductShelfCode.JTJR_ZQSY ? returns : steady
  const { recommendShelfCode } = parseRecommendShelfCode(shelfCode, ratioInfo)
  return (
    <View style={styles.panel}>
      <Text style={styles.motto}>{motto}</Text>
      <AssetFeaturesPanel {...features} />
      <AdvisedProducts region={shelfCode} position={recommendShelfCode === shelfCode ? 1 : 0} />
    </View>
  )
}

function AssetFeaturesPanel({ title, features, risks }: Omit<typeof steady, 'motto'>) {
  return (
    <ShadowView depth={16} shadowColor="#0000001A" style={styles.card}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.features}>{features}</Text>
      <View style={styles.scaleRow}>
        <Text style={styles.caption}>产品风险等级</Text>
        <View style={styles.scale}>
          {RISKS.map((risk) => (
            <View key={risk} style={[styles.risk, risks.includes(risk) && styles.marked]}>
              <Text style={[styles.riskText, risks.includes(risk) && styles.markedText]}>{risk}</Text>
            </View>
          ))}
        </View>
      </View>
    </ShadowView>
  )
}

const styles = StyleSheet.create({
  panel: { paddingHorizontal: 16 },
  motto: { fontSize: 15, lineHeight: 24, color: colors.title },
  card: { marginVertical: 20, padding: 14, borderRadius: 8 },
  title: { fontSize: 14, fontWeight: fontWeights.Semibold, color: diagnosisColors.suggested },
  features: { marginTop: 8, fontSize: 13, lineHeight: 20, color: colors.subtitle },
  scaleRow: { flexDirection: 'row', alignItems: 'center', columnGap: 8, marginTop: 15 },
  caption: { fontSize: 12, color: colors.content },
  scale: { flex: 1, flexDirection: 'row', columnGap: 1.5 },
  risk: { flex: 1, height: 20, justifyContent: 'center', alignItems: 'center', backgroundColor: '#F4F8FB' },
  riskText: { fontSize: 10, color: '#AEB5C9' },
  marked: { backgroundColor: diagnosisColors.suggested },
  markedText: { color: colors.white },
})
