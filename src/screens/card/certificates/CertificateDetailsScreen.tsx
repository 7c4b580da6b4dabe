import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { FilePreviewer, type FilePreviewerHandle } from '@/components/media/FilePreviewer'
import { KQImage } from '@/components/media/KQImage'
import { Scaffold } from '@/components/Scaffold'
import { closeScreen, type ScreenProps } from '@/core/navigation'
import type { DocumentEntry, MyCertificate } from '@/core/requests/certificates'
import { colors, dimensions, fontWeights, images } from '@/res'
import { WideButtonBar } from '../parts/WideButtonBar'
import { CERTIFICATE_DETAILS, type CertificateDetailsParams } from './certificateDetailsRoute'
import { handleIsCanCommit } from './certificateRules'
import { DocumentForms } from './DocumentForms'
import { useDocumentEntries } from './useDocumentEntries'

function CertificateDetailsScreen({ navigation, route }: ScreenProps<CertificateDetailsParams>) {
  const { isNeedEdit, listItem } = route.params
  return (
    <Scaffold titleBar={{ title: '证书详情', bottomLine: true }}>
      {isNeedEdit ? (
        <EditView certificate={listItem} onDone={() => closeScreen(navigation)} />
      ) : (
        <Documents documents={listItem.credentialsList} />
      )}
    </Scaffold>
  )
}

/** A refused certificate, which can be corrected and handed in again. */
function EditView({ certificate, onDone }: { certificate: MyCertificate; onDone: () => void }) {
  const { credentialsList: refused, auditDesc } = certificate
  const { entries, change, addPhoto, commit, isChanged } = useDocumentEntries(refused)
  return (
    <>
      <ScrollView automaticallyAdjustKeyboardInsets>
        <DocumentForms entries={entries} onChange={change} onPhotoChosen={addPhoto} auditDesc={auditDesc} />
      </ScrollView>
      <WideButtonBar
        text="提交"
        disable={!isChanged || !handleIsCanCommit(entries)}
        onPress={() => commit(certificate, onDone)}
      />
    </>
  )
}

function Documents({ documents }: { documents: DocumentEntry[] }) {
  const previewer = useRef<FilePreviewerHandle>(null)
  return (
    <ScrollView contentContainerStyle={styles.documents}>
      {documents.map(({ credentialsCode, credentialsName: name, credentialsNum, credentialsDate, localPath }) => (
        <View key={credentialsCode}>
          <Text accessibilityRole="header" style={styles.title}>
            {name}
          </Text>
          <Text style={styles.text}>证书编号：{credentialsNum}</Text>
          <Text style={styles.text}>获证时间：{credentialsDate}</Text>
          <Text style={styles.text}>证书照片</Text>
          <KQTouchableOpacity
            activeOpacity={0.8}
            accessibilityLabel="查看证书照片"
            onPress={() => previewer.current?.show({ name, uri: localPath, kind: 'image' })}
          >
            <KQImage
              path={localPath}
              emptySource={images.icPlaceholderBanner}
              resizeMode="contain"
              style={styles.photo}
            />
          </KQTouchableOpacity>
        </View>
      ))}
      <FilePreviewer ref={previewer} />
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  documents: { gap: 28, paddingVertical: 18, paddingHorizontal: dimensions.h },
  title: { marginBottom: 6, fontSize: 17, fontWeight: fontWeights.Semibold, color: colors.title },
  text: { marginTop: 8, fontSize: 15, lineHeight: 22, color: colors.content },
  photo: {
    width: dimensions.cw,
    height: (dimensions.cw * 251) / 335,
    marginTop: 12,
    borderRadius: 8,
    backgroundColor: colors.background,
  },
})

export const STACK_CONFIG = { name: CERTIFICATE_DETAILS, component: CertificateDetailsScreen }
