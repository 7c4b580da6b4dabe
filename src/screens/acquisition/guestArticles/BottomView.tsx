import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { SafeAreaBottom } from '@/components/SafeAreaBottom'
import { WXScene } from '@/platform/wechat'
import { colors, images } from '@/res'

const targets = [
  { text: '保存图片', icon: images.icShareGoldDowloadSectionNew, scene: WXScene.SavePicture },
  { text: '微信好友', icon: images.icShareGoldWxSectionNew, scene: WXScene.Session },
  { text: '微信朋友圈', icon: images.icShareGoldWxTimeLineNew, scene: WXScene.Timeline },
]

/** Buttons that save a picture or send it to WeChat. */
export const BottomView = ({ onPress }: { onPress: (scene: WXScene) => void }) => (
  <SafeAreaBottom style={styles.bar}>
    <View style={styles.targets}>
      {targets.map(({ text, icon, scene }) => (
        <KQTouchableOpacity key={text} activeOpacity={0.6} style={styles.target} onPress={() => onPress(scene)}>
          <Image source={icon} style={styles.icon} />
          <Text style={styles.text}>{text}</Text>
        </KQTouchableOpacity>
      ))}
    </View>
  </SafeAreaBottom>
)

const styles = StyleSheet.create({
  bar: { borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: colors.white },
  targets: { flexDirection: 'row', paddingVertical: 16, paddingHorizontal: 24 },
  target: { flex: 1, alignItems: 'center', gap: 8 },
  icon: { width: 49, height: 49 },
  text: { fontSize: 12, color: colors.primary },
})
