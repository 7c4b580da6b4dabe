/*
 * Offers a finished picture for sharing, with a preview above two targets and a cancel button. The
 * address from the route serves the preview, the enlarged view and the share alike, so nothing is
 * captured or loaded anew here. Sharing doesn't close the screen; in this code only the cancel
 * button does.
 */
import { type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { shareImageFile } from '@/components/media/album'
import { Scaffold } from '@/components/Scaffold'
import { closeScreen, type ScreenProps } from '@/core/navigation'
import { WXScene } from '@/platform/wechat'
import { colors, dimensions, images, isIPhoneX } from '@/res'
import { pushToLongImageScreen } from './longImageRoute'
import { SHARE_IMAGE, type ShareImageRouteParams } from './shareImageRoute'

/** Shows the picture of a page and sends it to WeChat. */
function ShareImageScreen({ navigation, route: { params } }: ScreenProps<ShareImageRouteParams>) {
  const { title, imageUri } = params
  // shareImageFile takes a function that delivers the picture. Here the file exists already, so
  // the function resolves at once with its address, and the two targets differ only in the scene.
  const share = (scene: WXScene) => shareImageFile(async () => imageUri, scene)
  // The preview takes whatever height the other rows leave, and 'contain' shrinks a long picture
  // until all of it fits. It may be too small to read then, so a press opens the same file at full
  // width.
  return (
    <Scaffold titleBar={{ title, bottomLine: true }} style={styles.body}>
      <KQTouchableOpacity
        accessibilityLabel="查看大图"
        style={styles.preview}
        onPress={() => pushToLongImageScreen(navigation, { title, imageUri })}
      >
        <Image source={{ uri: imageUri }} style={styles.picture} resizeMode="contain" />
      </KQTouchableOpacity>
      <Text style={styles.heading}>分享</Text>
      <View style={styles.targets}>
        <Target text="微信好友" icon={images.icShareGoldWxSection2} onPress={() => share(WXScene.Session)} />
        <Target text="微信朋友圈" icon={images.icShareGoldWxTimeline2} onPress={() => share(WXScene.Timeline)} />
      </View>
      <Divider />
      <KQTouchableOpacity style={styles.footer} onPress={() => closeScreen(navigation)}>
        <Text style={styles.footerText}>取消</Text>
      </KQTouchableOpacity>
    </Scaffold>
  )
}

type TargetProps = { text: string; icon: ImageSourcePropType; onPress: () => void }

/**
 * One share target, an icon above its label. It knows nothing of scenes; the caller binds the
 * scene in onPress.
 */
function Target({ text, icon, onPress }: TargetProps) {
  return (
    <KQTouchableOpacity style={styles.target} onPress={onPress}>
      <Image source={icon} style={styles.icon} />
      <Text style={styles.targetText}>{text}</Text>
    </KQTouchableOpacity>
  )
}

/**
 * These values are computed once, when the module loads. On a screen 390 wide the row of targets
 * gets a padding of (390 - 96) / 6 = 49 on each side, which leaves 292 for space-around to divide
 * between the two.
 */
const styles = StyleSheet.create({
  body: { marginBottom: isIPhoneX() ? 20 : 0 },
  preview: { flex: 1, paddingVertical: 12, backgroundColor: colors.background },
  picture: { width: dimensions.sw, height: '100%' },
  heading: { marginTop: 16, fontSize: 14, textAlign: 'center', color: colors.title },
  targets: { flexDirection: 'row', justifyContent: 'space-around', paddingHorizontal: (dimensions.sw - 96) / 6 },
  target: { alignItems: 'center', marginVertical: 16 },
  icon: { width: 36, height: 36 },
  targetText: { marginTop: 8, fontSize: 12, color: colors.primary },
  footer: { height: 48, justifyContent: 'center', alignItems: 'center' },
  footerText: { fontSize: 16, color: colors.title },
})

/**
 * The name must be the constant that the push function uses, or navigation wouldn't find this
 * screen.
 */
export const STACK_CONFIG = { name: SHARE_IMAGE, component: ShareImageScreen }
