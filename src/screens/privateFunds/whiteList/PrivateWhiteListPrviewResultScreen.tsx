/*
 * Shows the outcome of an audit as a picture, a coloured heading, a text and one button. The
 * status arrives whole in the route params and nothing is requested here, so the screen shows what
 * its opener knew. faceOf turns the status into what is drawn, while the component picks the
 * button and the way out. The title bar's back press and the "我知道了" button share one handler, so
 * both lead to the same place.
 */
import { StyleSheet } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQButton } from '@/components/KQButton'
import { Scaffold } from '@/components/Scaffold'
import { appBackToMainScreen } from '@/core/appNavigation'
import { closeScreen, type ScreenProps } from '@/core/navigation'
import { PrivateWhiteListStateCode } from '@/core/requests/whiteList'
import { formatDate } from '@/platform/dates'
import { colors, fontWeights, images } from '@/res'
import {
  PRIVATE_WHITE_LIST_PRVIEW_RESULT,
  type PrivateWhiteListPrviewResultParams,
  replaceToPrivateWhiteListUploadCertificateScreen,
} from './whiteListRoute'

/** The state of the advisor's application. */
export function Screen({ navigation, route }: ScreenProps<PrivateWhiteListPrviewResultParams>) {
  // A missing flag counts as false. The remaining fields are the status itself, in the shape that
  // faceOf takes.
  const { isFromApplication = false, ...status } = route.params
  const leave = () => {
    // The upload screen opens this one without the flag, so leaving goes to the main screen
    // instead of back to the form that was just sent.
    if (!isFromApplication) appBackToMainScreen()
    else closeScreen(navigation)
  }
  const { picture, heading, color, text } = faceOf(status)
  // Approval is also needed for the layout: its heading gets a top margin of -18 in place of 16,
  // which lifts it 34 points, onto the lower edge of the picture.
  const isApproved = status.state === PrivateWhiteListStateCode.Approved
  const hasFailed = status.state === PrivateWhiteListStateCode.AuditFailed
  return (
    <Scaffold
      useScrollViewAsBody
      titleBar={{ title: '审核结果', bottomLine: true, onBackPress: leave }}
      scrollView={{ contentContainerStyle: styles.page }}
    >
      <Image source={picture} />
      <Text accessibilityRole="header" style={[styles.heading, isApproved && styles.overPicture, { color }]}>
        {heading}
      </Text>
      <Text style={styles.text}>{text}</Text>
      {hasFailed ? (
        <KQButton
          hollow
          size="none"
          text="重新提交"
          style={styles.button}
          onPress={() => replaceToPrivateWhiteListUploadCertificateScreen(navigation)}
        />
      ) : (
        <KQButton hollow size="none" text="我知道了" style={styles.button} onPress={leave} />
      )}
    </Scaffold>
  )
}

/**
 * Approved and failed are the only states singled out. Any other one, such as the PassTest that
 * the upload screen passes after sending, ends in the "under review" face at the bottom.
 */
function faceOf({ state, auditDesc, approvedDate }: PrivateWhiteListPrviewResultParams) {
  if (state === PrivateWhiteListStateCode.Approved) {
    return {
      picture: images.icPrivateApproved,
      heading: `${formatDate(approvedDate)}正式通过审核`,
      color: colors.title,
      text: '您已通过私募白名单考试\n马上去进行业务推广吧',
    }
  }
  if (state === PrivateWhiteListStateCode.AuditFailed) {
    // Only null or undefined brings up the default reason; an empty description is shown as it is.
    const text = auditDesc ?? '失败原因：照片拍摄不清晰'
    return { picture: images.icPerviewFail, heading: '审核失败', color: '#E94543', text }
  }
  const text = '您的申请将在2个工作日内审核完成反馈'
  return { picture: images.icPerviewProcess, heading: '申请审核中', color: '#FFB842', text }
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingTop: 48, paddingBottom: 32 },
  heading: { marginTop: 16, fontSize: 20, fontWeight: fontWeights.Semibold },
  overPicture: { marginTop: -18 },
  text: {
    marginTop: 12,
    marginHorizontal: 32,
    fontSize: 15,
    lineHeight: 24,
    fontWeight: fontWeights.Semibold,
    textAlign: 'center',
    color: colors.content,
  },
  button: { width: 200, height: 44, marginTop: 40, borderRadius: 22 },
})

export const STACK_CONFIG = { name: PRIVATE_WHITE_LIST_PRVIEW_RESULT, component: Screen }
