/*
 * Shows the leader, the studio's figures and a card with the plan of the month. Studio and plan
 * are loaded by separate requests: the studio decides whether the page appears, while the plan
 * fills or fails inside its own card. The studio's answer is reshaped once into `figures`, which
 * feeds the panel here and travels on to the detail screen. The card opens the studio's web page.
 */
import { StyleSheet, View } from 'react-native'
import { Image, ScrollView, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { KQImage } from '@/components/media/KQImage'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { requestPlanInfo, requestStudioInfo, type TeamPlanInfo } from '@/core/requests/partnerStudio'
import { useLoad } from '@/core/useLoad'
import { readDate } from '@/platform/dates'
import { useNow } from '@/platform/useNow'
import { colors, dimensions, fontWeights, images, texts } from '@/res'
import { pushToPartnerStudioWeb } from '@/web/fixedPages'
import { PARTNER_STUDIO, pushToPartnerStudioDetailScreen } from './partnerStudioRoute'
import { StudioFigures } from './StudioFigures'

/** The studio of an advisor who leads others. */
function PartnerStudioScreen({ navigation }: ScreenProps) {
  const { type, data: studio, load } = useLoad(requestStudioInfo)
  // Held apart from the studio's state, so that a plan that fails leaves the rest of the page
  // usable.
  const plan = useLoad(requestPlanInfo)
  const loadAgain = () => {
    void load()
    // A plan that has arrived or is still on its way is not requested again; one that failed is
    // retried together with the studio.
    if (plan.type === 'error') void plan.load()
  }
  // Translates the server's field names into the shape that `StudioFigures` and the detail screen
  // expect. It stays undefined until the studio is there, which is why the page below tests for it
  // too.
  const figures = studio && {
    total: studio.MNG_TOTAL,
    investNum: studio.INVEST_NUM,
    stockNum: studio.STOCK_NUM,
    teamRetentionRate: studio.TEAM_RETENTION_RATE,
  }
  // The dark ground is set only once there is a studio, so the loading and error states keep the
  // usual one. If the plan fails, its message is a button inside the card's button: the inner one
  // takes the touch and loads the plan again instead of opening the web page. The pictures come
  // before the texts in each block because later siblings are drawn on top.
  return (
    <Scaffold titleBar={{ title: '工作室', bottomLine: true }} safeAreaStyle={studio && styles.ground}>
      <StatefulContainer type={type} onErrorPress={loadAgain}>
        {studio && figures && (
          <ScrollView>
            <View style={styles.top}>
              <Image source={images.bgPartnerTop} style={styles.topGround} />
              <View style={styles.leader}>
                <KQImage path={studio.HEAD_PIC} style={styles.avatar} />
                <View style={styles.names}>
                  <Text numberOfLines={1} style={styles.name}>
                    {studio.USER_CNAME}
                  </Text>
                  <Text numberOfLines={2} style={styles.team}>
                    {studio.TEAM_NAME.replaceAll(',', '/')}
                  </Text>
                </View>
              </View>
              <View style={styles.figures}>
                <StudioFigures
                  studio={figures}
                  onDetailPress={() => pushToPartnerStudioDetailScreen(navigation, figures)}
                />
              </View>
            </View>
            <View style={styles.rest}>
              <Image source={images.bgPartnerMiddle} style={styles.middleGround} />
              <Image source={images.bgPartnerBottom} style={styles.bottomGround} />
              <KQTouchableOpacity style={styles.plan} onPress={() => pushToPartnerStudioWeb(navigation)}>
                <Image source={images.bgStudioPartner} style={styles.planGround} />
                {plan.data && <MonthPlan plan={plan.data} />}
                {plan.type === 'error' && (
                  <KQTouchableOpacity activeOpacity={0.6} style={styles.planTexts} onPress={() => void plan.load()}>
                    <Text style={styles.planText}>{texts.networkErrorToReload}</Text>
                  </KQTouchableOpacity>
                )}
              </KQTouchableOpacity>
              <Image source={images.bgPartnerTitle} style={styles.title} />
            </View>
          </ScrollView>
        )}
      </StatefulContainer>
    </Scaffold>
  )
}

/**
 * The plan's figures as they lie on the card; a count that is null is shown as 0.
 */
function MonthPlan({ plan }: { plan: TeamPlanInfo }) {
  const now = useNow()
  // Cuts the date to year and month and adds the first day, so '2030-03' and '2030-03-15' both
  // become '2030-03-01'. `getMonth` counts from 0, hence 2 + 1 = 3 for March. If no date can be
  // read, the current month is named instead.
  const month = (readDate(`${plan.PLAN_MONTH.slice(0, 7)}-01`) ?? now).getMonth() + 1
  return (
    <View style={styles.planTexts}>
      <View style={styles.planFigures}>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.planText}>
          团队{month}月总共新增好友：<Text style={styles.planFigure}>{plan.CUSTOMER_NUM ?? 0}</Text>人
        </Text>
        <Text style={styles.planText}>活跃理财师：{plan.LIVE_MNG_TOTAL ?? 0}人</Text>
      </View>
      <Text style={styles.planButton}>查看详情</Text>
    </View>
  )
}

