import type { Advisor } from './advisors'
import { day } from './days'
import { picture } from './pictures'
import { dice } from './random'
import { state } from './state'

/** The certificates that an advisor may put on file: categories, their types and the documents of each type. */
const catalogue = [
  {
    code: 'CongYeZiGeLeiZhengShu1',
    name: '从业资格类证书',
    types: ['基金从业资格证书', '证券从业资格证书', '银行从业资格证书'],
  },
  { code: 'LiCaiGuiHuaLeiZhengShu1', name: '理财规划类证书', types: ['理财规划师', '养老规划师'] },
  { code: 'FenXiShiLeiZhengShu1', name: '分析师类证书', types: ['金融分析师'] },
  { code: 'BaoXianHangYeZhengShu1', name: '保险行业证书', types: ['保险从业资格证书'] },
  { code: 'JinRongHangYeZhengShu1', name: '金融行业证书', types: ['会计专业资格证书'] },
].map((category) => ({
  ...category,
  types: category.types.map((name, index) => {
    const code = `${category.code}-${index + 1}`
    return {
      code,
      name,
      documents: [
        { code: `${code}-1`, name, isNeeded: true },
        { code: `${code}-2`, name: '成绩合格证明', isNeeded: false },
      ],
    }
  }),
}))

export const fundCertificate = catalogue[0]!.types[0]!.code

export type CertificateDocument = { code: string; number: string; date: string; picture: string }
/** `audit`: "0" being looked at, "1" refused, "2" accepted. */
export type Certificate = { type: string; audit: '0' | '1' | '2'; remark: string; documents: CertificateDocument[] }

/** Newcomers and those who stand before an assessment haven't got their fund certificate yet. */
const isWithoutFundCertificate = ({ toSign, isAssessed }: Advisor) => toSign.intermediary || isAssessed

function firstCertificates(advisor: Advisor): Certificate[] {
  const planner = catalogue[1]!.types[0]!.code
  const types = isWithoutFundCertificate(advisor) ? [planner] : [fundCertificate, planner]
  return types.map((type) => {
    const number = String(dice(`certificate ${advisor.id} ${type}`).int(10_000_000, 99_999_999))
    const document = { code: `${type}-1`, number, date: day(900), picture: picture('证书', { tone: 'gold' }) }
    return { type, audit: '2', remark: '', documents: [document] }
  })
}

const filed = state(() => new Map<string, Certificate[]>())

/** What an advisor has put on file. */
export function certificatesOf(advisor: Advisor): Certificate[] {
  const known = filed.value.get(advisor.id) ?? firstCertificates(advisor)
  filed.value.set(advisor.id, known)
  return known
}

export const holdsFundCertificate = (advisor: Advisor) =>
  certificatesOf(advisor).some(({ type, audit }) => type === fundCertificate && audit === '2')

/** The accepted ones, as the advisor's card names them. */
export function showAccepted(advisor: Advisor) {
  const accepted = certificatesOf(advisor).filter(({ audit }) => audit === '2')
  return catalogue.flatMap(({ code, name, types }) =>
    types
      .filter((type) => accepted.some((certificate) => certificate.type === type.code))
      .map((type) => ({ credentialsName: type.name, credentialsName1: name, credentialsCode1: code })),
  )
}

/** The whole catalogue, with what the advisor has uploaded. */
export function showCatalogue(advisor: Advisor) {
  const certificates = certificatesOf(advisor)
  return {
    level1List: catalogue.map(({ code, name, types }) => ({
      credentialsCode: code,
      credentialsName: name,
      level2List: types.map((type) => {
        const uploaded = certificates.find((certificate) => certificate.type === type.code)
        return {
          credentialsCode: type.code,
          credentialsName: type.name,
          ifUpload: uploaded ? '1' : '0',
          level3List: type.documents.map((document) => {
            const stored = uploaded?.documents.find((each) => each.code === document.code)
            return {
              credentialsCode: document.code,
              credentialsName: document.name,
              ifNeedTest: document.isNeeded ? '1' : '0',
              ifUpload: stored ? '1' : '0',
              credentialsNum: stored?.number ?? null,
              credentialsDate: stored?.date ?? null,
              romoteUrl: stored?.picture ?? null,
            }
          }),
        }
      }),
    })),
  }
}
