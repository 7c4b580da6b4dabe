/*
 * Shows one privilege in a layer that a parent opens through a ref. The code passed to show goes
 * into state, the config query follows that state, and QueryResultView picks the loading, failure,
 * empty or explanation view from the result. The QR code comes from the queried config, while the
 * explaining text is looked up locally by the same code. The backdrop and the buttons that close
 * the layer share one dismiss, which changes visibility and nothing else.
 */
import { type Ref, useImperativeHandle, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQIndicator } from '@/components/KQIndicator'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { Layer } from '@/components/Layer'
import { QueryResultView } from '@/components/lists/QueryResultView'
import { downloadImageToAlbum } from '@/components/media/album'
import { KQImage } from '@/components/media/KQImage'
import { serverUrl } from '@/components/serverUrl'
import { getOVLDomainByRedux } from '@/core/http/domains'
import { NETWORK_BUSYNESS } from '@/core/http/errors'
import { type PrivilegeCode, type PrivilegeConfig, useQueryStarPrivilegeConfig } from '@/core/requests/starAdvisor'
import { colors, dimensions, fontWeights, images } from '@/res'
import { generatePrivilegeContent } from './privilegeGrid'

/**
 * A show while the layer is open is ignored, so a caller that wants another privilege has to
 * dismiss first.
 */
export type StarPrivilegeModalHandle = { show(params: { privilegeCode: PrivilegeCode }): void; dismiss(): void }

/** Explains a privilege, with a QR code for WeChat. */
export function StarPrivilegeModal({ ref }: { ref?: Ref<StarPrivilegeModalHandle> }) {
  const [isShown, setIsShown] = useState(false)
  // Null until the first show. dismiss leaves the code in place, so the query stays on the last
  // privilege instead of going back to null.
  const [code, setCode] = useState<PrivilegeCode | null>(null)
  const config = useQueryStarPrivilegeConfig(code)
  const dismiss = () => setIsShown(false)
  // Without a dependency list the handle is rebuilt after each render, so show reads the current
  // isShown. With an empty list it would keep the false of the first render and the guard below
  // would never hold.
  useImperativeHandle(ref, () => ({
    show({ privilegeCode }) {
      // isShown is the value of the last render, so a show after dismiss counts once the component
      // has rendered again.
      if (isShown) return
      // React batches both updates into one render, so the layer doesn't open with the previous
      // code.
      setCode(privilegeCode)
      setIsShown(true)
    },
    dismiss,
  }))
  // A config whose qrCodeState is '0', or that has no QR address, counts as empty: state '1' with
  // an empty qrCodeUrl also leads to Unready. Explanation can therefore rely on an address to show
  // and to save. The check on code satisfies the type, as it is null before the first show.
  return (
    <Layer isShown={isShown} onBackdropPress={dismiss}>
      <QueryResultView
        result={config}
        isEmpty={({ qrCodeState, qrCodeUrl }) => qrCodeState === '0' || !qrCodeUrl}
        renderLoadingView={() => <KQIndicator color={colors.white} />}
        errorStyle={styles.failure}
        renderEmptyView={() => <Unready onPress={dismiss} />}
        renderContent={(data) => (
          <Explanation config={data} text={code ? generatePrivilegeContent(code) : ''} onClose={dismiss} />
        )}
      />
    </Layer>
  )
}

/**
 * Stands in for the explanation when there is no QR code to scan. Its button does the same as a
 * tap on the backdrop.
 */
const Unready = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.alert}>
    <Text style={styles.alertTitle}>温馨提示</Text>
    <Text style={styles.alertText}>该权益内容暂未配置，请联系管理员协助。</Text>
    <KQTouchableOpacity activeOpacity={0.6} style={styles.alertButton} onPress={onPress}>
      <Text style={styles.alertButtonText}>确定</Text>
    </KQTouchableOpacity>
  </View>
)

type ExplanationProps = { config: PrivilegeConfig; text: string; onClose: () => void }

/**
 * The picture comes first and is positioned absolutely, so it takes no room in the column and the
 * later children are painted over it. The close button is last and therefore stays on top. An
 * empty text leaves the paragraph blank but keeps its margins.
 */
