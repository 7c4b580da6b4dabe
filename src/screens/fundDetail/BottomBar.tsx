/*
 * Shows a bar with a share button and, for users with `hasNeritaAuth`, a diagnosis button. The
 * address of the diagnosis is loaded ahead of the touch and read when the button is pressed.
 * Sharing builds its page from the fund's detail, the yearly ratio, the user's promo code and the
 * configured site, then hands it to the share sheet through a ref.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { ShareModal, type ShareModalHandle } from '@/components/dialogs/ShareModal'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { Navigation } from '@/core/navigation'
import { type FundDetailRecord, requestPublicAnalysisIndex, useQuerySingleFundYearRatio } from '@/core/requests/funds'
import { useHealthClinic } from '@/core/requests/healthClinic'
import { useLogin, useRootSelector } from '@/core/store/hooks'
import { useLoad } from '@/core/useLoad'
import { colors, dimensions, fontWeights } from '@/res'
import { pushToWechatFundDetail } from '@/web/fixedPages'
import { openShareSheet } from '@/web/shareWebpage'
import { fundShare, fundStateOf } from './fundDetailRules'

type BottomBarProps = { detail: FundDetailRecord; fundCode: string; fundName: string; navigation: Navigation }

/** Buttons for a diagnosis of the fund by the partner and for sharing it. */
export function BottomBar({ detail, fundCode, fundName, navigation }: BottomBarProps) {
  const shareSheet = useRef<ShareModalHandle>(null)
  const { hasNeritaAuth } = useHealthClinic()
  // The second argument follows the permission and the fund: the code for users who have the
  // button, null for the others.
  const analysis = useLoad(() => requestPublicAnalysisIndex({ productCode: fundCode }), hasNeritaAuth ? fundCode : null)
  const site = useRootSelector((state) => state.domains.zirivuDomain)
  // Falls back to an empty string without user information or a code, so `fundShare` gets a string
  // either way.
  const promoCode = useLogin().userInfo?.promoCode ?? ''
  // The last argument is true only for funds in the 'ordinary' state. `share` takes the ratio as
  // it stands at the touch and doesn't wait for it.
  const { data: yearRatio } = useQuerySingleFundYearRatio(fundCode, fundStateOf(detail) === 'ordinary')

  const share = () => {
    const page = fundShare({ detail, fundCode, fundName, yearRatio, promoCode, site })
    openShareSheet(shareSheet.current, page, { reportTitle: null })
  }
  const openAnalysis = () => {
    // Without an address this says that the network is busy; the next touch may find one.
    pushToWechatFundDetail(navigation, { url: analysis.data, proudctName: fundName })
    // Only a failed load is started again; touches during a running load don't add requests.
    if (analysis.type === 'error') void analysis.load()
  }
  return (
    <View style={styles.bar}>
      {hasNeritaAuth && <Button text="诊断基金" onPress={openAnalysis} />}
      <Button text="马上分享" onPress={share} />
      <ShareModal ref={shareSheet} />
    </View>
  )
}

/**
 * Buttons split the bar evenly, so the share button fills it when it is alone.
 */
const Button = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <KQTouchableOpacity activeOpacity={0.8} style={styles.button} onPress={onPress}>
    <Text style={styles.text}>{text}</Text>
  </KQTouchableOpacity>
)

/**
 * The gap of 1 lets the white background show as a thin line between the gold buttons.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: 1,
    paddingBottom: dimensions.insetsBottom,
    backgroundColor: colors.white,
  },
  button: { flex: 1, height: 44, justifyContent: 'center', alignItems: 'center', backgroundColor: colors.gold },
  text: { fontSize: 16, fontWeight: fontWeights.Bold, color: colors.white },
})
