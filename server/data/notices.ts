/*
 * Generates a fixed number of notices by repeating a few subjects at regular intervals into the
 * past. `companyNotices` takes a subject by position, fills a date into its paragraphs, wraps
 * plain ones in tags and adds a seeded time and number of readers. Nothing is stored, so each call
 * builds the list again, relative to the current day.
 */
import { day, moment } from './days'
import { picture } from './pictures'
import { dice } from './random'

/** The company's notices for its advisors. */
export type Notice = {
  /**
   * Counts down along the list: the newest notice has "37", the last one "1".
   */
  id: string
  title: string
  summary: string
  time: string
  readers: number
  picture: string
  /** HTML. */
  content: string
}

/** Paragraphs that begin with a tag aren't changed. */
type Subject = { title: string; summary: string; paragraphs: (date: string) => string[] }

const subjects: Subject[] = [
  {
    title: '系统升级维护通知',
    summary: '升级期间部分功能暂停使用',
    // A function, because the date depends on the age of the notice, which is known only when the
    // list is built.
    paragraphs: (date) => [
      `为提供更稳定的服务，平台将于 ${date} 22:00 至次日 06:00 进行升级维护。`,
      '<p><strong>维护期间受影响的功能：</strong></p>',
      '<ul><li>好友资产与交易动态的更新</li><li>基金组合的申购与赎回</li><li>方案的生成与分享</li></ul>',
      '请提前告知有交易计划的好友，给您带来的不便敬请谅解。',
    ],
  },
  {
    title: '关于调整货币基金快速赎回额度的通知，请各位理财师提前与好友做好沟通',
    summary: '单日额度调整',
    paragraphs: (date) => [
      `自 ${date} 起，货币基金快速赎回额度调整如下：`,
      '<table style="width:100%;border-collapse:collapse;text-align:center"><tr style="background:#F6F6F9"><th>项目</th><th>调整前</th><th>调整后</th></tr><tr><td>单笔上限</td><td>5,000 元</td><td>10,000 元</td></tr><tr><td>单日上限</td><td>10,000 元</td><td>10,000 元</td></tr></table>',
      '普通赎回不受影响，资金于下一个交易日到账。',
    ],
  },
  {
    title: '理财师持续培训课程上线',
    summary: '完成课程可获得学时',
    paragraphs: (date) => [
      '本期课程围绕家庭资产配置展开，共六讲，每讲约二十分钟。',
      '<ol><li>从收支看家庭的抗风险能力</li><li>应急金、保障与投资的顺序</li><li>教育金与养老金的测算方法</li><li>与好友谈风险的三个场景</li><li>定投计划的跟踪与调整</li><li>案例讨论</li></ol>',
      `请于 ${date} 前完成学习并通过随堂测验。`,
    ],
  },
  {
    title: '节假日期间基金交易安排',
    summary: '休市期间的申请顺延处理',
    paragraphs: (date) => [
      `自 ${date} 起交易所休市，期间提交的申购、赎回申请将顺延至节后第一个交易日处理。`,
      '休市前一个交易日 15:00 前提交的普通赎回，资金可能在节后到账，请合理安排用款。',
    ],
  },
  {
    title: '合规提示：请规范使用宣传材料',
    summary: '对外分享的内容须经审核',
    paragraphs: () => [
      '向好友分享基金信息时，请使用平台提供的海报、早报与文章，不得自行修改业绩数据。',
      '不得以任何形式承诺收益或保证本金不受损失。',
      '如收到好友投诉或监管问询，请第一时间联系所在团队的合规专员。',
    ],
  },
]

/**
 * Raising this adds older notices at the end, but also shifts the id of every existing one, as ids
 * count down from it.
 */
const NOTICES = 37

/** The newest first. */
export const companyNotices = () =>
  Array.from({ length: NOTICES }, (_, index): Notice => {
    const subject = subjects[index % subjects.length]!
    const chance = dice(`notice ${index}`)
    // One notice every six days: 1, 7, 13 and so on up to 217 days ago.
    const daysAgo = index * 6 + 1
    // The date in the text is four days after the notice. For the newest, from yesterday, that is
    // `day(-3)`, three days ahead. Only text that doesn't start with "<" gets a paragraph tag,
    // since a table or list must not stand inside one.
    const content = subject.paragraphs(day(daysAgo - 4)).map((text) => (text.startsWith('<') ? text : `<p>${text}</p>`))
    // The hour is drawn from 10 upwards, so it has two digits without padding.
    return {
      id: String(NOTICES - index),
      title: subject.title,
      summary: subject.summary,
      time: moment(daysAgo, `${chance.int(10, 17)}:${chance.pick(['00', '15', '30', '45'])}:00`),
      readers: chance.int(200, 4800),
      picture: picture(subject.title.slice(0, 12), { tone: index % 2 ? 'slate' : 'gold' }),
      content: content.join('\n'),
    }
  })
