import dayjs from 'dayjs'
import { state } from './state'

/** The accounts that can sign in. They share one password, and their phone numbers don't exist. */
export type Advisor = {
  id: string
  phone: string
  password: string
  name: string
  /** Describes the account in the list that the start command prints. */
  note: string
  promoCode: string
  /** 0 none, 1 both dashboards, 2 that of leaders, 3 that of institutional advisors. */
  dashboards: 0 | 1 | 2 | 3
  /** False for an account without the rights of an advisor. */
  isAdvisor: boolean
  isBlacklisted: boolean
  isComplianceOn: boolean
  /** True if the app reminds the advisor of the next assessment. */
  isAssessed: boolean
  /** Employed by the technology company, whose contract is signed elsewhere. */
  isTechnologist: boolean
  /** Agreements that aren't signed yet. */
  toSign: { intermediary: boolean; studio: boolean; signedOldVersion: boolean }
  friendCount: number
  city: string
  team: string
  studio: string
  joinedDaysAgo: number
}

export const samplePassword = 'orvela2024'

const ordinary = {
  password: samplePassword,
  dashboards: 0,
  isAdvisor: true,
  isBlacklisted: false,
  isComplianceOn: false,
  isAssessed: false,
  isTechnologist: false,
  toSign: { intermediary: false, studio: false, signedOldVersion: false },
  friendCount: 60,
  city: '杭州',
  team: '杭州三组',
  studio: '青禾财富工作室',
  joinedDaysAgo: 1460,
} satisfies Partial<Advisor>

const advisors = state((): Advisor[] => [
  {
    ...ordinary,
    id: '100001',
    phone: '16800000001',
    name: '沈予安',
    note: 'thousands of friends',
    promoCode: 'SYA001',
    friendCount: 3600,
  },
  {
    ...ordinary,
    id: '100002',
    phone: '16800000002',
    name: '程若溪',
    note: 'team leader',
    promoCode: 'CRX002',
    dashboards: 2,
    // So long ago that some months were paid by older rules.
    joinedDaysAgo: dayjs().diff('2019-08-15', 'day'),
  },
  {
    ...ordinary,
    id: '100003',
    phone: '16800000003',
    name: '陆砚清',
    note: 'manager, both dashboards',
    promoCode: 'LYQ003',
    dashboards: 1,
  },
  {
    ...ordinary,
    id: '100004',
    phone: '16800000004',
    name: '温书瑶',
    note: 'agreements to sign',
    promoCode: 'WSY004',
    toSign: { intermediary: true, studio: true, signedOldVersion: true },
  },
  {
    ...ordinary,
    id: '100005',
    phone: '16800000005',
    name: '贺一舟',
    note: 'compliance mode',
    promoCode: 'HYZ005',
    isComplianceOn: true,
  },
  {
    ...ordinary,
    id: '100006',
    phone: '16800000006',
    name: '苏木青',
    note: 'no advisor, no access',
    promoCode: 'SMQ006',
    isAdvisor: false,
    friendCount: 0,
  },
  {
    ...ordinary,
    id: '100007',
    phone: '16800000007',
    name: '江砺川',
    note: 'blacklisted',
    promoCode: 'JLC007',
    isBlacklisted: true,
    friendCount: 0,
  },
  {
    ...ordinary,
    id: '100008',
    phone: '16800000008',
    name: '叶栖迟',
    note: 'before an assessment',
    promoCode: 'YQC008',
    dashboards: 1,
    isAssessed: true,
  },
  {
    ...ordinary,
    id: '100009',
    phone: '16800000009',
    name: '顾星河',
    note: 'reminded of a contract',
    promoCode: 'GXH009',
    isTechnologist: true,
  },
])

export const allAdvisors = () => advisors.value
export const findAdvisor = (id: string) => advisors.value.find((advisor) => advisor.id === id)
export const findAdvisorByPhone = (phone: string) => advisors.value.find((advisor) => advisor.phone === phone)
