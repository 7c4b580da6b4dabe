/*
 * Builds the paragraphs that explain each risk, as lists in reading order whose entries say how
 * they are to be drawn. The wording is fixed, and only the illness and death texts put in amounts
 * from the plan.
 */
import type { InsurancePlanDetail } from '@/core/requests/securityPlan'
import { formatRealHighAMount } from '@/platform/formatters'
import { familyDuty } from './familyDuty'

/** A paragraph. `figures` are the same steps with the family's own amounts. */
type RiskText = { as: 'title' | 'text' | 'figures' | 'note'; text: string }

const title = (text: string): RiskText => ({ as: 'title', text })
const line = (text: string): RiskText => ({ as: 'text', text })

export const accidentTexts = (): RiskText[] => [
  title('如何科学配置意外险'),
  line(
    '意外险主要作用是转移意外身故/伤残的极端风险，意外伤残带来的医疗费和长期的收入损失，都会对家庭经济造成重大打击。',
  ),
  line('保障需求衡量标准为寿险的两倍，同样考虑的是孩子、父母、整个家庭未来生活的长久持续。'),
  title('应配置多少保额'),
  line('保障需求=寿险额度*2'),
]

/**
 * Quotes the medical need of the member of type '0' only; the other members' needs appear in their
 * own rows.
 */
export const illnessTexts = ({ insuranceConfigList }: InsurancePlanDetail): RiskText[] => [
  title('如何科学配置医疗险和重疾险'),
  line('1、医疗险用于报销疾病治疗费用，实报实销，填补医保报销缺口，让高额医疗费不再可怕'),
  line('2、重疾险不仅包括治疗、康复费用，而且还需要包括未来的收入损失'),
  line('3、医疗险、重疾险和社保共同个搭配，增加保额和覆盖范围，保障更全面'),
  title('应配置多少保额'),
  line(
    `医疗险需求=${formatRealHighAMount(insuranceConfigList.find(({ memberType }) => memberType === '0')?.medicalAssure)}`,
  ),
  line('重疾险需求=治疗康复-医保报销+收入补偿'),
  { as: 'note', text: '治疗康复费用去平均值50万\n医保可报销额度平均值15万' },
]

/**
 * Duties of 2,520,000 and counted assets of 300,000 give 252万=108万+24万+0万+120万+0万 and
 * 222万=252万-30万. The wording above each formula must name the parts in the order in which
 * familyDuty joins them.
 */
export function deathTexts(plan: InsurancePlanDetail): RiskText[] {
  const { duty, cover } = familyDuty(plan)
  return [
    title('如何科学配置寿险'),
    line(
      '寿险是面向家庭经济支柱的险种，规避家庭收入断流风险。定寿险杠杆高，适合家庭责任重的群体。而预算充足的家庭可搭配带储蓄传承功能的终身寿险。保额根据家庭经济责任和可变现资产情况而定。',
    ),
    title('应配置多少保额'),
    line('家庭经济责任=支出+赡养+教育+负债+紧急备用金'),
    { as: 'figures', text: duty },
    line('家庭寿险保额=家庭经济责任-可变现资产(好友自选是否纳入)'),
    { as: 'figures', text: cover },
    { as: 'note', text: '个人寿险额度按收入占比分配(个人收入为0时，个人寿险需求为10万)' },
  ]
}
