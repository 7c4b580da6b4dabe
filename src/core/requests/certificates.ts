import { useQuery } from '@tanstack/react-query'
import { QueryKeys } from '../query/queryKeys'
import { list, record, requestData, text } from './requestData'

/** One paper of a certificate. */
const readDocument = record({
  credentialsCode: text,
  credentialsName: text,
  /** "0": the paper may be left out. */
  ifNeedTest: text,
  ifUpload: text,
  credentialsNum: text,
  credentialsDate: text,
  romoteUrl: text,
})
export type CertificateDocument = ReturnType<typeof readDocument>

/** A certificate that an advisor can hold. */
const readType = record({
  credentialsCode: text,
  credentialsName: text,
  /** "1": it is on file. */
  ifUpload: text,
  level3List: list(readDocument),
})
export type CertificateType = ReturnType<typeof readType>

const readCategory = record({ credentialsName: text, level2List: list(readType) })
export type CertificateCategory = ReturnType<typeof readCategory>

const readTree = record({ level1List: list(readCategory) })
export type CertificateTree = ReturnType<typeof readTree>

export const requestCredentialsTree = async () =>
  readTree(await requestData('/wd/TPlannerCredentialsTreeController/getTree'))

/** Every certificate that the company knows, by category, with the papers that the advisor has uploaded. */
export const useQueryCredentialsTree = (userId: string) =>
  useQuery({
    queryKey: [QueryKeys.CredentialsTree, userId],
    queryFn: requestCredentialsTree,
    enabled: userId !== '',
  })

/** A paper as the advisor fills it in. */
const readEntry = record({
  credentialsCode: text,
  credentialsNum: text,
  credentialsDate: text,
  /** The address of the paper's photo on the server. */
  localPath: text,
  credentialsName: text,
  ifNeedTest: text,
})
export type DocumentEntry = ReturnType<typeof readEntry> & { ifUpload?: string }

/** The state of a certificate; all other states are accepted ones. */
export const CertificateAuditState = { InReview: '0', Refused: '1' } as const

/** A certificate that the advisor has handed in. */
const readMyCertificate = record({
  credentialsCode: text,
  credentialsName: text,
  /** The category's code. */
  credentialsCode1: text,
  /** The category's name. */
  credentialsName1: text,
  auditState: text,
  /** The reason for a refusal. */
  auditDesc: text,
  credentialsList: list((sent): DocumentEntry => readEntry(sent)),
})
export type MyCertificate = ReturnType<typeof readMyCertificate>

export const requestCredentialsList = async (params: { page: string; rows: string }) =>
  list(readMyCertificate)(await requestData('/wd/TPlannerCredentialsFileController/getMyCredentialsList', params))

type Upload = Pick<MyCertificate, 'credentialsCode' | 'credentialsName' | 'credentialsList'>

/** Hands a certificate in, to be looked at. */
export const requestUpload = ({ credentialsCode, credentialsName, credentialsList }: Upload) =>
  requestData('/wd/TPlannerCredentialsFileController/upload', {
    credentialsCode,
    credentialsName,
    credentialsList: JSON.stringify(credentialsList),
  })
