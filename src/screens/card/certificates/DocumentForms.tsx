import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { PhotoActionSheet, type PhotoActionSheetHandle } from '@/components/dialogs/PhotoActionSheet'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { FilePreviewer, type FilePreviewerHandle } from '@/components/media/FilePreviewer'
import { KQImage } from '@/components/media/KQImage'
import { PickerDateModal, type PickerDateModalHandle } from '@/components/pickers/PickerDateModal'
import { SimpleInput } from '@/components/SimpleInput'
import type { DocumentEntry } from '@/core/requests/certificates'
import { parseDateStrToSelectedDate } from '@/platform/dates'
import { useNow } from '@/platform/useNow'
import { colors, dimensions, fontWeights, images } from '@/res'
import { isOptional } from './certificateRules'

type Change = (entry: DocumentEntry, part: Partial<DocumentEntry>) => void

type DocumentFormsProps = {
  entries: DocumentEntry[]
  onChange: Change
  onPhotoChosen: (entry: DocumentEntry, file: string) => void
  /** The reason of a refusal. Set if the certificate is being corrected. */
  auditDesc?: string
}

/** The papers of a certificate, each with a number, a date and a photo. Those on file can't be changed. */
export function DocumentForms({ entries, onChange, onPhotoChosen, auditDesc }: DocumentFormsProps) {
  const previewer = useRef<FilePreviewerHandle>(null)
  const photoSheet = useRef<PhotoActionSheetHandle>(null)
  const datePicker = useRef<PickerDateModalHandle>(null)
  const now = useNow()
  const [dated, setDated] = useState<DocumentEntry | null>(null)
  /** The next date begins here, because the papers of a certificate are often of the same day. */
  const [lastDate, setLastDate] = useState('')

  const pickDate = (entry: DocumentEntry) => {
    setDated(entry)
    if (entry.credentialsDate) setLastDate(entry.credentialsDate)
    datePicker.current?.show()
  }
  const addPhoto = (entry: DocumentEntry) =>
    photoSheet.current?.show({
      title: '上传证书照片',
      options: { width: 156, height: 156, cropping: false, compressImageQuality: 0.5 },
      onPhotoSlected: (file) => onPhotoChosen(entry, file),
    })
  return (
    <>
      {entries.map((entry) => (
        <ListItemView
          key={entry.credentialsCode}
          {...{ entry, auditDesc, onChange }}
          onSelectDate={() => pickDate(entry)}
          onUpdateImageSource={() => addPhoto(entry)}
          onShowImageSoucre={() =>
            previewer.current?.show({ name: entry.credentialsName, uri: entry.localPath, kind: 'image' })
          }
        />
      ))}
      <PickerDateModal
        ref={datePicker}
        pickerConfigs={{
          ...parseDateStrToSelectedDate(lastDate, now),
          yearStart: 1950,
          yearEnd: now.getFullYear(),
        }}
        onRightPress={({ dateStr }) => {
          if (dated) onChange(dated, { credentialsDate: dateStr })
          setLastDate(dateStr)
        }}
      />
      <PhotoActionSheet ref={photoSheet} />
      <FilePreviewer ref={previewer} />
    </>
  )
}

type DocumentFormProps = {
  entry: DocumentEntry
  auditDesc: string | undefined
  onChange: Change
  onSelectDate: () => void
  onUpdateImageSource: () => void
  onShowImageSoucre: () => void
}

