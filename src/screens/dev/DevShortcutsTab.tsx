/*
 * Lists buttons that each call one service of the app, such as navigation, events, WeChat, pickers
 * and photos, and reports results mainly through toasts. The buttons come from an array built on
 * each render, so their texts can show the current choices. Pickers and the photo sheet are
 * mounted beside the list and opened through refs; their callbacks write the state that the texts
 * and the picture read.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image, ScrollView, Text } from '@/components/basics'
import { PhotoActionSheet, type PhotoActionSheetHandle } from '@/components/dialogs/PhotoActionSheet'
import { PickerDateModal, type PickerDateModalHandle } from '@/components/pickers/PickerDateModal'
import { PickerModal, type PickerModalHandle } from '@/components/pickers/PickerModal'
import type { PickedDate } from '@/components/pickers/pickedDate'
import { AppEvents, EventBus, useAppEvent } from '@/core/appEvents'
import { appBackToMainScreen, appNavigateToScreen } from '@/core/appNavigation'
import { getOVLDomainByRedux } from '@/core/http/domains'
import type { Navigation } from '@/core/navigation'
import { clearQueries } from '@/core/query/queryClient'
import { getSidFromCookie, logoutToLoginScreen } from '@/core/session/signOut'
import { useLogin } from '@/core/store/hooks'
import { nativeSetAuthFlag, nativeToast } from '@/platform/host'
import { imagePicker } from '@/platform/imagePicker'
import { restartApp } from '@/platform/lifecycle'
import { settings } from '@/platform/settings'
import { nativeRegisterWeChat, nativeShareImage, nativeShareText, WXScene } from '@/platform/wechat'
import { colors, dimensions } from '@/res'
import { pushToQAScreen } from '@/screens/qa/qaRoute'
import { pushToSplashGuideScreen } from '@/screens/splash/splashRoute'
import { pushToExcelScreen } from '@/web/documents/excelRoute'
import { DevButton } from './DevButton'
import { testConfigsWeb } from './testConfigsWeb'

type Shortcut = { text: string; onPress: () => void }

/**
 * The name 哈哈 stands at positions 3 and 6, so a name alone does not identify a choice. The state
 * therefore keeps the index.
 */
const NAMES = ['林一', '周二', '许三', '哈哈', '呵呵', '啦啦', '哈哈', 'lolo']

