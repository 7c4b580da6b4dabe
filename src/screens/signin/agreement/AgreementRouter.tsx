/*
 * Draws the first step of signing: what is about to be signed, the consent box, and the buttons to
 * go on or to leave. It keeps no state of its own. The consent comes in as a prop and each press
 * is reported to the parent, which can therefore also set or clear it from outside, as
 * OnlineAgreementScreen does from its notice and when signing starts again.
 */
import { StyleSheet, View } from 'react-native'
import { Image, ScrollView, Text } from '@/components/basics'
import { KQButton } from '@/components/KQButton'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { NeedSignAgree } from '@/core/requests/agreements'
import { colors, fontWeights, images } from '@/res'
import { AgreementType } from './agreementPageRoute'

/**
 * onConsentChange receives the new value, not a signal to toggle. onAgreeContentPress names which
 * of the two service agreements to open, and works before consent is given, so the advisor can
 * read them first.
 */
type Props = {
  needSignAgree: NeedSignAgree
  isConsentGiven: boolean
  onConsentChange: (isGiven: boolean) => void
  onAgreenPress: () => void
  onAgreeContentPress: (agreementType: AgreementType) => void
  onLeavePress: () => void
}

/** Explains signing with a certificate, and asks for the advisor's consent. */
export function AgreementRouter({
  needSignAgree: { isNeedSignJujianAgree, isNeedSignTeamMngAgree },
  isConsentGiven,
  onConsentChange,
  onAgreenPress,
  onAgreeContentPress,
  onLeavePress,
}: Props) {
  // The sentence names just the agreements that are due, and the separator appears only when both
  // are. The box is 20 points wide, and a hitSlop of 12 on each side makes 44 points to press. The
  // button stays disabled until the consent is given.
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Text style={styles.heading}>协议签订须知</Text>
      <Text style={styles.text}>
        您即将签署
        {isNeedSignJujianAgree && <Text style={styles.name}>《理财师居间协议》</Text>}
        {isNeedSignJujianAgree && isNeedSignTeamMngAgree && '、'}
        {isNeedSignTeamMngAgree && <Text style={styles.name}>《财富工作室协议》</Text>}
        ，在签署前需要您授权MorlenTavric基金销售有限公司及联合合作伙伴代您申请使用数字证书，并认可电子签名签署的文件具有法律效力。
      </Text>
      <Text style={styles.text}>您通过网络页面点击确认并加盖您的数字证书，即表示您接受协议或合同的全部约定内容。</Text>
      <View style={styles.consent}>
        <KQTouchableOpacity
          wait={0}
          onPress={() => onConsentChange(!isConsentGiven)}
          style={styles.box}
          hitSlop={12}
          role="checkbox"
          accessibilityLabel="同意授权"
          aria-checked={isConsentGiven}
        >
          {isConsentGiven ? <Image source={images.icChecked} style={styles.mark} /> : <View style={styles.ring} />}
        </KQTouchableOpacity>
        <Text style={styles.consentText}>
          勾选后，点击按钮即同意{' '}
          <Text style={styles.link} onPress={() => onAgreeContentPress(AgreementType.ElectronicAgree)}>
            《电子签名服务协议》
          </Text>{' '}
          <Text style={styles.link} onPress={() => onAgreeContentPress(AgreementType.NumAgree)}>
            《数字证书服务协议》
          </Text>
          并确认授权
        </Text>
      </View>
      <KQButton text="同意授权并继续" size="none" disable={!isConsentGiven} onPress={onAgreenPress} />
      <KQTouchableOpacity style={styles.leave} onPress={onLeavePress}>
        <Text style={styles.leaveText}>我再想想</Text>
      </KQTouchableOpacity>
    </ScrollView>
  )
}

/**
 * The ring is 18 points with a margin of 1, which makes the same 20 points as the checked mark, so
 * nothing moves when the box is toggled.
 */
const styles = StyleSheet.create({
  content: { padding: 20 },
  heading: { marginBottom: 8, color: colors.title, fontSize: 20, fontWeight: fontWeights.Semibold },
  text: { marginTop: 12, color: colors.content, fontSize: 15, lineHeight: 26 },
  name: { color: colors.title, fontWeight: fontWeights.Semibold },
  consent: { flexDirection: 'row', marginTop: 40, marginBottom: 24 },
  box: { width: 20, height: 20, marginRight: 8 },
  mark: { width: 20, height: 20 },
  ring: { width: 18, height: 18, margin: 1, borderRadius: 9, borderWidth: 1, borderColor: colors.grey },
  consentText: { flex: 1, color: colors.content, fontSize: 13, lineHeight: 20 },
  link: { color: colors.primary },
  leave: { padding: 20, alignSelf: 'center' },
  leaveText: { color: colors.content, fontSize: 15 },
})
