/*
 * Lays out the kit's components in one scrolling column, with fixed sample data from the constants
 * above the component. Most callbacks just show a toast with what they received, which makes the
 * arguments visible. The dialogs sit beside the ScrollView and are opened through refs, while the
 * tab bars and the segmented control are controlled and need their index stored here.
 */
import { useRef, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image, ScrollView, Text } from '@/components/basics'
import { LinearGradientProgressBar } from '@/components/charts/LinearGradientProgressBar'
import { LinearGradientRateBar } from '@/components/charts/LinearGradientRateBar'
import { DialogModal, type DialogModalHandle } from '@/components/dialogs/DialogModal'
import type { DialogButton, DialogViewConfig } from '@/components/dialogs/DialogView'
import { DragProgressModal, type DragProgressModalHandle } from '@/components/dialogs/DragProgressModal'
import { KQIcon } from '@/components/KQIcon'
import { KQMultiSlider } from '@/components/KQMultiSlider'
import { KQSkeleton } from '@/components/KQSkeleton'
import { KQSlider } from '@/components/KQSlider'
import { Table, type TableData } from '@/components/Table'
import { TimeLine } from '@/components/TimeLine'
import { type KQTab, KQTabBar } from '@/components/tabs/KQTabBar'
import { SegmentedControl } from '@/components/tabs/SegmentedControl'
import { nativeToast } from '@/platform/host'
import { LottieView } from '@/platform/LottieView'
import { colors, dimensions, images } from '@/res'
import { pags } from '@/res/pags'
import { DevButton } from './DevButton'

/**
 * The data is given by column, so entries at the same position belong together: the third text,
 * 精英路线, goes with the third price, 80万元/人. Both lists need the same length to keep that pairing.
 */
const TABLE: TableData = {
  columns: [
    {
      itemStyle: { width: 220 },
      items: ['教育规划', '普通路线(公立学校为主)', '精英路线(私立学校为主)', '海外教育(私立学校+海外学院)'].map(
        (text) => ({ text }),
      ),
    },
    {
      itemStyle: { width: 100, justifyContent: 'flex-end' },
      items: ['教育花费', '30万元/人', '80万元/人', '200万元/人'].map((text) => ({ text })),
    },
  ],
}

/**
 * Builds a dialog button whose toast repeats its own text, so pressing 保存 shows 点击了保存.
 */
const button = (text: string): DialogButton => ({ text, onPress: () => nativeToast(`点击了${text}`) })

/**
 * This is the dialogView prop of DialogModal, and the first button calls show without an argument;
 * the other two pass a configuration of their own.
 */
const ONE_BUTTON: DialogViewConfig = { message: '没有标题，一个按钮，哈哈哈', buttons: [button('确定')] }
/**
 * The spread keeps the text and handler of the helper and adds a colour to the delete button
 * alone.
 */
const TWO_BUTTONS: DialogViewConfig = {
  title: '温馨提示',
  message: '有标题，两个按钮，红色',
  buttons: [{ ...button('删除'), textStyle: { color: colors.warning } }, button('保存')],
}

/**
 * Each name is used as both the icon type and the React key, so it may appear once only. The size
 * grows with the position, 12 + 2 × index: the first icon is 12 and the fifteenth is 40, which
 * still fits the row's height of 96.
 */
const ICONS = [
  'none',
  'alarm',
  'full-arrow-up',
  'full-arrow-down',
  'arrow-down',
  'arrow-left',
  'arrow-right',
  'arrow-up',
  'checkd',
  'selected',
  'clear',
  'close',
  'link',
  'error',
  'info',
] as const

/**
 * The option 全部 occurs in both categories, so the toast names the category along with the option.
 */
const CATEGORIES = [
  { category: '基金', options: ['全部', '股票型', '债券型'] },
  { category: '保险', options: ['全部', '重疾险'] },
]
/**
 * The second day has an empty dateDes, which shows the time line with a step that has no time of
 * day.
 */
const DAYS = [
  { title: '申请', date: '05-10', dateDes: '15:00前' },
  { title: '确认', date: '05-11', dateDes: '' },
  { title: '到账', date: '05-13', dateDes: '24:00前' },
]

/**
 * Two tabs at half the screen width fill it exactly.
 */
const TWO_TABS = [
  { text: '林婉清', extra: 'LWQ' },
  { text: '赵一鸣', extra: 'ZYM' },
]
/**
 * Spreading the string gives one character per tab, from 标题一 to 标题九. At two sevenths of the screen
 * each, the nine tabs take 18/7 of its width, so they show the bar with more tabs than fit.
 */
const NINE_TABS = [...'一二三四五六七八九'].map((number) => ({ text: `标题${number}`, extra: number }))

