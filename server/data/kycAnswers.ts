/*
 * Builds and updates the answers of a family questionnaire. Sections about single people are
 * joined to familyMembers by memberId, so these ids must stay the same while the answers are in
 * use. newKycAnswers gives the bare structure, usualKycAnswers fills it with a sample family, and
 * withFamily fits existing answers to a changed list of members. Priorities are derived from the
 * members and goals, so they have to be worked out after both are known.
 */
import { educationOption, levels } from './educationStages'
import { isMoney, isPrivate, isPublic } from './friendFacts'
import { stock } from './friends'
import { ageOf, type PlanCustomer } from './planCustomers'
import type { Product } from './products'
import { childTypes, isMan, roleName } from './securityPlans'

/** The answers about a family for an expert, as the app gets them back. Amounts are in 万 yuan, as they were typed. */
export type KycMember = {
  memberId: string
  memberName: string
  memberSex: string
  memberType: string
  /**
   * In years, as text. It is empty while the age isn't known.
   */
  memberAge: string
  workStatus: string | null
}
type Row = Record<string, unknown>
export type KycAnswers = {
  familyMembers: KycMember[]
  incomeAndExpenses: Row[]
  debt: { assetsList: Row[]; debtsList: Row[] }
  membersInsurance: {
    memberId: string
    insurances: { insuranceType: string; insuranceName: string; products: Row[] }[]
  }[]
  childrenEducation: { education: Row; membersEducation: { memberId: string; educationStage: Row[] }[] }
  membersPersion: Row[]
  targetPlans: Row[]
  priority: Row[]
}

/**
 * One counter serves all customers and rows, so ids handed out in one run don't repeat. The first
 * new row gets "100".
 */
let newestId = 100
/** Adds an id to each row that has none. */
export const withIds = (rows: Row[]): Row[] => rows.map((row) => ({ ...row, id: row.id || String(newestId++) }))

/**
 * The customer keeps their own id, and others get it with their type added. Two members of the
 * same type would therefore share an id.
 */
export const createKycMember = (type: string, customer: PlanCustomer): KycMember => ({
  memberId: type === '0' ? customer.id : `${customer.id}${type}`,
  memberName: type === '0' ? customer.name : roleName(type, customer),
  memberSex: isMan(type, customer) ? '1' : '0',
  memberType: type,
  memberAge: type === '0' ? String(ageOf(customer)) : '',
  workStatus: null,
})

/**
 * The order matters: the position plus 1 is the insuranceType, so "重疾险" is "3".
 */
const insuranceKinds = ['意外险', '医疗险', '重疾险', '寿险']

/**
 * Each member gets all four kinds, with an empty list where no product fits. The comparison is
 * strict, so productType must be text and not a number.
 */
export const insurancesOf = (members: KycMember[], products: Row[] = []): KycAnswers['membersInsurance'] =>
  members.map(({ memberId }) => ({
    memberId,
    insurances: insuranceKinds.map((insuranceName, index) => ({
      insuranceType: String(index + 1),
      insuranceName,
      products: products.filter((each) => each.memberId === memberId && each.productType === String(index + 1)),
    })),
  }))

/**
 * Three kinds of school for each level, worked out once at loading.
 */
const options = levels.flatMap((level) => [0, 1, 2].map((school) => educationOption(level, school)))

/** A stage of a child's education. `educationId` stands for its level and kind of school. */
export function educationStage({ educationId, forecastAmount }: Row): Row {
  // Both ids are compared as text, because one may be a number and the other a string.
  const option = options.find(
    ({ plansChildrenDictionaryId }) => String(plansChildrenDictionaryId) === String(educationId),
  )
  // An amount that was given wins, even 0 or an empty text; only a missing one falls back to the
  // option's usual amount. With an unknown educationId the names and types stay undefined.
  return {
    educationId,
    eduLevelType: option?.inEduLevelType,
    eduLevelName: option?.inEduLevelName,
    eduLocationType: option?.inEduLocationType,
    eduLocationName: option?.inEduLocationName,
    forecastAmount: String(forecastAmount ?? option?.preAmount ?? ''),
  }
}

/**
 * Children only. Each starts with the stages of location type "1" up to level 4.
 */
const usualEducation = (members: KycMember[]) =>
  members
    .filter(({ memberType }) => childTypes.includes(memberType))
    .map(({ memberId }) => ({
      memberId,
      educationStage: options
        .filter(({ inEduLocationType, inEduLevelType }) => inEduLocationType === '1' && Number(inEduLevelType) <= 4)
        .map(({ plansChildrenDictionaryId }) => educationStage({ educationId: plansChildrenDictionaryId })),
    }))

/** The subjects that the family can put in order: safety, education, retirement and its own goals. */
export function prioritiesOf({ familyMembers, targetPlans }: KycAnswers): Row[] {
  const hasChild = familyMembers.some(({ memberType }) => childTypes.includes(memberType))
  // The order here is the first order of priority. Without a child, education is left out and
  // retirement moves up from 3 to 2, while its priorityType stays "3".
  const kinds = [
    { priorityType: '1', priorityName: '安全保障', relationId: '' },
    ...(hasChild ? [{ priorityType: '2', priorityName: '子女教育', relationId: '' }] : []),
    { priorityType: '3', priorityName: '养老计划', relationId: '' },
    // Goals that aren't complete are left out.
    ...targetPlans
      .filter(({ targetType }) => targetType)
      .map(({ id, targetType, targetName }) => ({
        priorityType: '4',
        priorityName: { '1': '买车计划', '2': '买房计划' }[String(targetType)] ?? (targetName || '心愿目标'),
        relationId: id,
      })),
  ]
  // These rows carry no ids of their own, so each call gives them new ones. A goal is recognised
  // by its relationId.
  return withIds(kinds.map((kind, index) => ({ ...kind, priority: index + 1 })))
}

