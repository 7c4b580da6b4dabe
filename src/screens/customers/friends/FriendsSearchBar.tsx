/*
 * Draws the bar at the top with a search field and a help button. The field is no text input: it
 * only looks like one, and a tap opens the screen that does the searching. The help button reports
 * the tap and opens a web page under the domain kept in the store.
 */
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { Navigation } from '@/core/navigation'
import { useRootSelector } from '@/core/store/hooks'
import { trackNoticeTrack } from '@/platform/trackers'
import { colors, dimensions, images } from '@/res'
import { pushToWebScreen } from '@/web/webRoute'
import { pushToFindCustomerScreen } from '../search/findCustomerRoute'

export function FriendsSearchBar({ navigation }: { navigation: Navigation }) {
  // Read through the selector, so that a domain changed in the store is used from the next render
  // on.
  const ovlDomain = useRootSelector((state) => state.domains.ovlDomain)
  const openHelp = () => {
    trackNoticeTrack({ notice_name: '好友页公告栏', notice_title: '想知道好友数据更新时间？点这里' })
    pushToWebScreen(navigation, { title: '详情', uri: `${ovlDomain}/wechat/#/shop/helpcenter/1177?type=1` })
  }
  return (
    <View style={styles.bar}>
      <KQTouchableOpacity style={styles.field} onPress={() => pushToFindCustomerScreen(navigation)}>
        <Image source={images.icIconCustonerSearch} style={styles.searchIcon} />
        <Text style={styles.hint}>搜索好友姓名或手机号等</Text>
      </KQTouchableOpacity>
      <KQTouchableOpacity accessibilityLabel="数据更新说明" style={styles.help} onPress={openHelp}>
        <Image source={images.icIconCustomerHelp} style={styles.helpIcon} />
      </KQTouchableOpacity>
    </View>
  )
}

/**
 * The status bar's height is padding, so the white ground reaches up behind it. The right edge has
 * no padding of its own, because the help button brings it and so gets a larger area to tap.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: dimensions.statusBarHeight,
    paddingLeft: dimensions.h,
    backgroundColor: colors.white,
  },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 36,
    marginVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 18,
    backgroundColor: colors.background,
  },
  searchIcon: { width: 16, height: 16, marginRight: 8 },
  hint: { fontSize: 13, color: colors.subtitle },
  help: { padding: dimensions.h },
  helpIcon: { width: 20, height: 20 },
})