const Explanation = ({ config: { quanyiName, qrCodeUrl }, text, onClose }: ExplanationProps) => (
  <View style={styles.panel}>
    <Image source={images.icCfgwPrivilegeModalBg} style={styles.ground} />
    <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
      {quanyiName}
    </Text>
    <Text style={styles.text}>{text}</Text>
    <KQImage path={qrCodeUrl} emptySource={null} style={styles.qrCode} />
    <Text style={styles.caption}>请使用微信扫码了解</Text>
    <KQTouchableOpacity activeOpacity={0.6} style={styles.save} onPress={() => saveQrCode(qrCodeUrl)}>
      <Text style={styles.saveText}>保存二维码</Text>
    </KQTouchableOpacity>
    <KQTouchableOpacity aria-label="关闭" hitSlop={dimensions.hitSlop} style={styles.close} onPress={onClose}>
      <Image source={images.icClose} tintColor={colors.content} style={styles.closeIcon} />
    </KQTouchableOpacity>
  </View>
)

/**
 * The domain is read at the moment of the tap, not when the panel is rendered. Both messages are
 * handed to the download, so the caller has nothing to wait for or to report.
 */
const saveQrCode = (url: string) =>
  downloadImageToAlbum({
    imageUrl: serverUrl(url, getOVLDomainByRedux()),
    saved: '保存二维码到相册成功',
    failed: NETWORK_BUSYNESS,
  })

/**
 * A screen width of 375 gives a panel of 310 and a QR code of 190.
 */
const WIDTH = dimensions.sw - 65
/**
 * Keeps the picture's proportions of 284 to 208: a width of 310 gives a height of about 227, and
 * the panel is then at least 257 high.
 */
const GROUND_HEIGHT = (WIDTH * 208) / 284

const styles = StyleSheet.create({
  failure: { width: WIDTH, paddingVertical: 32, borderRadius: 14, backgroundColor: colors.white },

  alert: {
    width: WIDTH,
    paddingTop: 19,
    alignItems: 'center',
    borderRadius: 14,
    backgroundColor: colors.white,
    // Without this the button's square corners would show behind the round ones.
    overflow: 'hidden',
  },
  alertTitle: { fontSize: 17, color: colors.black },
  alertText: {
    maxWidth: WIDTH - 80,
    marginTop: 14,
    marginBottom: 20,
    fontSize: 13,
    lineHeight: 18,
    color: colors.subtitle,
    textAlign: 'center',
  },
  alertButton: {
    alignSelf: 'stretch',
    height: 44,
    justifyContent: 'center',
    alignItems: 'center',
    borderTopWidth: dimensions.hair,
    borderTopColor: '#E5E5E5',
  },
  alertButtonText: { fontSize: 16, color: colors.primary },

  panel: {
    width: WIDTH,
    minHeight: GROUND_HEIGHT + 30,
    alignItems: 'center',
    borderRadius: 10,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  ground: { position: 'absolute', top: 0, left: 0, width: WIDTH, height: GROUND_HEIGHT },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 45,
    height: 45,
    justifyContent: 'center',
    alignItems: 'center',
  },
  closeIcon: { width: 20, height: 20 },
  title: {
    marginTop: 39,
    paddingHorizontal: 20,
    fontSize: 22,
    fontWeight: fontWeights.Semibold,
    color: colors.title,
    textAlign: 'center',
  },
  text: {
    alignSelf: 'stretch',
    marginTop: 13,
    marginBottom: 17,
    marginHorizontal: 20,
    fontSize: 14,
    lineHeight: 20,
    color: colors.title,
    textAlign: 'justify',
  },
  qrCode: { width: WIDTH - 120, height: WIDTH - 120, marginBottom: 7 },
  caption: { fontSize: 14, color: colors.contentLight },
  save: {
    width: 160,
    height: 40,
    marginTop: 24,
    marginBottom: 27,
    justifyContent: 'center',
    alignItems: 'center',
    borderWidth: 0.5,
    borderColor: colors.primary,
    borderRadius: 20,
  },
  saveText: { fontSize: 16, color: colors.primary },
})
