/*
 * Draws a poster at a fixed width, with a placeholder that fills most of the screen's height until
 * the image reports its size. Without an address only the placeholder is visible.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { IconPlaceholder } from '@/components/media/IconPlaceholder'
import { CachedImage } from '@/platform/CachedImage'
import { dimensions } from '@/res'

type PosterPictureProps = { address: string | undefined; width: number }

/** Takes the height of the poster once it has loaded. */
export function PosterPicture({ address, width }: PosterPictureProps) {
  // Zero means that no image has loaded yet. Afterwards the height follows the image's
  // proportions: 1000 by 1600 at a width of 335 gives 1600 * 335 / 1000 = 536.
  const [height, setHeight] = useState(0)
  return (
    <View style={{ width, height: height || dimensions.sh - 144 }}>
      {height === 0 && <IconPlaceholder style={{ flex: 1 }} />}
      <CachedImage
        source={address && { uri: address }}
        transition={300}
        style={{ position: 'absolute', width: '100%', height: '100%' }}
        onLoad={({ source }) => setHeight((source.height * width) / source.width)}
      />
    </View>
  )
}
