/*
 * Shows one member of the plan at a time: a row of tabs picks the member, and the card below lists
 * that member's products under each kind of cover. The chosen memberType is the state that ties it
 * together, since the programme, the budget config and the insurance assignment are all looked up
 * by it on each render. The tab row keeps only which group of tabs is visible and reports choices
 * upwards. A pressed product goes to the caller through onSelectProduct.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { InsurancePlanDetail } from '@/core/requests/securityPlan'
import { fontWeights, images } from '@/res'
import type { ProductChoice } from '../changeProduct/changeProductRoute'
import { coverKinds } from '../coverKinds'
import { CARD_WIDTH, DARK_GOLD, reportStyles } from '../report/reportStyles'
import { InsuranceProductView } from './InsuranceProductView'
import { InsuranceProgramHeader } from './InsuranceProgramHeader'
import { memberTabs } from './memberTabs'
import { ProductProgramTag } from './ProductProgramTag'

type SwitchCustomerRoleProps = { plan: InsurancePlanDetail; onSelectProduct: (choice: ProductChoice) => void }

/** The proposed products of each member, one tab for each. */
export function SwitchCustomerRole({ plan, onSelectProduct }: SwitchCustomerRoleProps) {
  const { customerId, insurancePlanId, insuranceProgrammeList: programmes } = plan
  const [selectedType, setSelectedType] = useState('')
  // The state holds a type, not a programme object, so the same member stays chosen when a changed
  // plan arrives, as long as its list still has that type. A type without a match falls back to
  // the first programme, and an empty list leaves nothing to draw.
  const programme = programmes.find(({ memberType }) => memberType === selectedType) ?? programmes[0]
  if (!programme) return null
  const ofMember = ({ memberType }: { memberType: string }) => memberType === programme.memberType
  const config = plan.insuranceConfigList.find(ofMember)
  return (
    <View style={styles.section}>
      <MemberTabs members={programmes} selected={programme} onSelect={setSelectedType} />
      <View style={[reportStyles.card, reportStyles.bottom, programmes.length < 6 && styles.besideTabs, styles.card]}>
        <InsuranceProgramHeader
          familyPremium={plan.familyPremiumBudget}
          insuranceAssign={plan.insuranceAssignList.find(ofMember)}
          insuranceConfig={config}
        />
        {coverKinds.map(({ kind, type, title }) => {
          // Products find their cover by productTypeName being exactly the cover's title. Entries
          // without a product name are dropped, so a cover that has only such entries shows the
          // placeholder text.
          const products = programme.insuranceProductList.filter(
            ({ productTypeName, productName }) => productTypeName === title && productName,
          )
          // The field name is put together from the kind, so each kind in coverKinds needs a
          // matching "…Assure" field. A member without a config gets 0.
          const need = config?.[`${kind}Assure`] ?? 0
          return (
            <View key={kind}>
              <ProductProgramTag
                title={title}
                productType={type}
                assure={products.length > 0 ? need : 0}
                isKid={CHILDREN.includes(programme.memberType)}
              />
              {products.length === 0 && <Text style={styles.none}>暂无匹配产品</Text>}
              {products.map((product, index) => (
                <InsuranceProductView
                  key={`${product.planProgrammeId}_${index}`}
                  {...{ customerId, insurancePlanId, programme, product, onSelectProduct }}
                  assureAmount={need}
                />
              ))}
            </View>
          )
        })}
      </View>
    </View>
  )
}

type Member = { memberType: string; memberTypeName: string }
/**
 * `selected` is compared by identity, so it has to be one of the objects in `members`, not a copy.
 */
type MemberTabsProps = { members: Member[]; selected: Member; onSelect: (memberType: string) => void }

function MemberTabs({ members, selected, onSelect }: MemberTabsProps) {
  const [isExpanded, setIsExpanded] = useState(false)
  const { members: shown, more } = memberTabs(members, isExpanded)
  const turn = () => {
    setIsExpanded(!isExpanded)
    // isExpanded still has its old value here, so the group is worked out from the value being
    // set. Turning also selects the first member of the new group: with eight members, going
    // forward selects the sixth, going back the first.
    onSelect(memberTabs(members, !isExpanded).members[0]?.memberType ?? '')
  }
  const turner = more && <Tab text="..." label={isExpanded ? '前面的成员' : '更多成员'} onPress={turn} />
  return (
    <View role="tablist" style={styles.tabs}>
      {more === 'before' && turner}
      {shown.map((member, index) => (
        <Tab
          key={`${member.memberType}_${index}`}
          text={member.memberTypeName}
          isSelected={member === selected}
          onPress={() => onSelect(member.memberType)}
        />
      ))}
      {more === 'after' && turner}
    </View>
  )
}

type TabProps = { text: string; label?: string; isSelected?: boolean; onPress: () => void }

const Tab = ({ text, label = text, isSelected = false, onPress }: TabProps) => (
  <KQTouchableOpacity
    role="tab"
    aria-selected={isSelected}
    accessibilityLabel={label}
    style={styles.tab}
    onPress={onPress}
  >
    <Image source={isSelected ? images.icVqTabSelected : images.icVqTabNormal} style={styles.tabGround} />
    <Text numberOfLines={1} style={[styles.tabText, isSelected && styles.selectedText]}>
      {text}
    </Text>
  </KQTouchableOpacity>
)

const CHILDREN = ['2', '3', '8', '9']
/**
 * Six tabs fill the card's width. With fewer, the row ends before the card's right edge, and
 * besideTabs rounds the corner that is left bare.
 */
const TAB_WIDTH = CARD_WIDTH / 6
const TAB_HEIGHT = (TAB_WIDTH * 36) / 57

const styles = StyleSheet.create({
  section: { alignItems: 'center' },
  tabs: { flexDirection: 'row', width: CARD_WIDTH },
  tab: { width: TAB_WIDTH, height: TAB_HEIGHT, justifyContent: 'center', alignItems: 'center' },
  tabGround: { position: 'absolute', width: TAB_WIDTH, height: TAB_HEIGHT },
  tabText: { paddingHorizontal: 2, fontSize: 13, color: '#6B7A99' },
  selectedText: { fontWeight: fontWeights.Bold, color: DARK_GOLD },
  besideTabs: { borderTopRightRadius: 12 },
  card: { paddingBottom: 20 },
  none: { paddingVertical: 24, fontSize: 14, textAlign: 'center', color: '#85879A' },
})
