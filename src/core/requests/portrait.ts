import { count, list, record, requestData, text } from './requestData'

const readOverview = record({
  /** All friends. */
  total_num: text,
  /** Friends who hold something. */
  cun_num: text,
  /** New accounts of the last seven days. */
  bk_num: text,
  /** Friends who haven't proved who they are. */
  wbk_num: text,
})
export type DataOverView = ReturnType<typeof readOverview>

export const requestDataOverView = async () => readOverview(await requestData('/wd/Personas/dataOverView'))

/** One answer among several. */
const readAnswer = record({
  option_desc: text,
  /** The share of friends who gave it. */
  percent: count,
  /** Their number, which may be empty. */
  num: text,
})
export type LabelPercentItem = ReturnType<typeof readAnswer>

const answers = list(readAnswer)
const readShares = record({ age: answers, sex: answers, risk: answers, planPeriod: answers, planFeature: answers })
export type LabelPercent = ReturnType<typeof readShares>

export const requestLabelPercent = async () => readShares(await requestData('/wd/Personas/labelPercent'))
