/*
 * Serves the activities with which advisors invite friends, the figures on the shop's start page
 * and the switches for WeChat messages. Activities come from a fixed table, while the switches are
 * kept by advisor id: a read falls back on the first setting until that advisor saves one.
 */
import { type Area, gateway, ok } from '../area'
import { day } from '../data/days'
import { picture } from '../data/pictures'
import { state } from '../data/state'
import { webPage } from '../data/webPage'

/**
 * The order in a row is title, sign, text and tone, which WXFX002 unpacks by position.
 */
const activities = [
  ['新人礼遇季', '礼', '邀请好友完成首次申购，双方各得一份新人礼，活动期间不限次数。', 'coral'],
  ['二维码邀请', '邀', '一张专属邀请卡，好友扫码注册后自动归入您的名下。', 'gold'],
  ['定投微笑计划', '投', '连续三个月定投，好友可获申购费率折扣，适合工资日推荐。', 'blue'],
  ['家庭资产体检', '家', '为好友生成一份家庭资产报告，看清每一笔钱的去处。', 'green'],
] as const

const flags = ['RE_FLAG', 'BK_FLAG', 'DT_FLAG', 'TZ_FLAG', 'YJ_FLAG', 'ZB_FLAG', 'TM_FLAG']
const settings = state(() => new Map<string, Record<string, number>>())
const firstSetting = { RE_FLAG: 1, BK_FLAG: 1, DT_FLAG: 0, TZ_FLAG: 0, YJ_FLAG: 1, ZB_FLAG: 0, TM_FLAG: 0 }

/** Activities and links for inviting friends, and the settings for messages in WeChat. */
export const area: Area = {
  service: {
    // The ids follow the position in the table, 7001 for the first row, so moving a row changes
    // its id.
    WXFX002: () =>
      gateway({
        total: activities.length,
        rows: activities.map(([title, sign, text, tone], index) => ({
          ID: 7001 + index,
          TITLE: title,
          CONTENT: text,
          // Sent without the first slash.
          TYPEIMG: picture(sign, { width: 216, height: 216, tone }).slice(1),
          IMGURL: picture(title, { tone }).slice(1),
          URL: webPage('/shop/activity', { title }),
        })),
      }),
    '60000017': () => gateway({ total: 1, rows: [{ ACTIVITE_ID: 'HD2030' }] }),
    SHOP0002: ({ advisor }) => gateway(settings.value.get(advisor.id) ?? firstSetting),
    SHOP0003: ({ advisor, params }) => {
      // A save replaces the advisor's whole record, so the request has to carry all seven flags.
      // Other parameters are left out.
      settings.value.set(advisor.id, Object.fromEntries(flags.map((flag) => [flag, Number(params[flag])])))
      return gateway()
    },
  },
  rest: {
    '/wd/WdCustomer/shopLoginInfo': ({ advisor }) =>
      ok({
        accumulatedScale: 51_264_000_000,
        accumulatedRegisterUser: '1286400',
        tuijianDataDeadline: day(1),
        SHOP_NAME: advisor.name,
        REGIST_DAYS: advisor.joinedDaysAgo,
      }),
  },
}
