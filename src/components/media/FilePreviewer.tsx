/*
 * Opens a file when the parent calls show through the ref, and picks the way by the file's kind.
 * Web pages and office files are handed on at once and leave the sheet's state untouched. PDF
 * files, pictures and videos are stored as the current file and shown in a layer, where FileSheet
 * draws them and tracks loading and failure. Closing only hides the layer.
 */
import { useNavigation } from '@react-navigation/native'
import { type Ref, useEffect, useImperativeHandle, useState } from 'react'
import { StatusBar, type StatusBarStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Image } from '@/components/basics'
import { KQIndicatorWrapper } from '@/components/KQIndicatorWrapper'
import { Layer } from '@/components/Layer'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { serverUrl } from '@/components/serverUrl'
import { TitleBar } from '@/components/TitleBar'
import { type Navigation, pushToScreen, UNCOUNTED_VIEW } from '@/core/navigation'
import { useRootSelector } from '@/core/store/hooks'
import { previewInHost } from '@/platform/host'
import { PdfView } from '@/platform/PdfView'
import { ZoomView } from '@/platform/ZoomView'
import { colors, images } from '@/res'
import { fileKind } from './fileKind'
import { VideoContainer } from './VideoContainer'

export type PreviewFile = {
  name: string
  uri: string
  /** For pictures whose address doesn't end in their type. */
  kind?: 'image'
}
export type FilePreviewerHandle = { show(file: PreviewFile): void; dismiss(): void }

type FilePreviewerProps = {
  style?: StyleProp<ViewStyle>
  /** The status bar's style after the sheet has closed. Without it the status bar isn't changed. */
  dismissStatusBarStyle?: StatusBarStyle
  ref?: Ref<FilePreviewerHandle>
}

/**
 * A file whose kind has been settled and which the sheet can draw itself; web and office files
 * never get this far.
 */
type ShownFile = Omit<PreviewFile, 'kind'> & { kind: 'pdf' | 'image' | 'video' }

/**
 * Opens documents from the servers or from web pages: PDF files, pictures and videos in a sheet over the screen, office
 * files in the host's preview, and all others as a web page.
 */
export function FilePreviewer({ style, dismissStatusBarStyle, ref }: FilePreviewerProps) {
  const navigation = useNavigation<Navigation>()
  const domain = useRootSelector((state) => state.domains.ovlDomain)
  // Kept apart from isVisible, so the sheet still has its content when dismiss hides the layer.
  // The file is replaced at the next show.
  const [file, setFile] = useState<ShownFile | null>(null)
  const [isVisible, setIsVisible] = useState(false)
  const dismiss = () => setIsVisible(false)

  // Without a dependency list the handle is renewed after each render, so show uses the current
  // domain and navigation.
  useImperativeHandle(ref, () => ({
    show({ name, uri, kind: knownKind }) {
      if (!uri) return
      const address = serverUrl(uri, domain)
      // A kind given by the caller wins. The address is examined only without one, and in its
      // completed form.
      const kind = knownKind ?? fileKind(address)
      if (kind === 'web') return pushToScreen(navigation, 'Web', { uri: address, title: name, ...UNCOUNTED_VIEW })
      if (kind === 'office') return previewInHost(address)
      setFile({ name, uri: address, kind })
      setIsVisible(true)
    },
    dismiss,
  }))

  // This also runs on mount, when the sheet is still closed, so a given dismissStatusBarStyle is
  // applied at once and not only after the first closing.
  useEffect(() => {
    if (dismissStatusBarStyle) StatusBar.setBarStyle(isVisible ? 'dark-content' : dismissStatusBarStyle)
  }, [isVisible, dismissStatusBarStyle])

  return (
    <Layer isShown={isVisible} animation="slideUp" backdropOpacity={0} onBackKey={dismiss} style={style}>
      {file && <FileSheet file={file} onClose={dismiss} />}
    </Layer>
  )
}

function FileSheet({ file: { kind, name, uri }, onClose }: { file: ShownFile; onClose: () => void }) {
  const { bottom } = useSafeAreaInsets()
  // Starts as loading, with the spinner laid over the page. A failure replaces the page with the
  // error view, which unmounts it; pressing retry returns to loading and mounts it afresh, and
  // that starts a new attempt.
  const [progress, setProgress] = useState<'loading' | 'shown' | 'failed'>('loading')
  const actions = [{ text: '下载', onPress: () => previewInHost(uri) }]
  // Videos bring their own container and don't use the progress above. This return has to stay
  // below the hooks, which must run in the same order for each kind.
  if (kind === 'video') {
    return <VideoContainer fileName={name} fileUri={uri} actions={actions} onBackPress={onClose} />
  }
  // Spread into both the PDF view and the picture, so that either one ends the loading state.
  const report = { onLoad: () => setProgress('shown'), onError: () => setProgress('failed') }
  // A picture without a name gets a counter as its title; other files show their name as it is,
  // even if empty.
  const title = kind === 'image' ? name || '1/1' : name
  return (
    <View style={[styles.sheet, { paddingBottom: bottom }]}>
      <TitleBar bottomLine backIcon={images.icClose} title={title} actions={actions} onBackPress={onClose} />
      {progress === 'failed' ? (
        <StatefulContainer type="error" onErrorPress={() => setProgress('loading')} />
      ) : (
        <View style={styles.page}>
          {kind === 'pdf' ? (
            <PdfView uri={uri} style={styles.page} {...report} />
          ) : (
            <ZoomView style={styles.page}>
              <Image source={{ uri }} style={styles.picture} resizeMode="contain" {...report} />
            </ZoomView>
          )}
          {progress === 'loading' && (
            <View style={styles.cover}>
              <KQIndicatorWrapper indicator={{ size: 'small' }} />
            </View>
          )}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  sheet: { flex: 1, width: '100%', backgroundColor: colors.white },
  page: { flex: 1, width: '100%' },
  picture: { width: '100%', height: '100%' },
  cover: {
    pointerEvents: 'none',
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    justifyContent: 'center',
    alignItems: 'center',
  },
})
