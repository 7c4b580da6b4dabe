/** What the owner of a pad thinks of the path on it. */
export type GestureStatus = 'normal' | 'wrong'

export type StatusProps = { status: GestureStatus }
export type StatusColors = { wrongColor: string; rightColor: string }

export function statusColor(status: GestureStatus, { wrongColor, rightColor }: StatusColors): string {
  return status === 'wrong' ? wrongColor : rightColor
}
