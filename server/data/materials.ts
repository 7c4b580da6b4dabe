/*
 * Provides the articles and videos that advisors can share, and records each share. `countShare`
 * appends to one list in `state`; `sharedBy` filters it by advisor, while `sharesOf` counts it by
 * type and id on top of a seeded base. Articles and videos are built anew on every call, so their
 * share numbers include the latest entries.
 */
import type { Advisor } from './advisors'
import { day, now } from './days'
import { articles, type Paper } from './papers'
import { picture } from './pictures'
import { dice } from './random'
import { state } from './state'

/** Things that advisors share with their friends. */

/** `type` is the kind of material: "4" the advisor's card, "14" a video, "15" an article. */
export type Share = { advisorId: string; type: string; id: string; planId: string; time: string }
const shares = state((): Share[] => [])

/**
 * `advisorId` and `time` come after the spread, so nothing in `share` can replace them. `planId`
 * comes before it, so a given one replaces the empty default.
 */
export function countShare({ id: advisorId }: Advisor, share: Pick<Share, 'type' | 'id'> & { planId?: string }) {
  shares.value.push({ planId: '', ...share, advisorId, time: now() })
}
/**
 * Matches keep the order in which they were pushed, the oldest first.
 */
export const sharedBy = (advisor: Advisor) => shares.value.filter(({ advisorId }) => advisorId === advisor.id)

/** The shares from before the start and those since then. */
export const sharesOf = (type: string, id: string) =>
  dice(`shares ${type} ${id}`).int(8, 460) +
  shares.value.filter((share) => share.type === type && share.id === id).length

const topics = ['资产配置', '基金入门', '家庭规划', '市场解读']
const paragraphs = [
  '理财不是一次选择，而是一种长期的安排。先弄清楚这笔钱什么时候用、能承受多大的波动，再决定放在哪里。',
  '把钱分成三份：随时要用的、几年内要用的、很久以后才用的。每一份都有适合它的去处。',
  '市场有起有落，真正拉开差距的，往往是能不能按计划坚持下去。',
]
const steps = [
  '写下未来三年里确定要用的钱，把它们放在灵活取用的账户里。',
  '算一算能承受的最大回撤，用它来决定权益资产的比例。',
  '选一个固定的日子每月投入，半年回头看一次。',
]

/** The HTML of an article, as the company's editor writes it. */
function articleText(title: string, illustration: string) {
  // Takes exactly three paragraphs; a fourth in `paragraphs` would never appear in the text,
  // though it could still become a brief.
  const [first, second, third] = paragraphs.map((text) => `<p>${text}</p>`)
  return `${first}
<figure class="image"><img src="${illustration}" alt="${title}"></figure>
${second}
<h3>可以马上开始的三步</h3>
<ol>${steps.map((step) => `<li>${step}</li>`).join('')}</ol>
<p><strong>${title}</strong>，答案因人而异，理财师会和您一起找到适合的那一个。</p>
${third}
<p>延伸阅读：<a href="/wechat/#/tavricschool">Tavric学院</a></p>`
}

/**
 * The position in the list decides topic, tone, brief and tags, so a new article at the front
 * changes these for all the others. Several names in one field are joined by a comma. As `topics`
 * has four entries, `index % 4 === 1` adds 精选 to 基金入门 only.
 */
const showArticle = ({ id, title, daysAgo }: Paper, index: number) => {
  const topic = topics[index % topics.length]!
  const tone = (['blue', 'green', 'gold', 'coral', 'slate'] as const)[index % 5]
  return {
    articleId: id,
    articleTitle: title,
    articleBrief: paragraphs[index % paragraphs.length],
    articleTimeDay: day(daysAgo),
    articleCtime: day(daysAgo),
    articleShareNum: sharesOf('15', id),
    articleVerbalTrick: `分享一篇文章给您：《${title}》，讲得很清楚，有空可以看看。`,
    categoryName: index % 4 === 1 ? `${topic},精选` : topic,
    topicName: ['长期投资', '', '好友常问,三分钟读完'][index % 3],
    img: picture(topic, { width: 324, height: 216, tone }),
    content: articleText(title, picture(title, { subtitle: topic, width: 750, height: 400, tone })),
  }
}
/**
 * `map` also passes the index, which `showArticle` needs.
 */
export const articleMaterials = () => articles().map(showArticle)

export const videoChannels = [
  { id: '1', name: '一分钟理财' },
  { id: '2', name: '家庭规划' },
  { id: '3', name: '理财师说' },
] as const

/**
 * Add new titles at the end: the id comes from the position, and recorded shares refer to that id.
 * A title put in front would take over the count of V1.
 */
const videoTitles = [
  '一分钟看懂资产配置',
  '基金定投为什么要坚持',
  '家庭应急金怎么存',
  '养老规划第一步',
  '市场波动时怎么陪伴好友',
  '教育金，从今天开始算',
  '净值、份额、收益，三个词讲清楚',
  '给父母的防骗小课堂',
  '第一次见面，和好友聊什么',
  '什么是最大回撤',
  '保险先买给谁',
  '好友说“再等等”，怎么回应',
  '分红方式选哪个',
  '结婚前，两个人先对一对账本',
  '一次真诚的复盘，比十次推荐更有用',
]
export const videoMaterials = () =>
  videoTitles.map((title, index) => {
    const id = `V${index + 1}`
    // One picture serves as both the cover and the shared image. Tones repeat after five videos
    // and channels after three, so the 15 titles give each channel five.
    const cover = picture(title, { tone: (['slate', 'coral', 'blue', 'green', 'gold'] as const)[index % 5] })
    return {
      videoId: id,
      videoChannelId: videoChannels[index % 3]!.id,
      videoTitle: title,
      videoImg: cover,
      shareImg: cover,
      videoFile: '/videos/sample.webm',
      videoShareNum: sharesOf('14', id),
      videoVerbalTrick: `推荐一个短视频：《${title}》，一分钟就能看完。`,
    }
  })
