/*
 * Keeps the certificates of each advisor and shows them in three forms: the accepted ones for the
 * card, the whole catalogue with upload marks, and the handed-in ones with their audit. A fixed
 * catalogue of categories, types and papers gives the codes that link everything together. An
 * advisor's list is made up on first access and kept in shared state; filing a certificate
 * replaces the kept list. The views look up names in the catalogue by code, so a kept certificate
 * must carry codes that exist there.
 */
import type { Advisor } from './advisors'
import { day } from './days'
import { picture } from './pictures'
import { dice } from './random'
import { state } from './state'

/** The certificates that advisors can hand in, with their papers, by category. */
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
    // Codes are built from positions: the second type of the first category is
    // "CongYeZiGeLeiZhengShu1-2", and its papers add "-1" and "-2" to that. A type inserted before
    // others would shift their codes.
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

/**
 * This relies on the fund certificate being the first type of the first category.
 */
export const fundCertificate = catalogue[0]!.types[0]!.code

export type CertificateDocument = { code: string; number: string; date: string; picture: string }
/** `audit`: "0" in review, "1" refused, "2" accepted. */
export type Certificate = { type: string; audit: '0' | '1' | '2'; remark: string; documents: CertificateDocument[] }

/** New advisors have no certificates, and those before an assessment lack the one for funds. */
function firstTypes({ toSign, isAssessed }: Advisor) {
  // The gaps skip types by position in the flattened catalogue: fund is 0, security 1, planner 3
  // and insurance 6. Any change to the order of the catalogue must be matched here.
  const [fund, security, , planner, , , insurance] = catalogue.flatMap(({ types }) => types)
  if (toSign.intermediary) return []
  const accepted = isAssessed ? [planner!] : [fund!, planner!]
  return [
    ...accepted.map((type) => ({ type, audit: '2', remark: '' }) as const),
    { type: insurance!, audit: '1', remark: '照片不清晰，请重新拍摄后提交' } as const,
    { type: security!, audit: '0', remark: '' } as const,
  ]
}

function firstCertificates(advisor: Advisor): Certificate[] {
  // The rest pattern gathers audit and remark, so both are copied into the certificate together.
  return firstTypes(advisor).map(({ type: { code, name }, ...audit }) => {
    const number = String(dice(`certificate ${advisor.id} ${code}`).int(10_000_000, 99_999_999))
    const photo = picture(name, { subtitle: advisor.name, width: 670, height: 502, tone: 'gold' })
    // Just the required paper, "-1", is filed. The optional "-2" therefore shows as not uploaded
    // in the catalogue.
    return { type: code, ...audit, documents: [{ code: `${code}-1`, number, date: day(900), picture: photo }] }
  })
}

const filed = state(() => new Map<string, Certificate[]>())

/** The certificates of an advisor. */
export function certificatesOf(advisor: Advisor): Certificate[] {
  // An empty list counts as known, since ?? replaces only a missing entry. An advisor who starts
  // with no certificates is not given new ones on the next call.
  const known = filed.value.get(advisor.id) ?? firstCertificates(advisor)
  filed.value.set(advisor.id, known)
  return known
}

/**
 * Having filed the certificate is not enough: while it is in review or refused, this is false.
 * Filing it again also makes it false, as the audit goes back to "0".
 */
export const holdsFundCertificate = (advisor: Advisor) =>
  certificatesOf(advisor).some(({ type, audit }) => type === fundCertificate && audit === '2')

/** The accepted ones, as the advisor's card shows them. */
export function showAccepted(advisor: Advisor) {
  const accepted = certificatesOf(advisor).filter(({ audit }) => audit === '2')
  // Going through the catalogue rather than the advisor's list gives the result catalogue order,
  // whatever order the certificates were filed in.
  return catalogue.flatMap(({ code, name, types }) =>
    types
      .filter((type) => accepted.some((certificate) => certificate.type === type.code))
      .map((type) => ({ credentialsName: type.name, credentialsName1: name, credentialsCode1: code })),
  )
}

/** All certificates, with the advisor's own papers. */
export function showCatalogue(advisor: Advisor) {
  const certificates = certificatesOf(advisor)
  return {
    level1List: catalogue.map(({ code, name, types }) => ({
      credentialsCode: code,
      credentialsName: name,
      level2List: types.map((type) => {
        // The audit plays no part here, so a refused certificate counts as uploaded too.
        const uploaded = certificates.find((certificate) => certificate.type === type.code)
        return {
          credentialsCode: type.code,
          credentialsName: type.name,
          ifUpload: uploaded ? '1' : '0',
          level3List: type.documents.map((document) => {
            // Without a certificate of this type, stored is undefined for each paper, and the
            // number, date and picture are sent as null.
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

/** The certificates that the advisor has handed in, with the state of their audit. */
export const showCertificates = (advisor: Advisor) =>
  certificatesOf(advisor).map(({ type: code, audit, remark, documents }) => {
    // The lookups can assert a result because both sources of kept certificates use catalogue
    // codes: the initial ones are taken from it, and fileCertificate rejects unknown types and
    // papers.
    const category = catalogue.find(({ types }) => types.some((type) => type.code === code))!
    const type = category.types.find((each) => each.code === code)!
    return {
      credentialsCode: code,
      credentialsName: type.name,
      credentialsCode1: category.code,
      credentialsName1: category.name,
      auditState: audit,
      auditDesc: remark,
      credentialsList: documents.map((document) => {
        const { name, isNeeded } = type.documents.find((each) => each.code === document.code)!
        return {
          credentialsCode: document.code,
          credentialsName: name,
          credentialsNum: document.number,
          credentialsDate: document.date,
          localPath: document.picture,
          ifNeedTest: isNeeded ? '1' : '0',
        }
      }),
    }
  })

/** Replaces the advisor's earlier certificate of this type. False if the papers aren't complete. */
export function fileCertificate(advisor: Advisor, code: string | undefined, documents: CertificateDocument[]): boolean {
  // An undefined or unknown code finds no type, which leads to false below.
  const type = catalogue.flatMap(({ types }) => types).find((each) => each.code === code)
  const isComplete = ({ number, date, picture }: CertificateDocument) => Boolean(number && date && picture)
  const isKnown = (document: CertificateDocument) => type?.documents.some((each) => each.code === document.code)
  // Only required papers can be missing; an optional one may be left out.
  const isMissing = (each: { code: string; isNeeded: boolean }) =>
    each.isNeeded && !documents.some((document) => document.code === each.code)
  // Each paper handed in must be complete and belong to the type, even an optional one. A complete
  // "-1" alone passes, but "-1" together with a "-2" that has no number fails as a whole. Nothing
  // is stored before this check has passed.
  if (!type || type.documents.some(isMissing) || !documents.every((each) => isComplete(each) && isKnown(each))) {
    return false
  }
  const others = certificatesOf(advisor).filter((certificate) => certificate.type !== code)
  // The new certificate goes first and starts in review with an empty remark, so an earlier
  // acceptance or refusal of the same type is gone.
  filed.value.set(advisor.id, [{ type: type.code, audit: '0', remark: '', documents }, ...others])
  return true
}