/**
 * On a screen 375 wide this is 260. The leader takes 48% of it and the figures 50%, so changing
 * one share means checking the other.
 */
const TOP = (dimensions.sw * 260) / 375
/**
 * The card's height follows the content width, as its picture does. The texts start at 46% of it
 * and end at 94%.
 */
const PLAN = (dimensions.cw * 372) / 675

/**
 * `rest` is at least as high as what the screen has left below the top part and the bars. Without
 * that, `bottomGround`, which clings to its lower edge, would end above the foot of the screen
 * when there is little content.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: '#313345' },
  top: { width: dimensions.sw, height: TOP },
  topGround: { position: 'absolute', width: dimensions.sw, height: TOP },
  leader: { flexDirection: 'row', alignItems: 'center', gap: 14, height: TOP * 0.48, paddingHorizontal: 24 },
  avatar: { width: 60, height: 60, borderRadius: 30 },
  names: { flex: 1, gap: 4 },
  name: { fontSize: 20, fontWeight: fontWeights.Semibold, color: colors.white },
  team: { fontSize: 13, lineHeight: 18, color: 'rgba(255, 255, 255, 0.75)' },
  figures: { height: TOP * 0.5, paddingHorizontal: 28, paddingBottom: 8 },
  rest: { minHeight: dimensions.sh - TOP - dimensions.topBarsHeight, paddingTop: 28, paddingBottom: 32 },
  middleGround: { position: 'absolute', top: 0, width: dimensions.sw, height: (dimensions.sw * 240) / 375 },
  bottomGround: { position: 'absolute', bottom: 0, width: dimensions.sw, height: (dimensions.sw * 180) / 375 },
  plan: { width: dimensions.cw, height: PLAN, marginHorizontal: dimensions.h },
  planGround: { position: 'absolute', width: dimensions.cw, height: PLAN },
  planTexts: {
    position: 'absolute',
    top: PLAN * 0.46,
    right: 24,
    left: 24,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: PLAN * 0.48,
  },
  planFigures: { flex: 1, gap: 6 },
  planText: { fontSize: 14, color: colors.content },
  planFigure: { fontSize: 24, fontWeight: fontWeights.Semibold, color: colors.title },
  planButton: {
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderRadius: 17,
    overflow: 'hidden',
    fontSize: 13,
    color: colors.white,
    backgroundColor: colors.primary,
  },
  title: {
    alignSelf: 'center',
    width: dimensions.sw / 2,
    height: (dimensions.sw * 24) / 376,
    marginTop: 50,
  },
})

export const STACK_CONFIG = { name: PARTNER_STUDIO, component: PartnerStudioScreen }
