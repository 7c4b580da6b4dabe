/*
 * Plays one video on a black ground with a share button below it. VideoView reports its status
 * through onStatus into state, and that state feeds the controls drawn over it. The controls steer
 * the player through the shared ref, so this component is the link between the two. The button
 * just calls onSharePress, and the parent decides what sharing means.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { KQButton } from '@/components/KQButton'
import { SafeAreaBottom } from '@/components/SafeAreaBottom'
import { serverUrl } from '@/components/serverUrl'
import type { AcquisitionVideo } from '@/core/requests/guestVideos'
import { useRootSelector } from '@/core/store/hooks'
import { VideoView } from '@/platform/VideoView'
import type { VideoHandle, VideoStatus } from '@/platform/VideoView.types'
import { colors, dimensions } from '@/res'
import { VideoControllersView } from './VideoControllersView'

type VideoPlayerProps = { video: AcquisitionVideo; onSharePress: () => void }

export function VudazeVideoView({ video, onSharePress }: VideoPlayerProps) {
  const { videoFile, videoImg, videoTitle } = video
  // The video file and its poster are both resolved against this domain from the store.
  const domain = useRootSelector((state) => state.domains.ovlDomain)
  const player = useRef<VideoHandle>(null)
  // Starts as not loaded, so the controls show their spinner until the player reports otherwise.
  const [status, setStatus] = useState<VideoStatus>({ isLoaded: false })
  return (
    <View style={styles.ground}>
      <View style={styles.stage}>
        <VideoView
          ref={player}
          uri={serverUrl(videoFile, domain)}
          poster={serverUrl(videoImg, domain)}
          style={styles.fill}
          onStatus={setStatus}
        />
        <VideoControllersView player={player} status={status} title={videoTitle} />
      </View>
      <SafeAreaBottom>
        <View style={styles.foot}>
          <KQButton gradient size="none" text="一键获客" style={styles.button} onPress={onSharePress} />
        </View>
      </SafeAreaBottom>
    </View>
  )
}

/**
 * The stage takes the height left between the top bars and the foot, and the controls fill the
 * stage, so they don't cover the button.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, paddingTop: dimensions.topBarsHeight, backgroundColor: colors.black },
  stage: { flex: 1 },
  fill: { flex: 1 },
  foot: { height: 96, justifyContent: 'center', alignItems: 'center' },
  button: { width: 156, height: 36, borderRadius: 18 },
})
