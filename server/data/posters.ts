/*
 * Turns a fixed table of tags and lines into posters and gives the address of each one's picture.
 * The list is built once, when the module loads; postersOf filters and sorts a copy of it, and
 * posterPath passes a poster's text and tone on to posterPicture. An advisor's card is looked up
 * only when the path is asked for, so the posters themselves are the same for all advisors.
 */
import type { Advisor } from './advisors'
import { cardOf } from './cards'
import { moment } from './days'
import { type PictureTone, posterPicture } from './pictures'

/** Posters for winning friends, by tag and second tag. */
export type Poster = {
  id: number
  tagId: number
  secondTagId: number | null
  title: string
  text: string
  tone: PictureTone
  /** A text to send with the poster. */
  words: string
  daysAgo: number
}

type Tag = { id: number; name: string; parts: { id: number; name: string }[]; lines: [title: string, text: string][] }

/**
 * The place of a line decides its poster's id, second tag, tone and age. A line inserted in the
 * middle shifts all of these for the lines after it, so ids that are already in use would point to
 * other posters.
 */
export const posterTags: readonly Tag[] = [
  {
    id: 1,
    name: '早安问候',
    parts: [
      { id: 11, name: '工作日' },
      { id: 12, name: '周末' },
    ],
    lines: [
      ['早安，新的一天', '时间会奖励耐心的人'],
      ['慢慢来，比较快', '把日子过成复利的样子'],
      ['晴天种树', '十年后乘凉的，是今天的自己'],
      ['周末愉快', '好好休息，也是一种积累'],
      ['向光而行', '每一步都算数'],
    ],
  },
  {
    id: 2,
    name: '投资理念',
    parts: [],
    lines: [
      ['长期主义', '看得远，走得稳'],
      ['分散，是免费的午餐', '不把鸡蛋放在一个篮子里'],
      ['定投的意义', '让纪律代替情绪'],
      ['波动不是风险', '拿不住才是'],
    ],
  },
  {
    id: 3,
    name: '家庭规划',
    parts: [
      { id: 31, name: '子女教育' },
      { id: 32, name: '养老储备' },
      { id: 33, name: '安全保障' },
    ],
    lines: [
      ['给孩子的第一份礼物', '一个从今天开始的教育计划'],
      ['养老这件事', '越早准备，越从容'],
      ['先有保障，再谈收益', '为家人撑一把伞'],
      ['家庭账户四件套', '要花的、保命的、生钱的、保本的'],
      ['应急金', '留足六个月，心里不慌'],
      ['未来的从容', '来自今天的安排'],
    ],
  },
  {
    id: 4,
    name: '节日祝福',
    parts: [],
    lines: [
      ['月圆人团圆', '愿您与家人平安喜乐'],
      ['新年快乐', '愿新的一年，所愿皆成'],
      ['劳动最光荣', '致敬每一份坚持'],
    ],
  },
]

const tones = ['gold', 'slate', 'blue', 'green', 'coral'] as const

/**
 * The fifth line of tag 3 has index 4: id 305, second tag 32 (4 % 3 = 1), tone "blue" (7 % 5 = 2)
 * and an age of 15 days. For a tag without parts, index % 0 is NaN, which finds nothing and gives
 * null.
 */
const posters: readonly Poster[] = posterTags.flatMap(({ id, parts, lines }) =>
  lines.map(
    ([title, text], index): Poster => ({
      id: id * 100 + index + 1,
      tagId: id,
      secondTagId: parts[index % parts.length]?.id ?? null,
      title,
      text,
      tone: tones[(id + index) % tones.length]!,
      words: index % 3 === 2 ? '' : `${title}。${text}，有任何理财问题，欢迎随时找我聊聊。`,
      daysAgo: index * 3 + id,
    }),
  ),
)

/** The posters of a tag, or all without one. The newest is first. */
export const postersOf = (tagId = '', secondTagId = '') =>
  posters
    .filter((poster) => !Number(tagId) || poster.tagId === Number(tagId))
    .filter((poster) => !Number(secondTagId) || poster.secondTagId === Number(secondTagId))
    .sort((one, other) => one.daysAgo - other.daysAgo)

/** The path of the picture, without the first slash. With an advisor, their card is part of it. */
export const posterPath = ({ title, text, tone }: Poster, advisor?: Advisor) => {
  if (!advisor) return posterPicture({ title, text, tone }).slice(1)
  const { NICK_NAME, POSITION, PHONE_NUM } = cardOf(advisor).fields
  // An empty nickname falls back to the advisor's name, because the name is what brings the card
  // onto the poster.
  const card = { name: NICK_NAME || advisor.name, position: POSITION, phone: PHONE_NUM }
  return posterPicture({ title, text, tone, ...card }).slice(1)
}

export const posterTime = ({ daysAgo }: Poster) => moment(daysAgo, '07:30:00')
