import type { ExpertOrder } from './expertOrders'
import type { KycAnswers } from './kycAnswers'

const advice: Record<string, string> = {
  '1': '先为家庭主要收入来源配置意外、医疗、重疾与定期寿险，年保费控制在家庭年收入的一成以内。',
  '2': '以每月定投准备教育金，越临近用钱的年份，越应转向波动较小的产品。',
  '3': '把养老金与日常开支分开管理，长期持有分散的基金组合，每年检视一次。',
  '4': '按用钱的时间安排投资期限，三年以内的目标以稳健产品为主。',
}

const sum = (rows: Record<string, unknown>[]) =>
  Number(rows.reduce((total, { money }) => total + Number(money), 0).toFixed(2))

/** An expert's report on a family's money, made from the advisor's answers. */
export function familyReport({ expert, answers }: ExpertOrder) {
  const { familyMembers, incomeAndExpenses, debt, priority }: KycAnswers = answers
  const self = familyMembers.find(({ memberType }) => memberType === '0')
  const [income, expenses] = [sum(incomeAndExpenses.slice(0, 3)), sum(incomeAndExpenses.slice(3))]
  return {
    title: '家庭资产配置建议书',
    paragraphs: [
      `${self?.memberName}，${self?.memberSex === '1' ? '男' : '女'}，${self?.memberAge}岁，${familyMembers.length}口之家。`,
      `家庭年收入${income}万元，年支出${expenses}万元；现有资产${sum(debt.assetsList)}万元，每年偿还负债${sum(debt.debtsList)}万元。`,
      ...priority.map(
        ({ priorityType, priorityName }, index) =>
          `${index + 1}. ${priorityName}：${advice[String(priorityType)] ?? advice['4']}`,
      ),
      `配置专家：${expert}`,
      '投资有风险，建议书仅供参考，不构成收益承诺。',
    ],
  }
}
