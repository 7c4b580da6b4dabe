import { ScrollView } from '@/components/basics'
import { Scaffold } from '@/components/Scaffold'
import { replaceToScreen, returnToScreen, type ScreenProps } from '@/core/navigation'
import { WideButtonBar } from '../parts/WideButtonBar'
import { handleIsCanCommit, initUploadParams, isAllOnFile } from './certificateRules'
import { CERTIFICATE_UP_LOAD, type CertificateUpLoadParams } from './certificateUpLoadRoute'
import { DocumentForms } from './DocumentForms'
import { QUALIFICATION_CERTIFICATE } from './qualificationCertificateRoute'
import { useDocumentEntries } from './useDocumentEntries'

/** The form for a new certificate. */
function CertificateUpLoadScreen({ navigation, route }: ScreenProps<CertificateUpLoadParams>) {
  const { level2List: certificate } = route.params
  const { entries, change, addPhoto, commit } = useDocumentEntries(initUploadParams(certificate))
  const leave = () => {
    const isOverviewOpen = navigation.getState().routes.some(({ name }) => name === QUALIFICATION_CERTIFICATE)
    // In both cases the back key doesn't return to this form.
    const show = isOverviewOpen ? returnToScreen : replaceToScreen
    show(navigation, QUALIFICATION_CERTIFICATE)
  }
  return (
    <Scaffold titleBar={{ title: '资格证书', bottomLine: true }}>
      <ScrollView automaticallyAdjustKeyboardInsets>
        <DocumentForms entries={entries} onChange={change} onPhotoChosen={addPhoto} />
      </ScrollView>
      {!isAllOnFile(entries) && (
        <WideButtonBar text="提交" disable={!handleIsCanCommit(entries)} onPress={() => commit(certificate, leave)} />
      )}
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: CERTIFICATE_UP_LOAD, component: CertificateUpLoadScreen }
