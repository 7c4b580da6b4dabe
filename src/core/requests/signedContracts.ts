import { type Fields, list, requestData, showTime, text } from './requestData'

/** An agreement that the advisor has signed. */
const toContract = (row: Fields) => ({
  contractId: text(row.CONTRACT_ID),
  /** "2030-05-01", or empty. */
  signDate: showTime(row.SIGN_DATE, 'yyyy-MM-dd'),
  contractName: text(row.CONTRACT_NAME),
  /** The path of its document. */
  contractAddress: text(row.CONTRACT_ADDRESS),
})
export type SignedContract = ReturnType<typeof toContract>

export const requestsignContract = async () => list(toContract)(await requestData('/wd/AgreeManager/querySignContract'))
