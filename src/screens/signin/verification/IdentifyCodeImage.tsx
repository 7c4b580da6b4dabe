/*
 * Shows a picture inside a button and loads another one when it is tapped. The image is mounted
 * only after `sessionClosed` has resolved; until then a coloured ground of the same size stands
 * there, so the layout doesn't jump. A tap changes the timestamp in the address, and the new
 * address makes the image load again.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { sessionClosed } from '@/core/http/session'
import { useRootSelector } from '@/core/store/hooks'
import { colors } from '@/res'

/** The picture code of this session; a tap loads another one. */
export function IdentifyCodeImage() {
  const domain = useRootSelector((state) => state.domains.ovlDomain)
  // Kept in state, so that a redraw leaves the address as it is, and with it the picture that is
  // being typed off.
  const [timestamp, setTimestamp] = useState(() => Date.now())
  const isSessionNew = useSessionClosed()
  return (
    <KQTouchableOpacity
      onPress={() => setTimestamp(Date.now())}
      style={styles.size}
      accessibilityRole="button"
      accessibilityLabel="换一张图形验证码"
    >
      <View style={styles.ground}>
        {isSessionNew && (
          <Image
            source={{ uri: `${domain}/fundmobile/mobile/checkCodeImg?rnTimestamp=${timestamp}` }}
            style={styles.size}
          />
        )}
      </View>
    </KQTouchableOpacity>
  )
}

/** Loading the picture opens a session, so an old one has to be closed first. */
function useSessionClosed(): boolean {
  const [isClosed, setIsClosed] = useState(false)
  useEffect(() => {
    void sessionClosed().then(() => setIsClosed(true))
  }, [])
  return isClosed
}

const styles = StyleSheet.create({
  size: { width: 102, height: 28 },
  ground: { width: 102, height: 28, backgroundColor: colors.background },
})
