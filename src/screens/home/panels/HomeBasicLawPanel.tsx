/*
 * Shows the month's count of new accounts on a card that opens the rule book's web page. Data
 * takes a detour through the store: loadDetail writes the reply under the user's id, and the
 * component selects the entry of the current user. A detail already stored can thus be shown while
 * a new request runs. The permission decides about the display, not about the request.
 */
import { useNavigation } from '@react-navigation/native'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { AssessmentCard } from '@/components/AssessmentCard'
import { Image, Text } from '@/components/basics'
import { useUserPermission } from '@/components/useUserPermission'
import type { Navigation } from '@/core/navigation'
import { requestAdvancePlanDetail } from '@/core/requests/advisorFigures'
import { PerCodes } from '@/core/session/permissions'
import { useRootSelector } from '@/core/store/hooks'
import { setAdvancePlanDetailById } from '@/core/store/slices/advancePlanDetailById'
import { store } from '@/core/store/store'
import { logger } from '@/platform/logger'
import { trackPromoTrack } from '@/platform/trackers'
import { useEachVisit } from '@/platform/useVisit'
import { colors, dimensions, fontWeights, images } from '@/res'
import { pushToBasicegalWeb } from '@/web/fixedPages'

type HomeBasicLawPanelProps = { visit: number; style?: StyleProp<ViewStyle> }

/** The number of accounts the advisor won this month. The company's rule book rewards them. */
export function HomeBasicLawPanel({ visit, style }: HomeBasicLawPanelProps) {
  const navigation = useNavigation<Navigation>()
  const { visible } = useUserPermission({ perCode: PerCodes.CVJBF })
  // Looked up by the current user id, so after a change of account the former user's figures no
  // longer match.
  const detail = useRootSelector((state) => state.advancePlanDetailById[state.userId])
  // A failure is logged and leaves the stored detail alone, so the card keeps its last figures.
  useEachVisit(visit, () => {
    loadDetail().catch((error) => logger('Home', 'rule book not loaded', error))
  })

  // Without a stored detail there is no card, not even an empty one.
  if (!visible || !detail) return null
  const open = () => {
    // The web page gets PLAN_MONTH, whereas the text on the card names CUR_MONTH; they are
    // separate fields of the reply.
    pushToBasicegalWeb(navigation, { month: detail.PLAN_MONTH })
    trackPromoTrack({ promo_type: '首页顶部banner', promo_title: 'Corvane基本法' })
  }
  return (
    <AssessmentCard
      label="Corvane基本法"
      badge={{ source: images.icBasicLawIng, size: 78 }}
      onPress={open}
      style={style}
    >
      <Image source={images.icBasicLawTitleNew} style={styles.title} />
      <View style={styles.foot}>
        <Text style={styles.text}>
          {detail.CUR_MONTH}月新增账户：<Text style={styles.figure}>{detail.CUSTOMER_NUM}</Text>人
        </Text>
        <View style={styles.pill}>
          <Text style={styles.pillText}>查看详情</Text>
        </View>
      </View>
    </AssessmentCard>
  )
}

async function loadDetail() {
  // Read before the request is awaited: if another user logs in meanwhile, the reply is still
  // filed under the one who asked for it.
  const { userId } = store.getState()
  const detail = await requestAdvancePlanDetail()
  // An empty reply is not stored, so it can't overwrite an earlier detail.
  if (detail) store.dispatch(setAdvancePlanDetailById(userId, detail))
}

const styles = StyleSheet.create({
  title: { width: 173, height: 24, marginTop: 24, marginLeft: 15 },
  foot: {
    position: 'absolute',
    right: 16,
    bottom: 20,
    left: 15,
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
  },
  text: { fontSize: 16, color: colors.title },
  figure: { fontWeight: fontWeights.Bold },
  pill: {
    height: 26,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: dimensions.hair,
    borderColor: colors.grey,
    borderRadius: 13,
  },
  pillText: { fontSize: 13, color: colors.content },
})
