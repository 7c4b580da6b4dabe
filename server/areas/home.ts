/*
 * Fills the home tab with banners, chosen tools, monthly progress and totals over an advisor's
 * friends. Most figures are computed afresh from the friends on each request. Only the choice of
 * tools is stored, per advisor, by one route and read back by another. An advisor counts as new
 * for the first 90 days, so day 89 gives T and day 90 gives F.
 */
import dayjs from 'dayjs'
import { type Area, ok, readJson, refuse } from '../area'
import { registeredThisMonth } from '../data/achievements'
import { colleagues } from '../data/colleagues'
import { type Friend, friendsOf, income, stock } from '../data/friends'
import { picture } from '../data/pictures'
import { dice } from '../data/random'
import { state } from '../data/state'
import { webPage } from '../data/webPage'

/**
 * A banner either opens the page in url or, with a blank url, names an action in urlParam. The
 * latter is JSON as text, so a banner without an action still needs "{}" to stay parseable.
 */
const banners = [
  {
    id: 1,
    image: picture('晒创收', { subtitle: '让努力被看见', width: 1041, height: 270, tone: 'gold' }),
    title: '晒创收',
    url: '',
    urlParam: JSON.stringify({ actionCode: '8' }),
  },
  {
    id: 2,
    image: picture('一周市场概况', { subtitle: '与好友一起读懂市场', width: 1041, height: 270, tone: 'slate' }),
    title: '点击查看一周市场概况',
    url: webPage('/shop/weekNews', { id: '1' }),
    urlParam: '{}',
  },
  {
    id: 3,
    image: picture('获客海报', { subtitle: '每天一张，轻松获客', width: 1041, height: 270, tone: 'green' }),
    title: '获客海报',
    url: '',
    urlParam: JSON.stringify({ actionCode: '1' }),
  },
]

/** The tools that each advisor has chosen for the home tab. */
const tools = state(() => new Map<string, { iconCode: string }[]>())

/** The average of all friends who hold something. */
function average(friends: Friend[], figure: (friend: Friend) => number): string {
  // Friends without holdings are left out of both sum and count: 80 and 90 from holders and 20
  // from another friend average "85.0". Without any holders the divisor becomes 1, which gives
  // "0.0" instead of NaN.
  const holders = friends.filter(({ holdings }) => holdings.length)
  return (holders.reduce((sum, friend) => sum + figure(friend), 0) / Math.max(1, holders.length)).toFixed(1)
}

/** The home tab. */
export const area: Area = {
  rest: {
    /** Module 0 is the home tab. */
    '/wd/banner/getBannerList': ({ params }) => ok(params.module === '0' ? banners : []),
    '/wd/tool/iconConfigList': ({ advisor }) => ok(tools.value.get(advisor.id) ?? []),
    '/wd/tool/iconConfigSave': ({ advisor, params }) => {
      const chosen = readJson<{ iconCode: string }[]>(params.iconConfigList)
      // Relies on refuse not returning, so a faulty list never replaces the stored one. An empty
      // list passes and clears the choice.
      if (!Array.isArray(chosen) || !chosen.every(({ iconCode }) => iconCode)) refuse('应用列表有误')
      // Replaces the whole earlier list; nothing is merged.
      tools.value.set(advisor.id, chosen)
      return ok(undefined, '保存成功')
    },
    '/wd/AgreeManager/isNewShopManager': ({ advisor }) => ok({ Flag: advisor.joinedDaysAgo < 90 ? 'T' : 'F' }),
    '/wd/partner/advancePlanDetail': ({ advisor }) =>
      ok({
        CUR_MONTH: dayjs().month() + 1,
        CUSTOMER_NUM: registeredThisMonth(advisor),
        PLAN_MONTH: dayjs().format('YYYY-MM'),
      }),
    '/fund/lcj/activity/queryUserAssetInfo': ({ advisor }) => {
      const friends = friendsOf(advisor)
      // Rounds once, after adding, which removes floating-point noise: 0.1 and 0.2 give 0.3. The
      // result is a number again, whereas average returns text.
      const sum = (figure: (friend: Friend) => number) =>
        Number(friends.reduce((total, friend) => total + figure(friend), 0).toFixed(2))
      return ok({
        TOTAL_CUSTOMER_NUM: friends.length,
        TOTAL_INCOME: sum((friend) => income(friend)),
        TOTAL_ASSET: sum((friend) => stock(friend)),
        SATISFACTION: average(friends, ({ satisfaction }) => satisfaction),
        HOT_VALUE: average(friends, ({ heat }) => heat),
        SHOW_URL: `https://www.orvela.example${webPage('/shop/personprofile', { serialnum: advisor.id })}`,
      })
    },
    /** The advisor with the highest sales of the month. */
    '/wd/topSales/getTopOne': () => {
      // The key holds only year and month, so it is the same for all advisors and changes with the
      // month. Name and amount are drawn from one dice object, the name first.
      const chance = dice(`top ${dayjs().format('YYYY-MM')}`)
      const { name, team } = chance.pick(colleagues())
      return ok({ userName: name, team, investAmount: chance.amount(5e6, 5e7) })
    },
  },
}
