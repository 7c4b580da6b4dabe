/*
 * Makes up a list of 42 marketing programmes and returns the page that fits the filters. The list
 * is built again for each request, with dates counted back from today.
 */
import { type Area, ok, page } from '../area'
import { day } from '../data/days'

/**
 * The keys are the values of `programState`.
 */
const groups = { '1': '理财师', '2': '投顾', '3': '省公司' }
const names = [
  '季度资产配置沙龙',
  '新客首投礼遇方案',
  '家庭财富体检周',
  '定投节好友陪伴计划',
  '养老规划公开课',
  '存量好友回访专项',
  '教育金主题直播',
]

const content = (name: string, group: string) => `<h3>一、活动目标</h3>
<p>围绕<strong>${name}</strong>，帮助${group}在一个月内完成至少二十位好友的有效沟通，并形成可跟进的名单。</p>
<h3>二、执行步骤</h3>
<ol><li>活动前三天发布预热海报与邀约话术。</li><li>活动当天安排专人答疑，记录好友的问题。</li><li>活动后两天内完成一对一回访。</li></ol>
<h3>三、物料与支持</h3>
<p>海报、短视频与产品手册可在“每日推荐”和“资料库”中获取；如需场地支持，请提前一周联系所在团队。</p>
<p><em>宣传内容须符合合规要求，不得承诺收益。</em></p>`

/** One for each nine days, in turns for the three groups of advisors. */
const programs = () =>
  Array.from({ length: 42 }, (_, index) => {
    // Group 1 has two of every four turns, so 21 of the 42 programmes are for it.
    const state = (['1', '2', '1', '3'] as const)[index % 4]!
    const name = names[index % names.length]!
    // The first entry is number 42, from two days ago; the last is number 1, from 371 days ago.
    return {
      marketingProgramName: `${name}（第${42 - index}期）`,
      publishTime: day(2 + index * 9),
      programState: Number(state),
      programContent: content(name, groups[state]),
    }
  })

/** The company's marketing programmes for its advisors. */
export const area: Area = {
  rest: {
    '/marketingProgram/getPage': (call) => {
      const { publishTime = '', programState = '' } = call.params
      // The date matches by its beginning, so a year and month select that month. `1,3` selects
      // two groups, and an empty filter lets everything through.
      const wanted = programs()
        .filter((program) => program.publishTime.startsWith(publishTime))
        .filter((program) => !programState || programState.split(',').includes(String(program.programState)))
      return ok(page(call, wanted))
    },
  },
}
