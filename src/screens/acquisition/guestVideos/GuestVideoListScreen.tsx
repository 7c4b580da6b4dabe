/*
 * Shows the guest videos under text tabs, one tab for each channel that the query returns.
 * QueryContainer wraps the tabs and follows the state of that query, and each page is a ListScene
 * that loads the videos of its own channel. STACK_CONFIG ties the screen to its route name.
 */
import { StyleSheet } from 'react-native'
import { QueryContainer } from '@/components/lists/QueryContainer'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { useQueryVideoChannelIds } from '@/core/requests/guestVideos'
import { colors } from '@/res'
import { TextTabs } from '../pager/TextTabs'
import { GUEST_VIDEO_LIST } from './guestVideoListRoute'
import { ListScene } from './ListScene'

/** Videos to share with friends, by channel. */
function GuestVideoListScreen({ navigation }: ScreenProps) {
  const channels = useQueryVideoChannelIds()
  // No data yet gives an empty list of tabs. The key is the position, so the first two channels
  // get "0" and "1".
  const tabs = (channels.data ?? []).map(({ videoChannelId, channelName }, index) => ({
    key: String(index),
    text: channelName,
    videoChannelId,
  }))
  return (
    <Scaffold titleBar={{ title: '视频中心' }} safeAreaStyle={styles.ground}>
      <QueryContainer result={[channels]}>
        <TextTabs
          tabs={tabs}
          renderPage={({ videoChannelId }) => <ListScene navigation={navigation} videoChannelId={videoChannelId} />}
        />
      </QueryContainer>
    </Scaffold>
  )
}

const styles = StyleSheet.create({ ground: { backgroundColor: colors.background } })

export const STACK_CONFIG = { name: GUEST_VIDEO_LIST, component: GuestVideoListScreen }