/** Buttons that try the app's services one by one. */
export function DevShortcutsRoute({ style }: { style?: StyleProp<ViewStyle> }) {
  // The navigation object comes from the hook, because DevScreen hands its pages nothing but a
  // style.
  const navigation = useNavigation<Navigation>()
  const { isLogin } = useLogin()
  const session = useSessionPresence()
  // An empty path means that nothing has been picked yet, and the picture is then not rendered.
  const [picture, setPicture] = useState('')
  const [nameIndex, setNameIndex] = useState(3)
  const [date, setDate] = useState({ year: 2000, month: 5, day: 20 })
  const photoSheet = useRef<PhotoActionSheetHandle>(null)
  const namePicker = useRef<PickerModalHandle>(null)
  const datePicker = useRef<PickerDateModalHandle>(null)

  // This is the receiving end of the EventBus button below. Its payload appears as
  // 收到事件：{"name":"林一","age":18}, so one press tries both sending and listening.
  useAppEvent(AppEvents.Test, (payload) => nativeToast(`收到事件：${JSON.stringify(payload)}`))

  const restartAsNow = async () => {
    // The flag must be stored before the restart, hence the await. If storing it fails, the
    // restart is not reached.
    await nativeSetAuthFlag(isLogin ? 'logined' : 'unlogin')
    restartApp()
  }
  const pickFromLibrary = async () => {
    // A failed or cancelled pick that rejects becomes null here, and the check below then leaves
    // the former picture in place.
    const path = await imagePicker.fromAlbum({ width: 300, height: 400, cropping: true }).catch(() => null)
    if (path) setPicture(path)
  }
  // Serves the photo sheet, and shows the path in a toast besides setting the picture.
  const showPicked = (path: string) => {
    nativeToast(path)
    setPicture(path)
  }

  // The order of this list is fixed, so its index works as the key of a button. The text would
  // not, as two texts change with the state: at first they end in 3, 哈哈 and 2000-5-20.
  const shortcuts: Shortcut[] = [
    { text: '重启', onPress: restartApp },
    { text: '重启（重启前设置 FixAuth 标识）', onPress: () => void restartAsNow() },
    { text: '跳转到 QA 页面', onPress: () => pushToQAScreen(navigation) },
    { text: 'Clear QueryClient', onPress: emptyQueryCache },
    { text: '导航测试：返回首页', onPress: appBackToMainScreen },
    { text: '导航测试：跳转到未授权页', onPress: () => appNavigateToScreen('Authority') },
    { text: '导航测试：模拟登录超时', onPress: () => logoutToLoginScreen({ needRequestLogout: true }) },
    {
      text: '预览 Excel 文件',
      // The address is put together inside the handler, so it uses the domain that is current at
      // the time of the press.
      onPress: () => pushToExcelScreen(navigation, { title: '示例表格', fileUri: sample('/documents/示例表格.xlsx') }),
    },
    { text: `单选，当前值：${nameIndex}, ${NAMES[nameIndex]}`, onPress: () => namePicker.current?.show() },
    { text: `日期选，当前值：${date.year}-${date.month}-${date.day}`, onPress: () => datePicker.current?.show() },
    { text: 'Orvela ：吐司（时间短）', onPress: () => nativeToast('大家好') },
    { text: 'Orvela ：吐司（时间长）', onPress: () => nativeToast('大家好好好好好好好', { long: true }) },
    {
      text: 'WeChat ：注册微信',
      onPress: () => quietly(nativeRegisterWeChat({ appId: settings.weChat.appId })),
    },
    {
      text: 'WeChat ：分享文本给微信好友',
      onPress: () => quietly(nativeShareText({ text: '这是分享的文本', scene: WXScene.Session })),
    },
    {
      text: 'WeChat ：分享网络图片给微信好友',
      onPress: () =>
        quietly(nativeShareImage({ imageUrl: sample('/pictures/drawn.svg?title=Orvela'), scene: WXScene.Session })),
    },
    { text: 'WebView ：testConfigsWeb', onPress: () => testConfigsWeb(navigation) },
    { text: 'Pick a photo from the library', onPress: () => void pickFromLibrary() },
    {
      text: '选择照片',
      // The sheet gets its title, options and callback with the call to show, not as props.
      // Cropping is off here, whereas the library button above crops to 300 by 400.
      onPress: () =>
        photoSheet.current?.show({ title: '选择照片', options: { cropping: false }, onPhotoSlected: showPicked }),
    },
    { text: '测试 EventBus', onPress: () => EventBus.emit(AppEvents.Test, { name: '林一', age: 18 }) },
    {
      text: '启动页',
      onPress: () => pushToSplashGuideScreen(navigation, { onConfirmPress: () => nativeToast('点击了立即体验') }),
    },
  ]

  // Words the three callbacks of the date picker alike. The right button with the initial date
  // gives PickerModal: onRightPress = 2000, 5, 20.
  const tellDate = (button: string, { year, month, day }: PickedDate) =>
    nativeToast(`PickerModal: ${button} = ${year}, ${month}, ${day}`)
  return (
    <>
      <ScrollView style={style} contentContainerStyle={styles.content}>
        <View style={styles.information}>
          <Text style={styles.label}>sid</Text>
          <Text style={styles.value}>{JSON.stringify(session)}</Text>
        </View>
        {shortcuts.map((shortcut, index) => (
          <DevButton key={index} {...shortcut} />
        ))}
        {picture !== '' && <Image source={{ uri: picture }} style={styles.picture} />}
      </ScrollView>
      <PhotoActionSheet ref={photoSheet} />
      <PickerModal
        ref={namePicker}
        pickerConfigs={{ data: NAMES, selectedIndex: nameIndex }}
        onLeftPress={(name) => nativeToast(`PickerModal: onLeftPress = ${name}`)}
        onTitlePress={(name) => nativeToast(`PickerModal: onTitlePress = ${name}`)}
        onRightPress={(name, index) => {
          nativeToast(`PickerModal: onRightPress = ${name}`)
          // Only the right button stores the choice; the left button and the title just report the
          // name. The new index also returns to the picker as its selectedIndex.
          setNameIndex(index)
        }}
      />
      <PickerDateModal
        ref={datePicker}
        pickerConfigs={{
          selectedYear: date.year,
          selectedMonth: date.month,
          selectedDay: date.day,
          yearStart: 1980,
          yearEnd: 2080,
        }}
        onLeftPress={(picked) => tellDate('onLeftPress', picked)}
        onTitlePress={(picked) => tellDate('onTitlePress', picked)}
        onRightPress={(picked) => {
          tellDate('onRightPress', picked)
          // As with the names, the date is stored by the right button alone, and it then feeds
          // both the button text and the picker's selection.
          setDate(picked)
        }}
      />
    </>
  )
}

/** Tells whether a session cookie exists, without showing it. */
function useSessionPresence() {
  // The two dashes stand until the cookie lookup has settled.
  const [presence, setPresence] = useState('--')
  // The empty dependency list makes this run on mount, so a session that begins or ends later does
  // not change the text while the tab stays mounted.
  useEffect(() => {
    // Success gives 有 and a rejection gives 无. The first handler takes no parameter, so the sid
    // itself does not reach the state or the screen.
    getSidFromCookie().then(
      () => setPresence('有'),
      () => setPresence('无'),
    )
  }, [])
  return presence
}

/**
 * The parts are joined with nothing between them, so a path has to begin with its own slash.
 */
const sample = (path: string) => getOVLDomainByRedux() + path

/** Errors need no message here, as WeChat tells them itself. */
const quietly = (work: Promise<unknown>) => void work.catch(() => {})

function emptyQueryCache() {
  // The toast follows the call directly and does not depend on any result of it.
  clearQueries()
  nativeToast('Clear QueryClient Success')
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 8, paddingVertical: dimensions.h },
  information: { width: dimensions.cw, padding: dimensions.h, borderRadius: 8, backgroundColor: colors.background },
  label: { fontSize: 13, color: colors.contentLight },
  value: { marginTop: 4, fontSize: 16, color: colors.title },
  picture: { width: 300, height: 400 },
})
