/*
 * Draws one document as two touch areas: a block with the file name, its time and an optional
 * explanation, and a download button laid over the block's top right corner. The row holds no
 * state and loads nothing. Touches go back to the parent through the two callbacks, so the parent
 * decides how a document is opened or downloaded.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { PrivateProductDocument } from '@/core/requests/holdings'
import { colors, dimensions } from '@/res'
import { formatReportDetail } from './disclosureRules'

type DocumentRowProps = { document: PrivateProductDocument; onOpen: () => void; onDownload: () => void }

export function DocumentRow({ document, onOpen, onDownload }: DocumentRowProps) {
  // Stripped before the check below, so a detail made of markup alone, such as "<br />\n", becomes
  // '' and leaves no empty grey box.
  const explanation = formatReportDetail(document.reportDetail)
  return (
    <View>
      <KQTouchableOpacity activeOpacity={0.6} style={styles.row} onPress={onOpen}>
        <Text style={styles.name}>{document.fileName}</Text>
        <Text style={styles.time}>{document.createTime}</Text>
        {explanation !== '' && <Text style={styles.explanation}>{`报告解读：${explanation}`}</Text>}
      </KQTouchableOpacity>
      <KQTouchableOpacity activeOpacity={0.6} hitSlop={dimensions.hitSlop} style={styles.button} onPress={onDownload}>
        <Text style={styles.buttonText}>下载</Text>
      </KQTouchableOpacity>
    </View>
  )
}

/**
 * Shared by the button and by the name's right margin. The margin is 60 + 16 = 76, which keeps a
 * long name 16 clear of the button.
 */
const BUTTON = { top: 18, width: 60 }

const styles = StyleSheet.create({
  row: { paddingHorizontal: 16, paddingVertical: 16 },
  name: { marginRight: BUTTON.width + 16, fontSize: 15, lineHeight: 22, color: colors.title },
  time: { marginTop: 4, fontSize: 12, fontVariant: ['tabular-nums'], color: colors.contentLight },
  explanation: {
    marginTop: 12,
    padding: 12,
    borderRadius: 8,
    overflow: 'hidden',
    fontSize: 13,
    lineHeight: 20,
    color: colors.content,
    backgroundColor: colors.background,
  },
  // Beside the row's own touch area, not in it: a button in a button is lost to screen readers.
  button: {
    position: 'absolute',
    top: BUTTON.top,
    right: 16,
    width: BUTTON.width,
    height: 28,
    justifyContent: 'center',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: colors.primary,
    borderRadius: 14,
  },
  buttonText: { fontSize: 13, color: colors.primary },
})
