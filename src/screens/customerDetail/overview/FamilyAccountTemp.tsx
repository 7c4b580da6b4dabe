import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { CustomerFamilyAsset } from '@/core/requests/customerFamilyAsset'
import { trackAssetDiagnosis } from '@/platform/trackers'
import { colors, dimensions } from '@/res'
import { AssetPanel } from './AssetPanel'
import { FamilyAssetPieChart } from './FamilyAssetPieChart'

type FamilyAccountTempProps = {
  custAsset: CustomerFamilyAsset
  onAnalysisPress: () => void
  onRecommendPress: () => void
}

/** The friend's money in the three parts of a family account. */
export function FamilyAccountTemp({ custAsset, onAnalysisPress, onRecommendPress }: FamilyAccountTempProps) {
  const { currentJq, suggestJq, currentWj, suggestWj } = custAsset.financeAccountRatioInfoDTO
  const analyse = () => {
    onAnalysisPress()
    trackAssetDiagnosis({ module: '入口', place_name: '好友详情-账户分析' })
  }
  return (
    <View>
      <AssetPanel
        chart={
          <FamilyAssetPieChart
            currentZq={currentJq}
            suggestZq={suggestJq}
            currentWj={currentWj}
            suggestWj={suggestWj}
            currentLh={custAsset.cashTotalAsset}
            suggestLh={custAsset.platFormCashTotalAsset}
          />
        }
        entries={[
          { label: '灵活取用', value: custAsset.cashTotalAsset, color: '#FE903B' },
          { label: '追求收益', value: custAsset.jqFinanceAccountTotalAsset, color: '#3983FF' },
          { label: '稳健增值', value: custAsset.wjFinanceAccountTotalAsset, color: '#FFCC3A' },
        ]}
        onEntriesPress={onAnalysisPress}
      />
      <View style={styles.buttons}>
        <KQTouchableOpacity activeOpacity={0.7} style={styles.button} onPress={analyse}>
          <Text style={styles.text}>账户分析</Text>
        </KQTouchableOpacity>
        <KQTouchableOpacity activeOpacity={0.7} style={[styles.button, styles.filled]} onPress={onRecommendPress}>
          <Text style={[styles.text, styles.filledText]}>推荐产品给好友</Text>
        </KQTouchableOpacity>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', columnGap: 13, paddingLeft: 20, paddingRight: 18, paddingBottom: 20 },
  button: {
    flex: 1,
    height: 44,
    borderWidth: dimensions.hair,
    borderColor: colors.primary,
    borderRadius: 22,
    justifyContent: 'center',
    alignItems: 'center',
  },
  filled: { backgroundColor: colors.primary },
  text: { fontSize: 16, color: colors.primary },
  filledText: { color: colors.white },
})
