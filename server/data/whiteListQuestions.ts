/*
 * Draws an exam paper on the rules for private funds from a fixed list of questions. drawPaper
 * mixes the questions, takes the first 25, mixes the options of each and notes the letter under
 * which the right one ends up. All draws come from one dice made with the seed, so their order is
 * part of the result.
 */
import { dice } from './random'

/** The first option is the right one. The order is changed for the exam. */
const questions: [question: string, ...options: string[]][] = [
  ['私募基金的募集对象是？', '合格投资者', '不特定社会公众', '任何成年人', '仅限机构投资者'],
  ['单只私募基金的投资者投资金额不得低于？', '100万元', '10万元', '50万元', '300万元'],
  ['个人合格投资者的金融资产应不低于？', '300万元', '100万元', '200万元', '500万元'],
  ['以最近三年个人年均收入认定合格投资者时，标准为不低于？', '50万元', '20万元', '30万元', '100万元'],
  ['单位投资者的净资产应不低于？', '1000万元', '300万元', '500万元', '3000万元'],
  ['投资冷静期自何时起算？', '基金合同签署完毕且投资者交纳认购款项后', '投资者填写问卷后', '首次沟通后', '份额确认后'],
  ['投资冷静期应不少于？', '24小时', '1小时', '12小时', '72小时'],
  ['冷静期内，募集机构可以做什么？', '等待投资者自行考虑', '主动联系投资者催促付款', '赠送礼品', '承诺收益'],
  ['回访应当由谁进行？', '募集机构从事基金销售推介业务以外的人员', '推介该产品的理财师', '基金经理', '投资者的家人'],
  ['下列哪种推介方式是允许的？', '向特定对象一对一介绍', '在公开网站发布产品收益', '在朋友圈发布产品海报', '群发短信'],
  ['私募基金可以承诺保本保收益吗？', '不可以', '可以', '对老客户可以', '经公司批准可以'],
  ['投资者风险测评结果的有效期最长为？', '3年', '1年', '5年', '长期有效'],
  ['风险等级为R4的产品适合哪类投资者？', '积极型', '保守型', '稳健型', '平衡型'],
  [
    '为凑足起投金额，几位朋友合资购买一份私募基金，这种做法？',
    '违反规定',
    '允许，写明份额即可',
    '允许，须有书面协议',
    '亲属之间允许',
  ],
  ['私募基金的净值通常由谁复核？', '托管人', '理财师', '投资者', '销售机构'],
  ['“最大回撤”说明的是？', '历史上从高点到低点的最大跌幅', '每日最大涨幅', '最大申购金额', '最长封闭时间'],
  ['夏普比例越高，通常说明？', '承担单位风险获得的超额回报越高', '风险越大', '费用越高', '规模越大'],
  ['封闭期内投资者可以？', '查看净值与公告', '随时赎回', '更换基金经理', '要求提前分红'],
  ['业绩报酬通常针对哪部分计提？', '超过约定基准或历史高点的收益', '全部本金', '申购费', '托管费'],
  ['投资者提供虚假资产证明，理财师应当？', '拒绝并如实上报', '协助完善', '视而不见', '降低起投金额'],
  ['下列哪项应当向投资者重点揭示？', '产品可能亏损本金', '公司的装修', '同事的业绩', '理财师的收入'],
  ['签署风险揭示书应当由谁完成？', '投资者本人', '理财师代签', '配偶代签', '公司盖章即可'],
  ['私募基金备案完成后才可以？', '进行投资运作', '开始特定对象确定', '编写合同', '开展风险测评'],
  ['产品过往业绩的展示应当？', '真实、完整并提示不代表未来', '只展示最好的一段', '与存款利率对比', '预测明年收益'],
  ['客户信息应当？', '严格保密', '与同事共享', '用于其他营销', '公开展示'],
  ['开放日的含义是？', '可以申购或赎回的日子', '公司对外参观的日子', '基金成立的日子', '分红的日子'],
  [
    '投资者适当性管理的核心是？',
    '把合适的产品卖给合适的人',
    '把所有产品卖给所有人',
    '优先推荐高费率产品',
    '只服务高净值客户',
  ],
]

/**
 * Two of the 27 questions are left out of each paper. 25 questions with 4 points each make 100, so
 * the pass score of 80 needs 20 right answers.
 */
const QUESTIONS = 25
const POINTS = 4
/**
 * One letter for each option. A fifth option would have no letter.
 */
const LETTERS = ['A', 'B', 'C', 'D']

/** A set of questions that depends on `seed`. */
export function drawPaper(seed: string) {
  const chance = dice(`paper ${seed}`)
  // Gives each item a random place and sorts by it. The result is a new array, so the list of
  // questions keeps its order.
  const mixed = <T>(items: readonly T[]) =>
    items
      .map((item) => ({ item, place: chance.next() }))
      .sort((one, other) => one.place - other.place)
      .map(({ item }) => item)
  const testQuestionList = mixed(questions)
    .slice(0, QUESTIONS)
    .map(([questionItemContent, ...options]) => {
      // The id is the position in the unmixed list, counted from 1, so a question has the same id
      // in every paper. The lookup goes by text, so no two questions may be worded alike, and
      // inserting one shifts the ids after it.
      const id = String(1 + questions.findIndex(([question]) => question === questionItemContent))
      // The right option is found again by its text: if it lands in the third place, the answer is
      // C. Options of one question must therefore differ.
      const shown = mixed(options)
      return {
        id,
        questionItemContent,
        correctAnswer: LETTERS[shown.indexOf(options[0]!)],
        questionOptionList: shown.map((optionItemContent, index) => ({
          questionItemId: `${id}-${index}`,
          optionItemCode: LETTERS[index],
          optionItemContent,
        })),
      }
    })
  return { testQuestionList, questionItemPoint: POINTS, smbmdPassScore: 80 }
}
