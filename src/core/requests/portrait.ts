import { type Figure, readFigure } from '@/platform/money'
import { readTexts, requestData } from './requestData'

const COUNTS = ['total_num', 'cun_num', 'bk_num', 'wbk_num'] as const

/** All friends, those who hold something, new accounts of the last seven days, those who haven't proved who they are. */
export type DataOverView = Record<(typeof COUNTS)[number], string>

/** One answer among several, with the share of friends who gave it in percent and, sometimes, their number. */
export type LabelPercentItem = { option_desc: string; percent: number; num: string }

const LISTS = ['age', 'sex', 'risk', 'planPeriod', 'planFeature'] as const
export type LabelPercent = Record<(typeof LISTS)[number], LabelPercentItem[]>

export async function requestDataOverView(): Promise<DataOverView> {
  const data = await requestData<Partial<Record<keyof DataOverView, Figure>>>('/wd/Personas/dataOverView')
  return readTexts(data ?? {}, COUNTS)
}

export async function requestLabelPercent(): Promise<LabelPercent> {
  type Item = { option_desc?: string | null; percent?: Figure; num?: Figure }
  const data = await requestData<Partial<Record<keyof LabelPercent, Item[] | null>>>('/wd/Personas/labelPercent')
  const readItem = ({ option_desc, percent, num }: Item): LabelPercentItem => ({
    option_desc: option_desc ?? '',
    percent: readFigure(percent) ?? 0,
    num: String(num ?? ''),
  })
  return Object.fromEntries(LISTS.map((list) => [list, (data?.[list] ?? []).map(readItem)])) as LabelPercent
}
