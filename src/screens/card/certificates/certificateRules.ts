import { partition } from 'es-toolkit/array'
import { CertificateAuditState, type CertificateType, type DocumentEntry } from '@/core/requests/certificates'

const notes: Record<string, string> = {
  [CertificateAuditState.InReview]: '审核中',
  [CertificateAuditState.Refused]: '审核不通过',
}

/** What an advisor is told of the audit; an accepted certificate speaks for itself. */
export const getStatusByCode = (auditState: string): string | undefined => notes[auditState]

export const isOptional = ({ ifNeedTest }: Pick<DocumentEntry, 'ifNeedTest'>) => ifNeedTest === '0'
const isOnFile = ({ ifUpload }: DocumentEntry) => ifUpload === '1'
const isFilledIn = ({ credentialsNum, credentialsDate, localPath }: DocumentEntry) =>
  Boolean(credentialsNum && credentialsDate && localPath)

/** The documents to fill in, those that may be left out at the end. */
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

/** Once all that is needed is on file, the others are handed in together. */
export function handleIsCanCommit(entries: DocumentEntry[]): boolean {
  const [optional, needed] = partition(entries, isOptional)
  return (needed.every(isOnFile) ? optional : needed).every((entry) => isOnFile(entry) || isFilledIn(entry))
}

/** What is half filled in and not needed stays behind. */
export const toHandIn = (entries: DocumentEntry[]) => [
  ...entries.filter((entry) => !isOptional(entry)),
  ...entries.filter((entry) => isOptional(entry) && isFilledIn(entry)),
]
