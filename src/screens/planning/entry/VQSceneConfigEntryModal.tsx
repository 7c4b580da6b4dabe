import { BlurView } from 'expo-blur'
import { type Ref, useImperativeHandle, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import type { CustomModalHandle } from '@/components/dialogs/CustomModal'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { Layer } from '@/components/Layer'
import { trackVqHomeIcon, trackVqHomeXfakIcon } from '@/platform/trackers'
import { colors, dimensions, fontWeights, images } from '@/res'
import { dim, HoneycombButton } from './HoneycombButton'

/** Called once the dialog has closed. */
type ScenePresses = Record<'onSafeguardPress' | 'onEducationPress' | 'onPensionPress' | 'onFreedomPress', () => void>
type VQSceneConfigEntryModalProps = ScenePresses & { ref?: Ref<CustomModalHandle> }

/** The four kinds of plan to begin, as cells in a diamond. */
export function VQSceneConfigEntryModal({ ref, ...presses }: VQSceneConfigEntryModalProps) {
  const [isVisible, setIsVisible] = useState(false)
  const dismiss = () => setIsVisible(false)
  useImperativeHandle(ref, () => ({ show: () => setIsVisible(true), dismiss }))
  return (
    <Layer isShown={isVisible} backdropOpacity={0} onBackKey={dismiss}>
      <BlurView tint="light" intensity={30} style={styles.page}>
        <Pressable accessible={false} focusable={false} style={styles.veil} onPress={dismiss} />
        <View style={styles.content}>
          <Text accessibilityRole="header" style={styles.title}>
            场景配置
          </Text>
          <View style={styles.cells}>
            {scenes.map(({ name, press, icon, place, track, wait }) => (
              <HoneycombButton
                key={name}
                name={name}
                icSource={icon}
                style={place}
                onPress={() => {
                  track()
                  dismiss()
                  setTimeout(presses[press], wait)
                }}
              />
            ))}
          </View>
        </View>
        <KQTouchableOpacity accessibilityLabel="关闭" style={styles.close} onPress={dismiss}>
          <Image source={images.icVqClose} tintColor={colors.content} style={styles.closeIcon} />
        </KQTouchableOpacity>
      </BlurView>
    </Layer>
  )
}

const STEP = 0.7 * dim.buttonContainerHeight
const CENTRE = (dimensions.sw - dim.buttonContainerWidth) / 2
const SIDE = (dimensions.sw - 89 - 2 * dim.buttonContainerWidth) / 2

const scenes = [
  {
    name: '安全保障',
    press: 'onSafeguardPress',
    icon: images.icVqHoneycomb9,
    place: { left: CENTRE, top: 0 },
    track: () => trackVqHomeIcon({ vq_home_icon_name: '安全保障' }),
    wait: 100,
  },
  {
    name: '子女教育',
    press: 'onEducationPress',
    icon: images.icVqHoneycomb10,
    place: { left: SIDE, top: STEP },
    track: () => trackVqHomeXfakIcon({ vq_home_xfak_icon_name: '子女教育' }),
    wait: 100,
  },
  {
    name: '养老计划',
    press: 'onPensionPress',
    icon: images.icVqHoneycomb11,
    place: { right: SIDE, top: STEP },
    track: () => trackVqHomeXfakIcon({ vq_home_xfak_icon_name: '养老计划' }),
    wait: 100,
  },
  {
    name: '财务自由',
    press: 'onFreedomPress',
    icon: images.icVqHoneycomb12,
    place: { left: CENTRE, top: 2 * STEP },
    track: () => trackVqHomeIcon({ vq_home_icon_name: '财务自由' }),
    wait: 300,
  },
] as const

const styles = StyleSheet.create({
  page: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, justifyContent: 'center' },
  veil: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, backgroundColor: 'rgba(255, 255, 255, 0.8)' },
  content: { width: dimensions.sw, pointerEvents: 'box-none' },
  title: {
    marginVertical: 36,
    fontSize: 22,
    lineHeight: 33,
    fontWeight: fontWeights.Semibold,
    textAlign: 'center',
    color: '#4961A5',
  },
  cells: { height: dim.buttonContainerHeight + 2 * STEP + 70, pointerEvents: 'box-none' },
  close: {
    position: 'absolute',
    top: dimensions.statusBarHeight,
    right: 16,
    paddingVertical: 24,
    paddingLeft: 24,
    paddingRight: dimensions.h,
  },
  closeIcon: { width: 26, height: 25 },
})