/** The answers for a family of which only the members are known. */
export function newKycAnswers(familyMembers: KycMember[]): KycAnswers {
  return {
    familyMembers,
    incomeAndExpenses: [],
    debt: { assetsList: [], debtsList: [] },
    membersInsurance: insurancesOf(familyMembers),
    childrenEducation: { education: {}, membersEducation: usualEducation(familyMembers) },
    membersPersion: [],
    targetPlans: [],
    priority: [],
  }
}

/** The answers after members have been added or removed. Those about the others stay. */
export function withFamily(answers: KycAnswers, familyMembers: KycMember[]): KycAnswers {
  const known = <Entry extends { memberId?: unknown }>(entries: Entry[], { memberId }: { memberId: string }) =>
    entries.find((entry) => entry.memberId === memberId)
  const { membersInsurance, childrenEducation, membersPersion } = answers
  // The lists are rebuilt from the new members: a known memberId keeps its entry, a new one gets
  // the usual entry, and a removed one disappears. Retirement plans are only filtered, so a new
  // member has none. Income, debts, goals and priorities are carried over as they were.
  return {
    ...answers,
    familyMembers,
    membersInsurance: insurancesOf(familyMembers).map((entry) => known(membersInsurance, entry) ?? entry),
    childrenEducation: {
      ...childrenEducation,
      membersEducation: usualEducation(familyMembers).map(
        (entry) => known(childrenEducation.membersEducation, entry) ?? entry,
      ),
    },
    membersPersion: membersPersion.filter((plan) => familyMembers.some(({ memberId }) => memberId === plan.memberId)),
  }
}

/** The answers of a couple with a son. The customer's holdings here are part of their assets. */
export function usualKycAnswers(customer: PlanCustomer): KycAnswers {
  const members = ['0', '1', '2'].map((type) => createKycMember(type, customer))
  // createKycMember leaves the age of everyone but the customer empty, so it is filled in here: 8
  // for the child, and the customer's age for both adults.
  const familyMembers = members.map((member) => ({
    ...member,
    memberAge: member.memberType === '2' ? '8' : String(ageOf(customer)),
    workStatus: member.memberType === '2' ? '3' : '1',
  }))
  // Converts yuan to 万 with one decimal: 123,456 is rounded to 123 thousands and becomes "12.3". A
  // customer who isn't a friend has "0".
  const holds = (fits: (product: Product) => boolean) =>
    customer.friend ? String(Math.round(stock(customer.friend, fits) / 1000) / 10) : '0'
  const asset = (name: string, money: string) => ({ type: '0', name, money, expireType: '1', expireYear: '' })
  const debt = (name: string, money: string, expireYear: string) => ({
    type: '1',
    name,
    money,
    expireType: '2',
    expireYear,
  })
  const budget = (name: string, money: string, continueYears: string) => ({ name, money, continueYears })
  // Supplies the insurance lists and the child's stages, which the sample doesn't replace.
  const empty = newKycAnswers(familyMembers)
  const answers: KycAnswers = {
    ...empty,
    incomeAndExpenses: withIds([
      budget('本人薪酬年收入', '30', '20'),
      budget('配偶薪酬年收入', '18', '20'),
      budget('家庭其他收入', '2', '10'),
      budget('日常花销', '12', '30'),
      budget('赡养父母', '2', '15'),
      budget('子女教育责任', '3', '15'),
    ]),
    debt: {
      assetsList: withIds([
        asset('现金等价物', holds(isMoney)),
        asset('证券/期货', '10'),
        asset(
          '公募基金',
          holds((product) => isPublic(product) && !isMoney(product)),
        ),
        asset('信托/私募', holds(isPrivate)),
        asset('房产', '320'),
        asset('其他固定资产', '15'),
      ]),
      debtsList: withIds([debt('房贷', '6', '18'), debt('车贷', '0', '0'), debt('其他负债', '0', '0')]),
    },
    childrenEducation: {
      ...empty.childrenEducation,
      education: {
        incomeIncreaseRate: '5',
        incomeIncreaseYears: '10',
        moreChildren: '0',
        childrenCount: '0',
        otherChildrenProject: '每年一次夏令营',
      },
    },
    membersPersion: withIds(
      members.slice(0, 2).map(({ memberId }) => ({
        memberId,
        planMonthCost: '10000',
        planRetireAge: '60',
        planYears: '25',
        planPayBack: '4',
      })),
    ),
    targetPlans: withIds([
      { targetType: '1', targetName: '', targetYears: 3, budgetMoney: 250_000, payType: '1', payStageRate: '' },
    ]),
  }
  // This comes last because it needs the ids that withIds gave the goals. Here the order is safety
  // 1, education 2, retirement 3 and the car 4.
  return { ...answers, priority: prioritiesOf(answers) }
}
