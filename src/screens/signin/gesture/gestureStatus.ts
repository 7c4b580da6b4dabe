/** Whether the path on a pad was wrong, as its owner says. */
export type GestureStatus = 'normal' | 'wrong'

export type StatusProps = { status: GestureStatus }
export type StatusColors = { wrongColor: string; rightColor: string }

export function statusColor(status: GestureStatus, { wrongColor, rightColor }: StatusColors): string {
  return status === 'wrong' ? wrongColor : rightColor
}
