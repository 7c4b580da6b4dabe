import { day } from './days'
import { articles, type Paper } from './papers'
import { picture } from './pictures'
import { dice } from './random'
import { state } from './state'

/** What advisors pass on to their friends. */

const shares = state(() => new Map<string, number>())
const nameOf = (type: string, id: string) => `${type}/${id}`

/** `type` is the kind of material: "4" the advisor's card, "14" a video, "15" an article. */
export function countShare(type: string, id: string) {
  shares.value.set(nameOf(type, id), (shares.value.get(nameOf(type, id)) ?? 0) + 1)
}
/** Some before the stand-in was started, and those since. */
export const sharesOf = (type: string, id: string) =>
  dice(`shares ${type} ${id}`).int(8, 460) + (shares.value.get(nameOf(type, id)) ?? 0)

const topics = ['资产配置', '基金入门', '家庭规划', '市场解读']
const paragraphs = [
  '理财不是一次选择，而是一种长期的安排。先弄清楚这笔钱什么时候用、能承受多大的波动，再决定放在哪里。',
  '把钱分成三份：随时要用的、几年内要用的、很久以后才用的。每一份都有适合它的去处。',
  '市场有起有落，真正拉开差距的，往往是能不能按计划坚持下去。',
]

const showArticle = ({ id, title, daysAgo }: Paper, index: number) => ({
  articleId: id,
  articleTitle: title,
  articleBrief: paragraphs[index % paragraphs.length],
  articleTimeDay: day(daysAgo),
  articleCtime: day(daysAgo),
  articleShareNum: sharesOf('15', id),
  articleVerbalTrick: `分享一篇文章给您：《${title}》，讲得很清楚，有空可以看看。`,
  categoryName: topics[index % topics.length],
  topicName: index % 3 ? '' : '长期投资',
  img: picture(topics[index % topics.length]!, { width: 324, height: 216, tone: index % 2 ? 'blue' : 'green' }),
  content: paragraphs.map((text) => `<p>${text}</p>`).join(''),
})
export const articleMaterials = () => articles().map(showArticle)

const videoTitles = [
  '一分钟看懂资产配置',
  '基金定投为什么要坚持',
  '家庭应急金怎么存',
  '养老规划第一步',
  '市场波动时怎么陪伴好友',
  '教育金，从今天开始算',
]
export const videoMaterials = () =>
  videoTitles.map((title, index) => ({
    videoId: `V${index + 1}`,
    videoTitle: title,
    videoImg: picture(title, { tone: index % 2 ? 'slate' : 'coral' }),
    videoShareNum: sharesOf('14', `V${index + 1}`),
    videoVerbalTrick: `推荐一个短视频：《${title}》，一分钟就能看完。`,
  }))
