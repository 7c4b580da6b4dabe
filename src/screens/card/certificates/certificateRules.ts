import { partition } from 'es-toolkit/array'
import { CertificateAuditState, type CertificateType, type DocumentEntry } from '@/core/requests/certificates'

const notes: Record<string, string> = {
  [CertificateAuditState.InReview]: '审核中',
  [CertificateAuditState.Refused]: '审核不通过',
}

/** The state of the audit in words; undefined for accepted certificates. */
export const getStatusByCode = (auditState: string): string | undefined => notes[auditState]

export const isOptional = ({ ifNeedTest }: Pick<DocumentEntry, 'ifNeedTest'>) => ifNeedTest === '0'
const isOnFile = ({ ifUpload }: DocumentEntry) => ifUpload === '1'
const isFilledIn = ({ credentialsNum, credentialsDate, localPath }: DocumentEntry) =>
  Boolean(credentialsNum && credentialsDate && localPath)

/** The papers of a certificate as they are filled in. Optional ones are at the end. */
export function initUploadParams({ level3List }: CertificateType): DocumentEntry[] {
  const entries = level3List.map((document) => {
    const isStored = document.ifUpload === '1'
    return {
      credentialsCode: document.credentialsCode,
      credentialsNum: isStored ? document.credentialsNum : '',
      credentialsDate: isStored ? document.credentialsDate : '',
      localPath: isStored ? document.romoteUrl : '',
      ifUpload: document.ifUpload,
      credentialsName: document.credentialsName,
      ifNeedTest: isOptional(document) ? '0' : '1',
    }
  })
  return [...entries.filter((entry) => !isOptional(entry)), ...entries.filter(isOptional)]
}

export const isAllOnFile = (entries: DocumentEntry[]) => entries.every(isOnFile)

/** Once all required papers are on file, the optional ones are handed in together. */
export function handleIsCanCommit(entries: DocumentEntry[]): boolean {
  const [optional, needed] = partition(entries, isOptional)
  return (needed.every(isOnFile) ? optional : needed).every((entry) => isOnFile(entry) || isFilledIn(entry))
}

/** Optional papers that aren't complete are left out. */
export const toHandIn = (entries: DocumentEntry[]) => [
  ...entries.filter((entry) => !isOptional(entry)),
  ...entries.filter((entry) => isOptional(entry) && isFilledIn(entry)),
]
