import { type Reply, readTexts, requestData, showTime } from './requestData'

/** An agreement that the advisor has signed, and where its document lies. */
export type SignedContract = {
  contractId: string
  /** "2030-05-01", or empty. */
  signDate: string
  contractName: string
  contractAddress: string
}

const fields = ['CONTRACT_ID', 'SIGN_DATE', 'CONTRACT_NAME', 'CONTRACT_ADDRESS'] as const

export async function requestsignContract(): Promise<SignedContract[]> {
  const rows = await requestData<Reply<(typeof fields)[number]>[]>('/wd/AgreeManager/querySignContract')
  return (rows ?? []).map((row) => {
    const { CONTRACT_ID, SIGN_DATE, CONTRACT_NAME, CONTRACT_ADDRESS } = readTexts(row, fields)
    return {
      contractId: CONTRACT_ID,
      signDate: showTime(SIGN_DATE, 'yyyy-MM-dd'),
      contractName: CONTRACT_NAME,
      contractAddress: CONTRACT_ADDRESS,
    }
  })
}
