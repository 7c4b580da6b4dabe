import { LinearGradient } from 'expo-linear-gradient'

/** A line beside a heading that fades out on the far side. */
export function FadingLine({ isReversed = false }: { isReversed?: boolean }) {
  const colors = ['rgba(198, 155, 58, 0)', 'rgba(198, 155, 58, 1)'] as const
  const [from, to] = isReversed ? [1, 0] : [0, 1]
  return (
    <LinearGradient colors={colors} start={{ x: from, y: 0 }} end={{ x: to, y: 0 }} style={{ width: 40, height: 1 }} />
  )
}
