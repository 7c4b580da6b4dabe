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
