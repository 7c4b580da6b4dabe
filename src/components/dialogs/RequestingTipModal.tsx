import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image, Text } from '@/components/basics'
import { Layer } from '@/components/Layer'
import { dimensions, images } from '@/res'

type RequestingTipModalProps = {
  isVisible: boolean
  /** Explains the camera instead of the photo storage. */
  isCamera: boolean
  /** Draws the tip above the whole app instead of its screen. */
  coverScreen?: boolean
  onDismiss: () => void
  style?: StyleProp<ViewStyle>
}

const TIPS = {
  camera: {
    icon: images.icCameraTip,
    title: 'Orvela申请获取相机权限',
    text: '在下方弹窗中选择允许后，您可以拍摄照片以设置Orvela头像、上传证书。您还可以在其他场景中访问摄像头进行拍摄照片和视频。',
  },
  storage: {
    icon: images.icFolderTip,
    title: 'Orvela申请获取存储权限',
    text: '在下方弹窗中选择允许后，您可以查看并选择相册里的图片以设置Orvela头像、上传证书。您还可以在其他场景中访问设备里的照片文件，以及保存内容到设备。',
  },
}

/** Explains the reason while the system asks for a permission. */
export function RequestingTipModal({ isVisible, isCamera, coverScreen, onDismiss, style }: RequestingTipModalProps) {
  const tip = isCamera ? TIPS.camera : TIPS.storage
  return (
    <Layer
      isShown={isVisible}
      coverScreen={coverScreen}
      backdropOpacity={0.9}
      onBackdropPress={onDismiss}
      style={[styles.layer, style]}
    >
      <View style={[styles.content, style]} pointerEvents="none">
        <Image source={tip.icon} tintColor="#B2B2B2" style={styles.icon} />
        <Text style={styles.title}>{tip.title}</Text>
        <Text style={styles.text}>{tip.text}</Text>
      </View>
    </Layer>
  )
}

const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-start' },
  content: { width: '100%', alignItems: 'center', marginTop: dimensions.topBarsHeight + 12 },
  icon: { width: 32, height: 32 },
  title: { marginTop: 6, fontSize: 18, color: '#B2B2B2' },
  text: { width: '80%', marginTop: 8, fontSize: 16, lineHeight: 24, color: '#6B6B6B', textAlign: 'center' },
})
