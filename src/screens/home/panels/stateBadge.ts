import type { ImageSourcePropType } from 'react-native'
import { images } from '@/res'

const pictures = new Map<string | undefined, ImageSourcePropType>([
  ['即将晋升', images.icFapLevelRise],
  ['保级成功', images.icFapRelegationSuccess],
  ['未保级', images.icFapLevelDown],
])

/** The stamp for the server's verdict on the advisor's level. */
export function stateBadge(state: string | undefined) {
  const source = pictures.get(state)
  return source ? { source, size: 92 } : undefined
}
