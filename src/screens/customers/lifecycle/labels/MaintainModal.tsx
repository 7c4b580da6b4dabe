/*
 * Shows a sheet that slides up with the strategies of one label. The parent opens it through the
 * ref by calling show with a label's id, and the sheet then picks the matching entries from the
 * strategies prop. A press on a row passes the strategy to the parent and reports the share to the
 * server. The close button, the backdrop or the handle's dismiss hides it.
 */
import { type Ref, useImperativeHandle, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image, ScrollView, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { Layer } from '@/components/Layer'
import { SafeAreaBottom } from '@/components/SafeAreaBottom'
import { requestSensorsStrategyDoShare, type SensorsStrategy } from '@/core/requests/lifecycle'
import { logger } from '@/platform/logger'
import { colors, dimensions, fontWeights, images } from '@/res'

/**
 * What the parent can call through the ref. The strategies aren't passed here but come as a prop,
 * so show needs only the label.
 */
export type MaintainModalHandle = { show(options: { customerLabelId: string }): void; dismiss(): void }

type MaintainModalProps = {
  ref: Ref<MaintainModalHandle>
  strategies: SensorsStrategy[]
  /** Opens the strategy's page; the sheet stays open under it. */
  onSharePress: (strategy: SensorsStrategy) => void
  style?: StyleProp<ViewStyle>
}

/** A sheet with the strategies for the friends of one label. */
export function MaintainModal({ ref, strategies, onSharePress, style }: MaintainModalProps) {
  const [isShown, setIsShown] = useState(false)
  // The label of the last show. dismiss leaves it alone, so the same rows are still rendered while
  // the sheet is being hidden.
  const [labelId, setLabelId] = useState('')
  const dismiss = () => setIsShown(false)
  // The handle is made anew on each render, as there is no dependency list. An older one works
  // just as well, since its methods only call state setters, which stay the same.
  useImperativeHandle(ref, () => ({
    show({ customerLabelId }) {
      setLabelId(customerLabelId)
      setIsShown(true)
    },
    dismiss,
  }))

  // Filtered on each render instead of once in show, so a changed strategies prop, such as a
  // raised share count, reaches a sheet that is already open.
  const ofLabel = strategies.filter(({ customerLabelId }) => customerLabelId === labelId)
  // The page opens without waiting for the request. If the request fails, that is only logged, and
  // the parent has already been told of the share.
  const share = (strategy: SensorsStrategy) => {
    onSharePress(strategy)
    requestSensorsStrategyDoShare({ sensorsStrategyId: strategy.id }).catch((error) =>
      logger('MaintainModal', 'share not counted', error),
    )
  }
  // A label without strategies keeps the layer hidden even after show. As isShown stays true, the
  // sheet comes up once strategies for that label arrive. Five entries still use the low sheet,
  // six the high one.
  return (
    <Layer
      isShown={isShown && ofLabel.length > 0}
      animation="slideUp"
      onBackdropPress={dismiss}
      onBackKey={() => {}} // the key neither closes the sheet nor leaves the screen
    >
      <View style={[styles.sheet, ofLabel.length > 5 && styles.highSheet, style]}>
        <Text style={styles.title}>Miravo为您推荐</Text>
        <Text style={styles.subtitle}>{`以下是运营该好友的策略(共${ofLabel.length}条)`}</Text>
        <ScrollView>
          {ofLabel.map((strategy) => (
            <StrategyRow key={strategy.id} strategy={strategy} onPress={() => share(strategy)} />
          ))}
        </ScrollView>
        <Divider size="small" />
        <SafeAreaBottom>
          <KQTouchableOpacity activeOpacity={0.6} style={styles.close} onPress={dismiss}>
            <Text style={styles.closeText}>关闭</Text>
          </KQTouchableOpacity>
        </SafeAreaBottom>
      </View>
    </Layer>
  )
}

/**
 * The divider is drawn above the row, so the list ends without one. The share count is nested in
 * the name's text, so both share the two lines, and a long name can push the count out of sight.
 */
function StrategyRow({ strategy, onPress }: { strategy: SensorsStrategy; onPress: () => void }) {
  return (
    <KQTouchableOpacity activeOpacity={0.6} onPress={onPress}>
      <Divider />
      <View style={styles.row}>
        <Text numberOfLines={2} style={styles.name}>
          {`${strategy.strategyName} `}
          <Text style={styles.shares}>{` 已被分享${strategy.showShareNum}次 `}</Text>
        </Text>
        <Image source={images.icArrowRight} style={styles.arrow} />
      </View>
    </KQTouchableOpacity>
  )
}

/**
 * The 1A after colors.gold is an alpha of 26 / 255, about 10%, which needs that colour to be a
 * six-digit hex string. highSheet stands after sheet in the style array and so replaces its
 * height.
 */
const styles = StyleSheet.create({
  sheet: {
    width: dimensions.sw,
    height: dimensions.sh * 0.5,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: colors.white,
  },
  highSheet: { height: dimensions.sh * 0.9 },
  title: {
    marginTop: 20,
    fontSize: 17,
    lineHeight: 24,
    fontWeight: fontWeights.Bold,
    textAlign: 'center',
    color: colors.title,
  },
  subtitle: { marginTop: 4, marginBottom: 18, fontSize: 13, textAlign: 'center', color: colors.content },
  row: { flexDirection: 'row', alignItems: 'center', height: 80, marginHorizontal: dimensions.h },
  name: { flex: 1, marginRight: 12, fontSize: 15, lineHeight: 22, color: colors.title },
  shares: { borderRadius: 4, fontSize: 12, color: colors.gold, backgroundColor: `${colors.gold}1A` },
  arrow: { width: 20, height: 20, tintColor: '#C3C3C3' },
  close: { height: 57, justifyContent: 'center', alignItems: 'center' },
  closeText: { fontSize: 15, fontWeight: fontWeights.Bold, color: colors.title },
})
