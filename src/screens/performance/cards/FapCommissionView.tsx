/*
 * Loads the advisor's monthly and yearly service fees through useCardReply and hands them to
 * FeeOverview, which does the drawing.
 */
import { requestFapServiceCharge } from '@/core/requests/income'
import { FeeOverview } from './FeeOverview'
import { useCardReply } from './useCardReply'

type FapCommissionViewProps = { refreshes: number; onSeeDetailPress: () => void }

/** The service fees of an advisor who is paid by level. */
export function FapCommissionView({ refreshes, onSeeDetailPress }: FapCommissionViewProps) {
  const fees = useCardReply(requestFapServiceCharge, refreshes)
  // Until a first reply has come the card takes up no space.
  if (!fees) return null
  const { monthServiceFee, yearServiceFee } = fees
  return <FeeOverview lastMonth={monthServiceFee} thisYear={yearServiceFee} detail="详情" onPress={onSeeDetailPress} />
}
