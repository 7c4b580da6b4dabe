/*
 * Shows one picture across the full screen width inside a scrolling body. PlaceholderImage
 * supplies the callbacks and the image calls them, so the wrapper learns when the picture has
 * loaded and how tall it is.
 */
import { AutoSizeFastImage } from '@/components/media/AutoSizeFastImage'
import { IconPlaceholder } from '@/components/media/IconPlaceholder'
import { PlaceholderImage } from '@/components/media/PlaceholderImage'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { dimensions, stylez } from '@/res'
import { LONG_IMAGE, type LongImageRouteParams } from './longImageRoute'

const { sw, deviceHeight, titleBarHeight } = dimensions
/**
 * The height left under the title bar, used as the initial size of the frame: 800 with a bar of 44
 * leaves 756.
 */
const FULL_HEIGHT = deviceHeight - titleBarHeight

/** A picture as wide as the screen, which can be scrolled. */
function LongImageScreen({ route: { params } }: ScreenProps<LongImageRouteParams>) {
  // The width is fixed and the height is passed up through onHeightChange. The default height is
  // 20 times the width, so a screen 390 wide starts with 7800, room for a very long picture.
  return (
    <Scaffold titleBar={{ title: params.title, bottomLine: true }} useScrollViewAsBody>
      <PlaceholderImage
        type="custom"
        style={{ width: sw, height: FULL_HEIGHT }}
        placeholderElement={<IconPlaceholder style={stylez.flex1} />}
        renderCustom={({ onLoad, onHeightChange }) => (
          <AutoSizeFastImage
            source={{ uri: params.imageUri }}
            width={sw}
            defaultHeight={20 * sw}
            priority="normal"
            onLoad={onLoad}
            onHeightChange={onHeightChange}
          />
        )}
      />
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: LONG_IMAGE, component: LongImageScreen }
