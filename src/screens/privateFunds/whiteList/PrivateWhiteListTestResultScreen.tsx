/*
 * Shows the score of a finished exam and offers the next step, which depends on the result. A pass
 * leads on to uploading the application. A fail leads back to the entry for another attempt, or to
 * the wrong answers, for which the paper in the route params is handed on. Score and result are
 * both taken from the params; nothing is calculated here.
 */
import { StyleSheet } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQButton } from '@/components/KQButton'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { colors, fontWeights, images } from '@/res'
import {
  navigateToPrivateWhiteListEnterScreen,
  PRIVATE_WHITE_LIST_TEST_RESULT,
  type PrivateWhiteListTestResultParams,
  pushToPrivateWhiteListCheckWorngQuestionsScreen,
  pushToPrivateWhiteListUploadCertificateScreen,
} from './whiteListRoute'

export function Screen({ navigation, route }: ScreenProps<PrivateWhiteListTestResultParams>) {
  // The params stay in one object because they are a union: `data` exists only beside 'unPass'.
  // The test of params.testResult around the buttons narrows the type, so that params.data can be
  // read in the failing branch.
  const { params } = route
  const hasPassed = params.testResult === 'pass'
  // After a fail, the title bar's back press does the same as the "重新考试" button, so neither shows
  // the finished exam again. After a pass no handler is given, and the back press is left to
  // Scaffold.
  const tryAgain = () => navigateToPrivateWhiteListEnterScreen(navigation)
  return (
    <Scaffold
      useScrollViewAsBody
      titleBar={{ title: '考试结果', bottomLine: true, onBackPress: hasPassed ? undefined : tryAgain }}
      scrollView={{ contentContainerStyle: styles.page }}
    >
      <Image source={hasPassed ? images.iconPrivateWhiteListPassTest : images.iconPrivateWhiteListUnPassTest} />
      <Text accessibilityRole="header" style={styles.heading}>
        {hasPassed ? '恭喜你已通过考试' : '很遗憾，你暂未通过考试'}
      </Text>
      <Text style={styles.score}>
        考试成绩：<Text style={styles.points}>{params.score}</Text>分
      </Text>
      <Text style={styles.text}>
        {hasPassed
          ? '通过考试后，请下载“私募推介白名单”申请书填写完成后，拍照并上传。申请书审核通过后，可进行业务推广。'
          : '你可以登录Tavric商学APP学习“私募白名单”相关 课程，加强学习有助于你快速通过考试哦~'}
      </Text>
      {params.testResult === 'pass' ? (
        <KQButton
          text="上传资料"
          style={styles.button}
          onPress={() => pushToPrivateWhiteListUploadCertificateScreen(navigation)}
        />
      ) : (
        <>
          <KQButton text="重新考试" style={styles.button} onPress={tryAgain} />
          <KQButton
            hollow
            text="查看错题"
            style={styles.secondButton}
            onPress={() => pushToPrivateWhiteListCheckWorngQuestionsScreen(navigation, { data: params.data })}
          />
        </>
      )}
    </Scaffold>
  )
}

/**
 * The points are a Text nested in the score's Text, so they sit in the same line of text and
 * override just its size, weight and colour.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingTop: 40, paddingBottom: 32 },
  heading: { marginTop: 24, fontSize: 20, fontWeight: fontWeights.Semibold, color: colors.title },
  score: { marginTop: 12, fontSize: 15, color: colors.content },
  points: { fontSize: 20, fontWeight: fontWeights.Semibold, color: colors.primary },
  text: {
    marginTop: 16,
    marginHorizontal: 32,
    fontSize: 14,
    lineHeight: 22,
    textAlign: 'center',
    color: colors.contentLight,
  },
  button: { marginTop: 40, borderRadius: 24 },
  secondButton: { marginTop: 16, borderRadius: 24 },
})

export const STACK_CONFIG = { name: PRIVATE_WHITE_LIST_TEST_RESULT, component: Screen }
