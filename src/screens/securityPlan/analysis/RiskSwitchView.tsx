/*
 * Lets the user switch between three risks and shows, for the chosen one, the explaining
 * paragraphs and the members who need cover. A single index in state drives all of it by picking
 * an entry of the risks table, which supplies the picture, the texts, the amounts to look at and
 * the message for an empty list. The same index goes on to InsuranceDemandView, which picks its
 * layout by it, so both must keep the same order.
 */
import { useState } from 'react'
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { InsurancePlanDetail, MemberInsuranceConfig } from '@/core/requests/securityPlan'
import { colors, fontWeights, images } from '@/res'
import { VQSex } from '@/screens/planning/planningCodes'
import { CARD_WIDTH, DARK_GOLD, reportStyles } from '../report/reportStyles'
import { InsuranceDemandView } from './InsuranceDemandView'
import { accidentTexts, deathTexts, illnessTexts } from './riskTexts'

type RiskSwitchViewProps = { planDetail: InsurancePlanDetail; onLayout?: (event: LayoutChangeEvent) => void }

/** Explains the needed cover for each risk, and shows it member by member. */
export function RiskSwitchView({ planDetail, onLayout }: RiskSwitchViewProps) {
  const [selected, setSelected] = useState(0)
  const { insuranceConfigList, insuranceProgrammeList } = planDetail
  // Type '0' is the customer. Their sex is looked up in the programme list, while the members
  // shown come from the config list; if there is no such entry, the avatars are those for a man.
  const friend = insuranceProgrammeList.find(({ memberType }) => memberType === '0')
  // The index starts at 0 and is set only by tabs made from this same table, so the entry exists.
  // The table is declared further down, which works because it is read during rendering, after the
  // module has run.
  const { texts, needs, emptyText } = risks[selected]!
  // A member is listed as soon as one of the risk's amounts is above 0, and null counts as 0. For
  // illness, a medical need of 0 and a critical need of 300,000 keep the member, while 0 and null
  // drop them.
  const members = insuranceConfigList.filter((config) => needs(config).some((yuan) => (yuan ?? 0) > 0))
  // All the tab pictures stay mounted on top of each other and only their opacity changes, so a
  // switch doesn't wait for the next picture to load. They are positioned absolutely and take no
  // room in the row, which the tabs drawn after them share equally. The index in the members' keys
  // keeps these distinct even if an id repeats.
  return (
    <View onLayout={onLayout} style={styles.section}>
      <View role="tablist" style={styles.tabs}>
        {risks.map(({ name, picture }, index) => (
          <Image key={name} source={picture} style={[styles.picture, index !== selected && styles.hidden]} />
        ))}
        {risks.map(({ name }, index) => (
          <KQTouchableOpacity
            key={name}
            role="tab"
            aria-selected={index === selected}
            style={styles.tab}
            onPress={() => setSelected(index)}
          >
            <Text style={[styles.tabText, index === selected && styles.selectedText]}>{name}</Text>
          </KQTouchableOpacity>
        ))}
      </View>
      <View style={[reportStyles.card, reportStyles.bottom]}>
        <View style={styles.texts}>
          {texts(planDetail).map(({ as, text }, index) =>
            as === 'note' ? (
              <View key={index} style={styles.note}>
                <Text style={styles.noteText}>注：</Text>
                <Text style={[styles.noteText, styles.rest]}>{text}</Text>
              </View>
            ) : (
              <Text key={index} accessibilityRole={as === 'title' ? 'header' : undefined} style={styles[as]}>
                {text}
              </Text>
            ),
          )}
        </View>
        <View style={reportStyles.line} />
        {members.length === 0 && <Text style={styles.empty}>{emptyText}</Text>}
        {members.map((config, index) => (
          <View key={`${config.memberId}_${index}`}>
            {index > 0 && <View style={[reportStyles.line, styles.inset]} />}
            <InsuranceDemandView
              config={config}
              currentIndex={selected}
              customerSex={friend?.memberSex === '0' ? VQSex.lady : VQSex.man}
            />
          </View>
        ))}
      </View>
    </View>
  )
}

/**
 * The position is the meaning of currentIndex. An entry added here needs a layout at the same
 * position in InsuranceDemandView, which would otherwise show the accident figures for it.
 */
const risks = [
  {
    name: '意外风险',
    picture: images.icVqAccidentRisk,
    texts: accidentTexts,
    needs: ({ accidentAssure }: MemberInsuranceConfig) => [accidentAssure],
    emptyText: '暂无意外险需求',
  },
  {
    name: '疾病风险',
    picture: images.icVqDiseaseRisk,
    texts: illnessTexts,
    // Both amounts count because the illness layout shows both; looking at one alone would hide a
    // member who needs only the other.
    needs: ({ medicalAssure, criticalAssure }: MemberInsuranceConfig) => [medicalAssure, criticalAssure],
    emptyText: '暂无医疗险需求',
  },
  {
    name: '身故风险',
    picture: images.icVqDeathRisk,
    texts: deathTexts,
    needs: ({ lifeAssure }: MemberInsuranceConfig) => [lifeAssure],
    emptyText: '暂无寿险需求',
  },
]

/**
 * Keeps the proportion of 690 to 100 at any card width: a card 345 wide gets tabs 50 high.
 */
const TABS_HEIGHT = (CARD_WIDTH * 100) / 690

/**
 * The styles title, text and figures are looked up by the kind of a paragraph, so their names must
 * stay equal to those in RiskText. Notes are drawn separately with two texts in a row.
 */
const styles = StyleSheet.create({
  section: { marginTop: 24 },
  tabs: { flexDirection: 'row', alignSelf: 'center', width: CARD_WIDTH, height: TABS_HEIGHT },
  picture: { position: 'absolute', width: CARD_WIDTH, height: TABS_HEIGHT },
  hidden: { opacity: 0 },
  tab: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  tabText: { fontSize: 15, color: '#6B7A99' },
  selectedText: { fontWeight: fontWeights.Bold, color: DARK_GOLD },
  texts: { gap: 6, paddingVertical: 18, paddingHorizontal: 16 },
  title: { marginTop: 4, fontSize: 16, lineHeight: 24, fontWeight: fontWeights.Semibold, color: colors.title },
  text: { fontSize: 14, lineHeight: 22, color: colors.content },
  figures: {
    fontSize: 14,
    lineHeight: 22,
    fontWeight: fontWeights.Semibold,
    color: DARK_GOLD,
    fontVariant: ['tabular-nums'],
  },
  note: { flexDirection: 'row' },
  noteText: { fontSize: 12, lineHeight: 18, color: colors.contentLight },
  rest: { flex: 1 },
  inset: { marginHorizontal: 20 },
  empty: { paddingVertical: 40, fontSize: 18, textAlign: 'center', color: colors.contentLight },
})