function ListItemView({
  entry,
  auditDesc,
  onChange,
  onSelectDate,
  onUpdateImageSource,
  onShowImageSoucre,
}: DocumentFormProps) {
  const { credentialsName, credentialsNum, credentialsDate, localPath } = entry
  const isFixed = entry.ifUpload === '1'
  const [isTyping, setIsTyping] = useState(false)
  return (
    <View style={styles.document}>
      <Text accessibilityRole="header" style={styles.title}>
        {credentialsName}
        {isOptional(entry) && <Text style={styles.optional}>（选填）</Text>}
      </Text>
      <View style={styles.row}>
        <Text style={styles.label}>证书编号：</Text>
        <SimpleInput
          accessibilityLabel={`${credentialsName}编号`}
          placeholder="请输入证书编号"
          placeholderTextColor={HINT}
          maxLength={auditDesc === undefined ? 40 : undefined}
          editable={!isFixed}
          // The space for the button would move the number out of line with the texts below.
          hideClear={!isTyping}
          onFocus={() => setIsTyping(true)}
          onBlur={() => setIsTyping(false)}
          returnKeyType="done"
          value={credentialsNum}
          onChangeText={(number) => onChange(entry, { credentialsNum: number })}
          style={styles.field}
          inputStyle={styles.value}
        />
      </View>
      <KQTouchableOpacity activeOpacity={0.6} style={styles.row} onPress={isFixed ? undefined : onSelectDate}>
        <Text style={styles.label}>获证时间:</Text>
        <Text style={[styles.field, styles.value, credentialsDate === '' && styles.hint]}>
          {credentialsDate || '请选择获证时间'}
        </Text>
      </KQTouchableOpacity>
      <View style={[styles.row, styles.photoRow]}>
        <Text style={[styles.label, styles.field]}>证书照片</Text>
        {localPath ? (
          <View>
            <KQTouchableOpacity activeOpacity={0.8} accessibilityLabel="查看证书照片" onPress={onShowImageSoucre}>
              <KQImage path={localPath} style={styles.photo} />
            </KQTouchableOpacity>
            {!isFixed && (
              <KQTouchableOpacity
                accessibilityLabel="删除证书照片"
                hitSlop={8}
                style={styles.delete}
                onPress={() => onChange(entry, { localPath: '' })}
              >
                <Image source={images.icCertificationDelete} style={styles.deleteIcon} />
              </KQTouchableOpacity>
            )}
          </View>
        ) : (
          <KQTouchableOpacity
            activeOpacity={0.6}
            accessibilityLabel="添加证书照片"
            style={[styles.photo, styles.add]}
            onPress={isFixed ? undefined : onUpdateImageSource}
          >
            <Image source={images.icAdd} style={styles.plus} />
          </KQTouchableOpacity>
        )}
      </View>
      {auditDesc && (
        <View style={styles.auditDesc}>
          <Image source={images.icCertificationError} style={styles.remarkIcon} />
          <Text style={styles.remarkText}>{auditDesc}</Text>
        </View>
      )}
    </View>
  )
}

const HINT = '#A3A5B4'

const styles = StyleSheet.create({
  document: { paddingHorizontal: dimensions.h2, borderBottomWidth: 8, borderBottomColor: colors.background },
  title: { paddingTop: 18, paddingBottom: 8, fontSize: 17, fontWeight: fontWeights.Semibold, color: colors.title },
  optional: { fontSize: 14, fontWeight: fontWeights.Regular, color: colors.content },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    borderBottomWidth: dimensions.hair,
    borderBottomColor: colors.line,
  },
  photoRow: { paddingVertical: 14, borderBottomWidth: 0 },
  label: { fontSize: 15, color: colors.title },
  field: { flex: 1 },
  value: { fontSize: 15, textAlign: 'right', color: colors.title },
  hint: { color: HINT },
  photo: { width: 80, height: 60, borderRadius: 4 },
  add: { justifyContent: 'center', alignItems: 'center', backgroundColor: colors.background },
  plus: { width: 22, height: 22 },
  delete: { position: 'absolute', top: -8, right: -8 },
  deleteIcon: { width: 18, height: 18 },
  auditDesc: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingBottom: 16 },
  remarkIcon: { width: 14, height: 14 },
  remarkText: { flex: 1, fontSize: 13, lineHeight: 18, color: '#E94543' },
})
