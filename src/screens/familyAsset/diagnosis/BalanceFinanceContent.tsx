import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import type { CustomerFamilyAsset } from '@/core/requests/customerFamilyAsset'
import { useQueryIndexValuationInfo } from '@/core/requests/familyAssetAnalysis'
import { ProductShelfCode } from '@/core/requests/familyAssetThemes'
import { colors, fontWeights, images } from '@/res'
import { shareOf, shareText } from '../accounts'
import { AdvisedProducts } from './AdvisedProducts'
import { AssetsRatioBarChart } from './AssetsRatioBarChart'
import { AssetsRatioPieChart } from './AssetsRatioPieChart'
import { BCText } from './BCText'
import {
  balanceHeadline,
  parseRecommendShelfCode,
  parseValueStatus,
  returnsAdvice,
  steadyAdvice,
} from './balanceAdvice'
import { diagnosisColors } from './diagnosisColors'

type BalanceFinanceContentProps = { categoryCode: string; assetData: CustomerFamilyAsset }

/** Shown when steady growth or returns have too large or too small a share: the figures and the advice. */
export function BalanceFinanceContent({ categoryCode, assetData }: BalanceFinanceContentProps) {
  const { financeAccountRatioInfoDTO, cLifeModuleDescDTO } = assetData
  const isReturns = categoryCode === ProductShelfCode.JTJR_ZQSY
  const { current, suggested, deviation } = shareOf(financeAccountRatioInfoDTO, categoryCode)
  const { recommendShelfCode, isSameShelfCode } = parseRecommendShelfCode(categoryCode, financeAccountRatioInfoDTO)
  return (
    <View style={styles.panel}>
      <BCText
        value={balanceHeadline(categoryCode, cLifeModuleDescDTO, suggested)}
        boldColor={colors.primaryBlue}
        style={styles.headline}
      />
      {isReturns ? (
        <View style={styles.pies}>
          <View style={styles.pie}>
            <AssetsRatioPieChart share={current} color={diagnosisColors.held} restColor="#F3F8FF" />
            <Text style={styles.caption}>实际占比{shareText(current)}</Text>
          </View>
          <Image source={images.icAssetMainArrow} style={styles.arrow} />
          <View style={styles.pie}>
            <AssetsRatioPieChart share={suggested} color={diagnosisColors.suggested} restColor="#E2EDFF" />
            <Text style={[styles.caption, styles.suggested]}>建议占比{shareText(suggested)}</Text>
          </View>
        </View>
      ) : (
        <AssetsRatioBarChart current={current} suggested={suggested} />
      )}
      {isReturns ? (
        <Text style={styles.advice}>{returnsAdvice(deviation, cLifeModuleDescDTO.riskLevel)}</Text>
      ) : (
        <SteadyAdvice deviation={deviation} />
      )}
      <AdvisedProducts region={recommendShelfCode ?? ''} position={isSameShelfCode && isReturns ? 1 : 0} />
    </View>
  )
}

/** The advice depends on the current valuation of shares. */
function SteadyAdvice({ deviation }: { deviation: number }) {
  const { data } = useQueryIndexValuationInfo()
  const advice = steadyAdvice(deviation, parseValueStatus(data))
  return advice ? <Text style={styles.advice}>{advice}</Text> : null
}

const styles = StyleSheet.create({
  panel: { paddingHorizontal: 16 },
  headline: { marginBottom: 24, fontSize: 16, lineHeight: 24, color: colors.title },
  pies: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', columnGap: 12 },
  pie: { alignItems: 'center', rowGap: 10 },
  // Centred on the pies, without their captions.
  arrow: { width: 31, height: 12, marginBottom: 25 },
  caption: { fontSize: 12, fontVariant: ['tabular-nums'], color: colors.content },
  suggested: { fontWeight: fontWeights.Semibold, color: colors.title },
  advice: { marginTop: 22, fontSize: 13, lineHeight: 21, color: '#60718D' },
})
