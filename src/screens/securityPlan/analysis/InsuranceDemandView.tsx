/*
 * Draws one member's row for one risk, with an avatar on the left and the figures of that risk
 * beside it. An index picks one of three layouts, which take the same config and name and are put
 * together from the same small pieces. The amounts come ready in the config and go through one
 * shared formatter, so no cover or gap is calculated here. Only the avatar depends on the
 * customer's sex.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import type { MemberInsuranceConfig } from '@/core/requests/securityPlan'
import { formatRealHighAMount } from '@/platform/formatters'
import { colors, fontWeights, images } from '@/res'
import { VQSex } from '@/screens/planning/planningCodes'
import { generateFamilyMemberRoleWidthType, getFamilyMemberExtraInfo } from '@/screens/planning/widgets/familyMembers'
import { shareText } from '../report/figures'
import { DARK_GOLD, reportStyles } from '../report/reportStyles'

type InsuranceDemandViewProps = {
  config: MemberInsuranceConfig
  /** 0 accident, 1 illness, 2 death. */
  currentIndex: number
  /**
   * The sex of the customer, not of the member in the config; the avatar lookup needs it for every
   * member.
   */
  customerSex: VQSex
}

/** A member's needed cover, existing cover and gap for one risk. */
export function InsuranceDemandView({ config, currentIndex, customerSex }: InsuranceDemandViewProps) {
  const { memberType, memberName, memberTypeName } = config
  // The order must match the tabs that supply the index. An index outside 0 to 2 falls back to the
  // accident layout.
  const Needs = [AccidentNeeds, IllnessNeeds, DeathNeeds][currentIndex] ?? AccidentNeeds
  // The member of type '0' appears under their own name, the others under the name of their member
  // type.
  return (
    <View style={styles.row}>
      <Image source={avatarOf(memberType, customerSex)} style={styles.avatar} />
      <View style={styles.content}>
        <Needs config={config} name={memberType === '0' ? memberName : memberTypeName} />
      </View>
    </View>
  )
}

function avatarOf(memberType: string, sex: VQSex) {
  // Number('') is 0, so without this check a member with an empty type would get the role of type
  // '0'.
  const role = memberType ? generateFamilyMemberRoleWidthType(Number(memberType)) : undefined
  // Compared with undefined and not just tested for truth, so that a role with a falsy value such
  // as 0 would still reach its own avatar.
  if (role === undefined) return images.icDogAvatar
  // Any sex other than lady counts as man. A role without extra info leaves the source undefined,
  // and the row then keeps the avatar's space but shows no picture.
  return getFamilyMemberExtraInfo({ customerGender: sex === VQSex.lady ? 'lady' : 'man', role })?.avatar
}

type NeedsProps = { config: MemberInsuranceConfig; name: string }
const show = formatRealHighAMount

/**
 * The gap is read from the config and not subtracted here, so the three figures agree only as far
 * as the plan's data does.
 */
const AccidentNeeds = ({ config, name }: NeedsProps) => (
  <Sides>
    <View style={styles.side}>
      <Name text={name} />
      <Item label="所需保额 " value={show(config.accidentAssure)} />
    </View>
    <View style={styles.rightSide}>
      <Item label="已有保障：" value={show(config.existsAccidentAssure)} />
      <Item label="保障缺口：" value={show(config.accidentOutInsuranceGap)} />
    </View>
  </Sides>
)

/**
 * Two needs stand one below the other, medical cover first and critical illness second. The
 * formula line repeats the wording above it in figures and in the same order: treatment, minus
 * what social insurance pays, plus lost income. Amounts of 500,000, 150,000 and 200,000 with a
 * need of 550,000 read 55万= 50万 - 15万 + 20万. The left side is criticalAssure itself, not a sum
 * made here.
 */
const IllnessNeeds = ({ config, name }: NeedsProps) => (
  <>
    <Name text={name} />
    <Item isColumn label="医疗险需求" value={show(config.medicalAssure)} />
    <Sides>
      <Item isColumn label="已有保障" value={show(config.existsMedicalAssure)} />
      <Item label="保障缺口 " value={show(config.medicalOutInsuranceGap)} />
    </Sides>
    <View style={[reportStyles.line, styles.line]} />
    <View style={styles.item}>
      <Text style={[styles.label, styles.columnLabel]}>重疾险需求</Text>
      <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.label, styles.rest]}>
        治疗康复-医保报销+收入补偿
      </Text>
    </View>
    <Text style={styles.formula}>
      {`${show(config.criticalAssure)}=  ${show(config.inMedicalCost)}  -  ${show(config.socialInsuranceAmount)}  +  ${show(config.inComeLost)}`}
    </Text>
    <Sides>
      <Item isColumn label="已有保障" value={show(config.existsCriticalAssure)} />
      <Item label="保障缺口 " value={show(config.criticalOutInsuranceGap)} />
    </Sides>
  </>
)

/**
 * The share of income stands next to the needed life cover because the family's need is divided
 * among the members by that share. It is a ratio and not an amount, so it goes through shareText
 * instead of show.
 */
const DeathNeeds = ({ config, name }: NeedsProps) => (
  <>
    <Sides>
      <Name text={name} />
      <View style={styles.rightSide}>
        <Item label="收入占比  " value={shareText(config.inComeRatio)} />
        <Item label="寿险需求  " value={show(config.lifeAssure)} />
      </View>
    </Sides>
    <Sides>
      <Item label="已有保障  " value={show(config.existsLifeAssure)} />
      <Item label="保障缺口  " value={show(config.lifeOutInsuranceGap)} />
    </Sides>
  </>
)

const Sides = ({ children }: { children: ReactNode }) => <View style={styles.sides}>{children}</View>

/**
 * A long name is cut after one line. Where it shares a row with figures, as in the death layout,
 * it shrinks to leave them room.
 */
const Name = ({ text }: { text: string }) => (
  <Text numberOfLines={1} style={styles.name}>
    {text}
  </Text>
)

/** In a column the labels are equally wide, so that the figures line up. */
const Item = ({ label, value, isColumn = false }: { label: string; value: string; isColumn?: boolean }) => (
  <View style={styles.item}>
    <Text style={[styles.label, isColumn && styles.columnLabel]}>{label}</Text>
    <Text style={[styles.label, reportStyles.figure]}>{value}</Text>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingVertical: 16, paddingHorizontal: 16 },
  avatar: { width: 50, height: 50 },
  content: { flex: 1, justifyContent: 'center', gap: 6 },
  // On narrow phones the second part goes below the first, so that no figure breaks before its unit.
  sides: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', alignItems: 'center', gap: 8 },
  side: { gap: 6 },
  rightSide: { alignItems: 'flex-end', gap: 6 },
  name: { flexShrink: 1, fontSize: 16, fontWeight: fontWeights.Semibold, color: colors.title },
  item: { flexDirection: 'row' },
  label: { fontSize: 13, lineHeight: 18, color: colors.contentLight },
  columnLabel: { width: 85, flexShrink: 0 },
  rest: { flex: 1 },
  line: { marginVertical: 4 },
  formula: { fontSize: 13, lineHeight: 18, color: DARK_GOLD, fontVariant: ['tabular-nums'] },
})
