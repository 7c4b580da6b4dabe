/*
 * Joins the player, its controls and an error view through one status. The player reports each
 * status to the state here, which decides what is drawn: the controls once the video is loaded, or
 * the error view in place of the player after a failure. The controls act on the player through
 * the shared ref.
 */
import { useRef, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { TitleBar, type TitleBarProps } from '@/components/TitleBar'
import { VideoView } from '@/platform/VideoView'
import type { VideoHandle, VideoStatus } from '@/platform/VideoView.types'
import { colors, images } from '@/res'
import { PortraitControllersView } from './PortraitControllersView'

type VideoContainerProps = {
  fileName: string
  fileUri: string
  actions?: TitleBarProps['actions']
  onBackPress?: () => void
  style?: StyleProp<ViewStyle>
}

/** A video player with a title bar above and controls below the picture. */
export function VideoContainer({ fileName, fileUri, actions, onBackPress, style }: VideoContainerProps) {
  const video = useRef<VideoHandle>(null)
  // This first value has no failure in it, so the player is mounted. A press on the error view
  // sets the same value again, which mounts a new player and so starts another attempt.
  const [status, setStatus] = useState<VideoStatus>({ isLoaded: false })
  return (
    <View style={[styles.container, style]}>
      <TitleBar bottomLine backIcon={images.icClose} title={fileName} actions={actions} onBackPress={onBackPress} />
      {!status.isLoaded && status.hasFailed ? (
        <StatefulContainer type="error" onErrorPress={() => setStatus({ isLoaded: false })} />
      ) : (
        <View style={styles.stage}>
          <VideoView ref={video} uri={fileUri} style={styles.video} fit="contain" onStatus={setStatus} />
          <View style={styles.controls}>
            {status.isLoaded && (
              <PortraitControllersView
                videoRef={video}
                status={status}
                onFullscreenPress={() => video.current?.enterFullscreen()}
              />
            )}
          </View>
        </View>
      )}
    </View>
  )
}

/**
 * The strip for the controls is 140 high even while it is empty, so the picture doesn't change its
 * size when they appear.
 */
const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: colors.white },
  stage: { flex: 1, backgroundColor: colors.black },
  video: { flex: 1, width: '100%' },
  controls: { width: '100%', height: 140 },
})
