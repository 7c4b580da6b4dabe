import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { CustomBottomTabBarContainerHelper } from '@/components/bottomTabBarPanel'
import { StatefulContainer } from '@/components/StatefulContainer'
import { TitleBar } from '@/components/TitleBar'
import { colors, dimensions } from '@/res'

type Props = { style?: StyleProp<ViewStyle>; visible: boolean; onBackPress?: () => void }

/** The door to planning. What lies behind it is not built yet. */
export function VQEntryView({ style, onBackPress }: Props) {
  const back = () => (onBackPress ?? CustomBottomTabBarContainerHelper.dismiss)?.()
  return (
    <View style={[styles.page, style]}>
      <TitleBar title="Miravo计划" onBackPress={back} />
      <StatefulContainer type="empty" emptyText="该页面正在建设中" />
    </View>
  )
}

const styles = StyleSheet.create({ page: { height: dimensions.deviceHeight, backgroundColor: colors.white } })
