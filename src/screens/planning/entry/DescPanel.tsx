import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, DANGEROUS_AREA_HEIGHT, dimensions, hairs } from '@/res'

const INTRO =
  '“Miravo”是Tavric倾力打造的数字化家庭资产配置解决方案，以现代资产组合理论为基础，通过运用大数据分析、云计算和智能化交易等手段对接搭配种类丰富的公私募基金组合产品，赋能理财师为好友提供一站式的家庭资产配置规划服务。'

/** The introduction to planning. */
export const DescPanel = ({ onKnownedPress }: { onKnownedPress: () => void }) => (
  <View style={styles.panel}>
    <Text style={styles.text}>{INTRO}</Text>
    <KQTouchableOpacity activeOpacity={0.7} style={styles.button} onPress={onKnownedPress}>
      <Text style={styles.buttonText}>我知道了</Text>
    </KQTouchableOpacity>
  </View>
)

const styles = StyleSheet.create({
  panel: {
    width: dimensions.cw,
    marginHorizontal: dimensions.h,
    marginBottom: 30 + DANGEROUS_AREA_HEIGHT,
    padding: 20,
    alignItems: 'center',
    borderRadius: 12,
    backgroundColor: '#2651A4CC',
  },
  text: { fontSize: 16, lineHeight: 30, textAlign: 'justify', color: colors.white },
  button: {
    width: 148,
    height: 43,
    marginTop: 20,
    justifyContent: 'center',
    alignItems: 'center',
    borderWidth: hairs(2),
    borderColor: 'rgba(255, 255, 255, 0.5)',
    borderRadius: 21.5,
  },
  buttonText: { fontSize: 16, color: colors.white },
})