/** All components of the kit, to look at and try. */
export function DevComponentsRoute({ style }: { style?: StyleProp<ViewStyle> }) {
  // The refs are null until the modals at the end of the tree have mounted, hence the optional
  // calls in the handlers.
  const dialog = useRef<DialogModalHandle>(null)
  const progress = useRef<DragProgressModalHandle>(null)
  // The selected segment lives here because SegmentedControl takes its index from outside.
  const [segment, setSegment] = useState(0)
  // The picture replaces the message text. Here map also hands the position and the array to the
  // helper, which takes just the text and ignores them.
  const threeButtons: DialogViewConfig = {
    messageElement: <Image source={images.icAdd} style={styles.dialogPicture} />,
    buttons: ['按钮1', '按钮2', '按钮3'].map(button),
  }
  return (
    <>
      <ScrollView style={style} contentContainerStyle={styles.content}>
        <Table data={TABLE} />
        <DevButton text="一个按钮（默认配置）" onPress={() => dialog.current?.show()} />
        <DevButton
          text="两个按钮（自定义部分配置）"
          onPress={() => dialog.current?.show({ dialogView: TWO_BUTTONS })}
        />
        <DevButton
          text="三个按钮（自定义部分配置）"
          onPress={() => dialog.current?.show({ dialogView: threeButtons })}
        />
        <ScrollView horizontal style={styles.icons} contentContainerStyle={styles.iconRow}>
          {ICONS.map((type, index) => (
            <KQIcon key={type} type={type} size={12 + 2 * index} />
          ))}
        </ScrollView>
        <View style={styles.strip} />
        <KQSlider
          style={styles.slider}
          title={<Text style={styles.sliderTitle}>标题哈哈哈哈</Text>}
          content={
            <View style={styles.sliderPanel}>
              <Text>滑出来的内容</Text>
            </View>
          }
        >
          <View style={styles.sliderBody}>
            <Text>This is KQSlider</Text>
          </View>
        </KQSlider>
        <KQMultiSlider
          style={styles.multiSlider}
          data={CATEGORIES}
          onSelectedChange={(category, option) => nativeToast(`${category}, ${option}`)}
        />
        <DevButton text="拖动选择数值" onPress={() => progress.current?.show()} />
        <TimeLine data={DAYS} style={styles.timeLine} />
        <KQSkeleton loading />
        <ExampleTabs tabs={TWO_TABS} tabWidth={dimensions.sw / 2} />
        <ExampleTabs tabs={NINE_TABS} tabWidth={(dimensions.sw * 2) / 7} />
        <SegmentedControl
          style={styles.segments}
          index={segment}
          values={[
            { label: '文本一' },
            { label: '文本二' },
            { element: <Image source={images.icClear} style={styles.segmentPicture} /> },
            { label: '文本三' },
            { label: '文本四' },
          ]}
          onValueChange={(_value, index) => {
            // The toast counts from zero and includes the picture segment, so pressing 文本三 shows
            // index = 3.
            nativeToast(`index = ${index}`)
            // Without this call the index prop would keep its old value, and the control would be
            // told that the former segment is still selected.
            setSegment(index)
          }}
        />
        <LinearGradientProgressBar style={styles.progress} progress={80} />
        <Text>哈哈</Text>
        <LinearGradientRateBar
          style={styles.rate}
          leftColors={['rgba(67,125,245,1)', 'rgba(67,125,245,1)']}
          rightColors={['rgba(235,77,61,1)', 'rgba(235,77,61,1)']}
          leftProgress={80}
          rightProgress={20}
        />
        <LottieView source={pags.btnSplash} text="这个是自定义文案" isLooping style={styles.animation} />
      </ScrollView>
      <DialogModal ref={dialog} dialogView={ONE_BUTTON} />
      <DragProgressModal ref={progress} onConfirmPress={(chosen) => nativeToast(String(chosen))} />
    </>
  )
}

/**
 * Holds the index for one tab bar, so the two examples on the page switch independently of each
 * other.
 */
function ExampleTabs({ tabs, tabWidth }: { tabs: KQTab<string>[]; tabWidth: number }) {
  const [index, setIndex] = useState(0)
  return (
    <KQTabBar
      tabs={tabs}
      tabWidth={tabWidth}
      index={index}
      onTabChange={(newIndex, extra) => {
        // The second value is the extra of the pressed tab: choosing 赵一鸣 shows 1: ZYM.
        nativeToast(`${newIndex}: ${extra}`)
        setIndex(newIndex)
      }}
    />
  )
}

/**
 * The slider components and the icon row have set heights or a set basis, as they stand inside a
 * vertical ScrollView that does not give its children a height to fill.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 12, paddingVertical: 16 },
  dialogPicture: { alignSelf: 'center', width: 30, height: 30 },
  icons: { flexGrow: 0, height: 96, width: dimensions.sw },
  iconRow: { gap: 8, alignItems: 'center', paddingHorizontal: dimensions.h },
  strip: { width: dimensions.sw, height: 48, backgroundColor: colors.primaryBlueLight },
  slider: { width: dimensions.sw, height: 128 },
  timeLine: { marginBottom: 24 },
  multiSlider: { flexGrow: 0, flexShrink: 0, flexBasis: 192 },
  sliderTitle: { height: 48, lineHeight: 48, textAlign: 'center', fontSize: 16 },
  sliderPanel: {
    width: dimensions.sw,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  sliderBody: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.background },
  segments: { width: dimensions.sw / 1.2, height: 32 },
  segmentPicture: { width: 12, height: 12 },
  progress: { width: dimensions.cw, height: 10, borderRadius: 5 },
  rate: { width: dimensions.cw, height: 16, borderRadius: 8 },
  animation: { width: dimensions.cw, height: 100 },
})
