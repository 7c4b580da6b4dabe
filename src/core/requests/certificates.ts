import { useQuery } from '@tanstack/react-query'
import { QueryKeys } from '../query/queryKeys'
import { type Reply, readTexts, requestData, type Texts } from './requestData'

const documentTexts = [
  'credentialsCode',
  'credentialsName',
  'ifNeedTest',
  'ifUpload',
  'credentialsNum',
  'credentialsDate',
  'romoteUrl',
] as const
const typeTexts = ['credentialsCode', 'credentialsName', 'ifUpload'] as const

/** One paper of a certificate. `ifNeedTest` "0": it may be left out. */
export type CertificateDocument = Texts<(typeof documentTexts)[number]>
/** A certificate that an advisor can hold. `ifUpload` "1": it is on file. */
export type CertificateType = Texts<(typeof typeTexts)[number]> & { level3List: CertificateDocument[] }
export type CertificateCategory = { credentialsName: string; level2List: CertificateType[] }
export type CertificateTree = { level1List: CertificateCategory[] }

type TypeReply = Reply<(typeof typeTexts)[number]> & {
  level3List?: Reply<(typeof documentTexts)[number]>[] | null
}
type TreeReply = { level1List?: { credentialsName?: string | null; level2List?: TypeReply[] | null }[] | null }

export async function requestCredentialsTree(): Promise<CertificateTree> {
  const tree = await requestData<TreeReply>('/wd/TPlannerCredentialsTreeController/getTree')
  return {
    level1List: (tree?.level1List ?? []).map(({ credentialsName, level2List }) => ({
      credentialsName: credentialsName ?? '',
      level2List: (level2List ?? []).map((type) => ({
        ...readTexts(type, typeTexts),
        level3List: (type.level3List ?? []).map((document) => readTexts(document, documentTexts)),
      })),
    })),
  }
}

/** Every certificate that the company knows, by category, with what the advisor has uploaded. */
export const useQueryCredentialsTree = (userId: string) =>
  useQuery({
    queryKey: [QueryKeys.CredentialsTree, userId],
    queryFn: requestCredentialsTree,
    enabled: userId !== '',
  })

const myTexts = [
  'credentialsCode',
  'credentialsName',
  'credentialsCode1',
  'credentialsName1',
  'auditState',
  'auditDesc',
] as const
const entryTexts = [
  'credentialsCode',
  'credentialsNum',
  'credentialsDate',
  'localPath',
  'credentialsName',
  'ifNeedTest',
] as const

/** A paper as the advisor fills it in; `localPath` is the address of its photo on the server. */
export type DocumentEntry = Texts<(typeof entryTexts)[number]> & { ifUpload?: string }
/** How far a certificate has come; others are accepted. */
export const CertificateAuditState = { InReview: '0', Refused: '1' } as const
/**
 * A certificate that the advisor has handed in. The names that end in 1 are its category's; `auditDesc` says why it was
 * refused.
 */
export type MyCertificate = Texts<(typeof myTexts)[number]> & { credentialsList: DocumentEntry[] }
type MyReply = Reply<(typeof myTexts)[number]> & { credentialsList?: Reply<(typeof entryTexts)[number]>[] | null }

export async function requestCredentialsList(params: { page: string; rows: string }): Promise<MyCertificate[]> {
  const rows = await requestData<MyReply[]>('/wd/TPlannerCredentialsFileController/getMyCredentialsList', params)
  return (rows ?? []).map((row) => ({
    ...readTexts(row, myTexts),
    credentialsList: (row.credentialsList ?? []).map((document) => readTexts(document, entryTexts)),
  }))
}

type Upload = Pick<MyCertificate, 'credentialsCode' | 'credentialsName' | 'credentialsList'>

/** Hands a certificate in, to be looked at. */
export const requestUpload = ({ credentialsCode, credentialsName, credentialsList }: Upload) =>
  requestData('/wd/TPlannerCredentialsFileController/upload', {
    credentialsCode,
    credentialsName,
    credentialsList: JSON.stringify(credentialsList),
  })
