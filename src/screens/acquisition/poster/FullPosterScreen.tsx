/*
 * Shows a single poster on black, from the address in the route's parameters. The indicator lies
 * over the page until the picture has loaded or failed, and a failure is also told in a toast. As
 * the title bar is switched off, the screen brings its own button for going back.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, ScrollView } from '@/components/basics'
import { KQIndicator } from '@/components/KQIndicator'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { AutoSizeFastImage } from '@/components/media/AutoSizeFastImage'
import { Scaffold } from '@/components/Scaffold'
import { TITLE_BAR_BUTTON_SIZE } from '@/components/TitleBarButton'
import { NETWORK_BUSYNESS } from '@/core/http/errors'
import { closeScreen, type ScreenProps } from '@/core/navigation'
import { nativeToast } from '@/platform/host'
import { colors, dimensions, images } from '@/res'
import { FULL_POSTER, type FullPosterParams } from './posterRoute'

/** A poster as wide as the screen; the rest of it can be scrolled to. */
function FullPosterScreen({ navigation, route }: ScreenProps<FullPosterParams>) {
  const [isLoading, setIsLoading] = useState(true)
  return (
    <Scaffold titleBar={null} statusBar={{ barStyle: 'light-content' }} safeAreaStyle={styles.ground}>
      <ScrollView contentContainerStyle={styles.content}>
        <AutoSizeFastImage
          source={{ uri: route.params.posterUrl }}
          width={dimensions.sw}
          onLoad={() => setIsLoading(false)}
          onError={() => {
            // A failure has to end the loading state as well, or the indicator would go on turning
            // behind the toast.
            setIsLoading(false)
            nativeToast(NETWORK_BUSYNESS)
          }}
        />
      </ScrollView>
      {isLoading && (
        <View style={styles.loading}>
          <KQIndicator size="large" color={colors.white} />
        </View>
      )}
      <KQTouchableOpacity
        activeOpacity={0.6}
        aria-label="返回"
        style={styles.back}
        onPress={() => closeScreen(navigation)}
      >
        <Image source={images.icBack} tintColor={colors.white} style={styles.backIcon} />
      </KQTouchableOpacity>
    </Scaffold>
  )
}

/**
 * `flexGrow` stretches the content to the height of the screen, so a short poster stands in the
 * middle, while a long one outgrows it and scrolls. The loading layer covers the whole screen but
 * lets touches through, so scrolling works meanwhile. The back button is placed from the top of
 * the screen, so the height of the status bar is added to its distance of 8.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: colors.black },
  content: { flexGrow: 1, justifyContent: 'center' },
  loading: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    justifyContent: 'center',
    alignItems: 'center',
    pointerEvents: 'none',
  },
  back: {
    position: 'absolute',
    top: dimensions.statusBarHeight + 8,
    left: dimensions.h,
    width: TITLE_BAR_BUTTON_SIZE,
    height: TITLE_BAR_BUTTON_SIZE,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: TITLE_BAR_BUTTON_SIZE / 2,
    backgroundColor: 'rgba(128, 128, 128, 0.5)',
  },
  backIcon: { width: 20, height: 20 },
})

export const STACK_CONFIG = { name: FULL_POSTER, component: FullPosterScreen }
