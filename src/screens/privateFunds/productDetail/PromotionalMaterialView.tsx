import type { RefObject } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { FilePreviewerHandle } from '@/components/media/FilePreviewer'
import type { PrivateProductFile } from '@/core/requests/privateProducts'
import { formatBytes } from '@/platform/formatters'
import { previewInHost } from '@/platform/host'
import { colors, images } from '@/res'
import { documentAddress } from './fundSiteFiles'
import { TitleView } from './TitleView'

type PromotionalMaterialViewProps = {
  fileList: PrivateProductFile[]
  /** The address of the fund site's files. */
  zirivuDomain: string
  fileViewerRef: RefObject<FilePreviewerHandle | null>
  onEmailPress: (file: PrivateProductFile) => void
}

/** Documents to read or to send by email. */
export function PromotionalMaterialView(props: PromotionalMaterialViewProps) {
  const { fileList, zirivuDomain, fileViewerRef, onEmailPress } = props
  if (fileList.length === 0) return null

  const open = (file: PrivateProductFile) => {
    const uri = documentAddress(file.uri, zirivuDomain)
    if (PREVIEWED.test(uri)) fileViewerRef.current?.show({ uri, name: file.fileName })
    // The host shows the preview, or says why it can't.
    else previewInHost(uri)
  }
  return (
    <View style={styles.block}>
      <Divider size="large" />
      <TitleView title="产品推介材料" />
      {fileList.map((file, index) => (
        <View key={`${index}${file.uri}`}>
          {index > 0 && <Divider wingLeft={20} />}
          <KQTouchableOpacity activeOpacity={0.6} style={styles.row} onPress={() => open(file)}>
            <FileName text={file.fileName} />
            <Text style={styles.facts}>{`${file.createTime.slice(0, 10)}  ${formatBytes(file.length, 2)}`}</Text>
          </KQTouchableOpacity>
          <KQTouchableOpacity
            activeOpacity={0.6}
            aria-label={`邮件发送${file.fileName}`}
            style={styles.email}
            onPress={() => onEmailPress(file)}
          >
            <Image source={images.icPrivateEmail} />
          </KQTouchableOpacity>
        </View>
      ))}
    </View>
  )
}

/** A long name is shortened in the middle, as its version and type stand at the end. */
function FileName({ text }: { text: string }) {
  // An ordinary blank at the end of either part would take no room.
  const name = text.replaceAll(' ', '\u00a0')
  return (
    <View style={styles.fileName}>
      <Text numberOfLines={1} style={styles.name}>
        {name.slice(0, -KEPT)}
      </Text>
      <Text style={[styles.name, styles.kept]}>{name.slice(-KEPT)}</Text>
    </View>
  )
}

const KEPT = 10

const PREVIEWED = /\.(png|jpe?g|pdf|PNG|JPE?G|PDF)$/

const styles = StyleSheet.create({
  block: { backgroundColor: colors.white },
  row: { paddingVertical: 14, paddingLeft: 20, paddingRight: 72 },
  fileName: { flexDirection: 'row' },
  name: { flexShrink: 1, fontSize: 15, lineHeight: 22, color: colors.title },
  kept: { flexShrink: 0 },
  facts: { marginTop: 4, fontSize: 12, fontVariant: ['tabular-nums'], color: colors.contentLight },
  // Beside the row's own touch area, not in it: a button in a button is lost to screen readers.
  email: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: 60,
    justifyContent: 'center',
    alignItems: 'center',
  },
})
