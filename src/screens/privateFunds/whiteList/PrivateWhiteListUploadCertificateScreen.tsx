/*
 * Takes the user through the paper form: preview the blank form, choose a photo of the completed
 * one and send it. The path of the form is loaded first, and StatefulContainer switches on the
 * state of that load, with a retry on error. The chosen photo's address is the one piece of local
 * state; it decides between placeholder and picture and enables the submit button. After a
 * successful upload the result screen is pushed.
 */
import { useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { Image, ScrollView, Text } from '@/components/basics'
import { PhotoActionSheet, type PhotoActionSheetHandle } from '@/components/dialogs/PhotoActionSheet'
import { KQButton } from '@/components/KQButton'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { AutoSizeFastImage } from '@/components/media/AutoSizeFastImage'
import { SafeAreaBottom } from '@/components/SafeAreaBottom'
import { Scaffold } from '@/components/Scaffold'
import { serverUrl } from '@/components/serverUrl'
import type { ScreenProps } from '@/core/navigation'
import { PrivateWhiteListStateCode, requestPrivateWhiteListTestDownloadCertificate } from '@/core/requests/whiteList'
import { useRootSelector } from '@/core/store/hooks'
import { useLoad } from '@/core/useLoad'
import { useSend } from '@/core/useSend'
import { previewInHost } from '@/platform/host'
import { colors, dimensions, images } from '@/res'
import { uploadApplication } from './uploadApplication'
import { PRIVATE_WHITE_LIST_UPLOAD_CERTIFICATE, pushToPrivateWhiteListPrviewResultScreen } from './whiteListRoute'

/** The application on paper: to download, fill in, photograph and send back. */
export function Screen({ navigation }: ScreenProps) {
  const { type, data, load } = useLoad(requestPrivateWhiteListTestDownloadCertificate)
  // The form's path is relative, so it is joined with this domain when the button is pressed.
  // Reading it through the selector keeps it current if the store changes.
  const domain = useRootSelector((state) => state.domains.ovlDomain)
  // An empty string means that no photo is chosen yet, which also keeps the submit button
  // disabled.
  const [photo, setPhoto] = useState('')
  const send = useSend(photo)
  // The sheet is mounted through Scaffold's `modals` and opened by this handle. Before it is
  // mounted the handle is null, and a press does nothing.
  const sheet = useRef<PhotoActionSheetHandle>(null)

  const download = () => {
    // The host shows the form, or says why it can't.
    previewInHost(serverUrl(data?.fileRelativePath ?? '', domain))
  }
  const choosePhoto = () =>
    sheet.current?.show({ title: '上传图片', options: { cropping: false }, onPhotoSlected: setPhoto })
  // The last function opens the result with PassTest. That is neither Approved nor AuditFailed, so
  // the screen shows the application as under review without asking the server.
  const submit = () =>
    send(
      '正在上传照片...',
      () => uploadApplication(photo),
      () => pushToPrivateWhiteListPrviewResultScreen(navigation, { state: PrivateWhiteListStateCode.PassTest }),
    )
  // The key on the picture is the photo's address: choosing another photo mounts a new image, so
  // no size measured for the earlier one carries over.
  return (
    <Scaffold titleBar={{ title: '上传申请书', bottomLine: true }} modals={<PhotoActionSheet ref={sheet} />}>
      <StatefulContainer type={type} onErrorPress={load}>
        <ScrollView contentContainerStyle={styles.page}>
          <Text style={styles.text}>{INSTRUCTION.join('\n')}</Text>
          <KQButton hollow size="none" text="下载申请书" style={styles.download} onPress={download} />
          <KQTouchableOpacity activeOpacity={0.8} aria-label="上传图片" onPress={choosePhoto}>
            {photo ? (
              <AutoSizeFastImage key={photo} source={{ uri: photo }} width={WIDTH} defaultHeight={NO_PHOTO_HEIGHT} />
            ) : (
              <Image source={images.icPhotoAdd} style={styles.noPhoto} />
            )}
          </KQTouchableOpacity>
        </ScrollView>
        <SafeAreaBottom>
          <KQButton text="提交审核" disable={!photo} style={styles.submit} onPress={submit} />
        </SafeAreaBottom>
      </StatefulContainer>
    </Scaffold>
  )
}

/**
 * Each entry becomes a line of its own, as they are joined with line breaks.
 */
const INSTRUCTION = ['请先下载', ' 《私募推介白名单申请书及合规从业承诺书》', ' 填写资料后，再拍照上传']

/**
 * Leaves 40 points on each side, as the page centres its children: a screen 390 wide gives 310.
 */
const WIDTH = dimensions.sw - 80
/**
 * Keeps the placeholder at 270 to 170, so a width of 310 gives a height of about 195. A chosen
 * photo gets the same value as its default height, which limits the jump when it takes the
 * placeholder's place.
 */
const NO_PHOTO_HEIGHT = (WIDTH * 170) / 270

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingTop: 32, paddingBottom: 24 },
  text: { paddingHorizontal: 16, fontSize: 15, lineHeight: 26, textAlign: 'center', color: colors.content },
  download: { width: 160, height: 40, marginTop: 20, marginBottom: 32, borderRadius: 20 },
  noPhoto: { width: WIDTH, height: NO_PHOTO_HEIGHT },
  submit: { marginVertical: 12, borderRadius: 24 },
})

export const STACK_CONFIG = { name: PRIVATE_WHITE_LIST_UPLOAD_CERTIFICATE, component: Screen }
