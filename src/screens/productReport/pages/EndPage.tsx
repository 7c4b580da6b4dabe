import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions, fontWeights, images } from '@/res'
import type { ReportPageProps } from './ReportPage'

type EndPageProps = ReportPageProps & { onReCheckPress: () => void; onLeavePress: () => void }

export function EndPage({ style, onReCheckPress, onLeavePress }: EndPageProps) {
  return (
    <View style={[styles.page, style]}>
      <View style={styles.card}>
        <Image source={images.icProductRexThanks} style={styles.picture} />
        <Text style={styles.title}>感谢收看</Text>
        <Text style={styles.text}>{'专业赋能 全面提升\n知识财富 日就月将'}</Text>
        <KQTouchableOpacity activeOpacity={0.7} style={styles.button} onPress={onReCheckPress}>
          <Text style={styles.buttonText}>重新查看</Text>
        </KQTouchableOpacity>
        <KQTouchableOpacity activeOpacity={0.7} hitSlop={dimensions.hitSlop} onPress={onLeavePress}>
          <Text style={styles.link}>返回首页</Text>
        </KQTouchableOpacity>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { width: dimensions.sw, alignItems: 'center', paddingTop: 8, paddingBottom: 24 + dimensions.insetsBottom },
  card: {
    flexGrow: 1,
    width: dimensions.cw,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  picture: { width: 227, height: 148 },
  title: { marginTop: 24, fontSize: 24, lineHeight: 34, fontWeight: fontWeights.Semibold, color: colors.title },
  text: { marginTop: 12, fontSize: 15, lineHeight: 24, color: colors.contentLight, textAlign: 'center' },
  button: {
    width: 200,
    height: 44,
    marginTop: 48,
    marginBottom: 20,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: colors.gold,
    alignItems: 'center',
    justifyContent: 'center',
  },
  buttonText: { fontSize: 16, color: colors.gold },
  link: { fontSize: 15, lineHeight: 21, color: colors.contentLight },
})
