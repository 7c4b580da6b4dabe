import type { ImageSourcePropType } from 'react-native'
import type { PrivateShelfProduct } from '@/core/requests/privateProducts'
import { colors, images } from '@/res'

type SaleState = { code: string; text: string; corner: ImageSourcePropType; color: string }

const saleStates: SaleState[] = [
  { code: '1', text: '预约中', corner: images.icAppointRaise, color: '#E96543' },
  { code: '2', text: '募集中', corner: images.icAppointRaise, color: '#5F78E6' },
  { code: '3', text: '运作中', corner: images.icAppointProcessing, color: '#E65252' },
  { code: '4', text: '已募满', corner: images.icAppointFully, color: '#F17300' },
]

/** The server sends the code or the text. */
export const saleStateOf = (sent: string) => saleStates.find(({ code, text }) => sent === code || sent === text)

const riskNames = ['低风险', '中低风险', '中风险', '中高风险', '高风险']

/** The name of a risk level such as "R3". */
export const genarateRiskName = (riskLevel: string) => riskNames[Number(riskLevel[1]) - 1] ?? ''

export const salesChannelOf = (channel: string) => (Number(channel) === 1 ? '线上销售' : '线下销售')

/** The first figure is mostly a return, which is coloured by its sign. */
export function headlineColor(figure: string): string {
  if (figure === '--') return colors.title
  return figure.startsWith('-') ? colors.negative : colors.positive
}

const joined = (texts: string[]) => texts.filter(Boolean).join(' | ')

/** The conditions of a purchase in one line. */
export const cardFacts = ({ periodLockUpDate, riskLevel, minInvestAmount }: PrivateShelfProduct) =>
  joined([periodLockUpDate, genarateRiskName(riskLevel), minInvestAmount])

export const pageFacts = ({ riskLevel, minInvestAmount, periodLockUpDate, saleChannel }: PrivateShelfProduct) =>
  joined([genarateRiskName(riskLevel), minInvestAmount, periodLockUpDate, salesChannelOf(saleChannel)])
