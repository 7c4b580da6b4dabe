import { type Ref, useImperativeHandle, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { Layer } from '@/components/Layer'
import {
  askPermissionForCamera,
  askPermissionForPhoto,
  checkIsPermissionGrantedForCamera,
  checkIsPermissionGrantedForPhoto,
} from '@/components/permissions/permissionManager'
import { SafeAreaBottom } from '@/components/SafeAreaBottom'
import { act } from '@/core/act'
import { imagePicker, type PickOptions } from '@/platform/imagePicker'
import { colors, dimensions } from '@/res'
import { isIOS } from '@/res/device'
import { RequestingTipModal } from './RequestingTipModal'

export type PhotoRequest = {
  title: string
  options: PickOptions
  /** Called with the local address of the picture. */
  onPhotoSlected: (path: string) => void
}

export type PhotoActionSheetHandle = { show(request: PhotoRequest): void; dismiss(): void }

type PhotoActionSheetProps = {
  /** Draws the sheet above the whole app instead of its screen. */
  coverScreen?: boolean
  ref?: Ref<PhotoActionSheetHandle>
}

type Source = 'camera' | 'photo'

const SOURCES = {
  camera: {
    text: '立即拍照',
    isGranted: checkIsPermissionGrantedForCamera,
    ask: askPermissionForCamera,
    pick: imagePicker.fromCamera,
    delay: 200,
  },
  photo: {
    text: '从相册选取',
    isGranted: checkIsPermissionGrantedForPhoto,
    ask: askPermissionForPhoto,
    pick: imagePicker.fromAlbum,
    delay: 0,
  },
}

const pause = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds))

/** Lets the advisor take or choose a picture, and gives its address to the screen. */
export function PhotoActionSheet({ ref, coverScreen }: PhotoActionSheetProps) {
  const [isShown, setIsShown] = useState(false)
  const [request, setRequest] = useState<PhotoRequest | null>(null)
  /** The tip keeps its text while it fades out. */
  const [tip, setTip] = useState({ source: 'camera' as Source, isShown: false })
  const dismissTip = () => setTip((last) => ({ ...last, isShown: false }))

  const dismiss = () => {
    dismissTip()
    setIsShown(false)
  }
  useImperativeHandle(ref, () => ({
    show(newRequest) {
      setRequest({ ...newRequest, options: { ...newRequest.options } })
      setIsShown(true)
    },
    dismiss,
  }))

  const choose = async (source: Source) => {
    const { isGranted, ask, delay } = SOURCES[source]
    dismiss()
    if (!isIOS && !(await isGranted())) {
      setTip({ source, isShown: true })
      await pause(300)
    }
    await ask({
      onRequestEnd: dismissTip,
      onGranted: () => setTimeout(() => deliver(source, request), delay),
    })
    // The system doesn't ask again after a final refusal, so the tip would explain a question that never appears.
    dismissTip()
  }

  return (
    <>
      <Layer isShown={isShown} animation="slideUp" coverScreen={coverScreen} onBackdropPress={dismiss}>
        <View style={styles.sheet}>
          <SafeAreaBottom>
            <View style={styles.title}>
              <Text style={styles.titleText}>{request?.title}</Text>
            </View>
            {(['camera', 'photo'] as const).map((source) => (
              <View key={source}>
                <Divider />
                <KQTouchableOpacity activeOpacity={0.6} style={styles.entry} onPress={() => void choose(source)}>
                  <Text style={styles.entryText}>{SOURCES[source].text}</Text>
                </KQTouchableOpacity>
              </View>
            ))}
            <Divider size="small" />
            <KQTouchableOpacity activeOpacity={0.6} style={styles.title} onPress={dismiss}>
              <Text style={styles.titleText}>取消</Text>
            </KQTouchableOpacity>
          </SafeAreaBottom>
        </View>
      </Layer>
      <RequestingTipModal
        coverScreen={coverScreen}
        isVisible={tip.isShown}
        isCamera={tip.source === 'camera'}
        onDismiss={dismissTip}
      />
    </>
  )
}

/**
 * The picture belongs to the request with which the picker was opened, even if there has been another one since. The
 * loading box keeps the advisor from sending a form before the picture has reached it.
 */
function deliver(source: Source, request: PhotoRequest | null) {
  // Leaving the camera or the album without a picture is no error.
  const load = <Sent,>(sent: Sent, work: (sent: Sent) => Promise<void>) =>
    act('加载中..', sent, work, undefined, { onError() {} })

  const handOver = async (path: string) => {
    // The picker closes before the screen begins to work.
    await pause(1000)
    request?.onPhotoSlected(path)
  }
  // With the time, each press opens a picker of its own.
  load(Date.now(), async () => {
    const path = await SOURCES[source].pick(request?.options)
    // In a new box: on iPhones a tap closes one that has been up for long, as it has while the advisor was choosing.
    if (path) load(path, handOver)
  })
}

const styles = StyleSheet.create({
  sheet: { width: dimensions.sw, borderTopLeftRadius: 8, borderTopRightRadius: 8, backgroundColor: colors.white },
  title: { height: 48, justifyContent: 'center', alignItems: 'center' },
  titleText: { fontSize: 14, color: colors.title },
  entry: { width: dimensions.sw, height: 56, justifyContent: 'center', alignItems: 'center' },
  entryText: { fontSize: 16, color: colors.primary },
})
