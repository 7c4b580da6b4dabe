import { type Ref, useImperativeHandle, useState } from 'react'
import { type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { Layer } from '@/components/Layer'
import { clipboard } from '@/platform/clipboard'
import { nativeToast } from '@/platform/host'
import { WXScene } from '@/platform/wechat'
import { colors, dimensions, fontWeights, images, isIPhoneX } from '@/res'

export type ShareRequest = {
  title?: string
  footerText?: string
  /** If set, "复制链接" is offered. */
  linkToCopy?: string
  /** A text to send with the shared content. It has been copied already and is shown above the sheet. */
  clipboardText?: string
  onShareToWeChat: (scene: WXScene) => void
}

export type ShareModalHandle = { show(request: ShareRequest): void; dismiss(): void }

type ShareModalProps = { disableTimeline?: boolean; ref?: Ref<ShareModalHandle> }
type ShareEntry = { text: string; icon: ImageSourcePropType; onPress: () => void }

/** The share sheet. It reports the chosen target, and the screen sends the content. */
export function ShareModal({ disableTimeline = false, ref }: ShareModalProps) {
  const [isShown, setIsShown] = useState(false)
  const [request, setRequest] = useState<ShareRequest>({ onShareToWeChat: () => {} })
  const dismiss = () => setIsShown(false)
  useImperativeHandle(ref, () => ({
    show(newRequest) {
      setRequest(newRequest)
      setIsShown(true)
    },
    dismiss,
  }))

  const { title = '分享', footerText = '取消', clipboardText = '' } = request
  return (
    <Layer isShown={isShown} animation="slideUp" onBackdropPress={dismiss}>
      {clipboardText !== '' && <CopiedWords text={clipboardText} />}
      <View style={styles.sheet}>
        <Text style={styles.title}>{title}</Text>
        <View style={styles.entries}>
          {shareEntries(request, disableTimeline).map(({ text, icon, onPress }) => (
            <KQTouchableOpacity
              key={text}
              activeOpacity={0.6}
              style={styles.entry}
              onPress={() => {
                onPress()
                dismiss()
              }}
            >
              <Image source={icon} style={styles.icon} />
              <Text style={styles.entryText}>{text}</Text>
            </KQTouchableOpacity>
          ))}
        </View>
        <Divider />
        <KQTouchableOpacity activeOpacity={0.6} style={styles.footer} onPress={dismiss}>
          <Text style={styles.footerText}>{footerText}</Text>
        </KQTouchableOpacity>
      </View>
    </Layer>
  )
}

function CopiedWords({ text }: { text: string }) {
  return (
    <View style={styles.space}>
      <View style={styles.card}>
        <View style={styles.cardTitle}>
          <Image source={images.icMarketingShareTitleIcon} style={styles.cardIcon} />
          <Text style={styles.cardTitleText}>分享话术已复制</Text>
        </View>
        <Text numberOfLines={12} style={styles.cardText}>
          {text}
        </Text>
      </View>
    </View>
  )
}

function shareEntries({ linkToCopy, onShareToWeChat }: ShareRequest, disableTimeline: boolean): ShareEntry[] {
  const entries = [
    { text: '微信好友', icon: images.icShareGoldWxSection2, onPress: () => onShareToWeChat(WXScene.Session) },
  ]
  if (!disableTimeline) {
    entries.push({
      text: '微信朋友圈',
      icon: images.icShareGoldWxTimeline2,
      onPress: () => onShareToWeChat(WXScene.Timeline),
    })
  }
  if (linkToCopy) {
    entries.push({ text: '复制链接', icon: images.icShareLinkCopy, onPress: () => void copyLink(linkToCopy) })
  }
  return entries
}

async function copyLink(link: string) {
  try {
    await clipboard.write(link)
    nativeToast('复制链接成功')
  } catch {
    nativeToast('复制失败')
  }
}

const styles = StyleSheet.create({
  space: { flex: 1, width: dimensions.sw, justifyContent: 'center', alignItems: 'center', pointerEvents: 'none' },
  card: {
    width: dimensions.sw - 76,
    paddingVertical: 20,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: 'rgba(49, 51, 69, 0.95)',
  },
  cardTitle: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: 8 },
  cardIcon: { width: 20, height: 20 },
  cardTitleText: { fontSize: 17, fontWeight: fontWeights.Semibold, color: colors.white },
  cardText: { marginTop: 12, fontSize: 15, lineHeight: 23, color: colors.white },
  sheet: {
    width: dimensions.sw,
    paddingBottom: isIPhoneX() ? 20 : 0,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: colors.white,
  },
  title: { paddingVertical: 16, fontSize: 14, textAlign: 'center', color: colors.title },
  entries: { flexDirection: 'row', marginBottom: 16, marginHorizontal: (dimensions.sw - 96) / 6 },
  entry: { flex: 1, alignItems: 'center', paddingVertical: 20 },
  icon: { width: 48, height: 48 },
  entryText: { marginTop: 8, fontSize: 12, color: colors.primary },
  footer: { height: 48, justifyContent: 'center', alignItems: 'center' },
  footerText: { fontSize: 16, color: colors.title },
})
