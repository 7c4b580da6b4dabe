/*
 * Lays out up to three feature tiles under a heading, depending on the permissions and data it is
 * given. It loads nothing and navigates nowhere: the parent supplies both and gets the touches
 * back through the three callbacks. FeaturesItemView draws the tiles, and describeTasks words the
 * task counts.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import type { ProdCapacityBanner, TaskCount } from '@/core/requests/taskCenter'
import { colors, dimensions, fontWeights, images } from '@/res'
import { FeaturesItemView } from './FeaturesItemView'
import { describeTasks } from './featureTexts'

/**
 * The weekly report and the task centre need their data as well as the permission, since their
 * descriptions are made from it; null or undefined hides the tile. The insurance tile has fixed
 * texts and needs the permission alone.
 */
type FeaturesViewProps = {
  hasYDAuth: boolean
  hasReportAuth: boolean
  reportData: ProdCapacityBanner | null | undefined
  hasTaskAuth: boolean
  taskData: TaskCount | null | undefined
  onYdPress: () => void
  onWeeklyPress: () => void
  onTaskCenterPress: () => void
  style?: StyleProp<ViewStyle>
}

/** Features that need a permission. */
export function FeaturesView(props: FeaturesViewProps) {
  const { hasYDAuth, hasReportAuth, reportData, hasTaskAuth, taskData, style } = props
  return (
    <View style={[styles.section, style]}>
      <Text accessibilityRole="header" style={styles.title}>
        特色功能
      </Text>
      <View style={styles.tiles}>
        {hasYDAuth && (
          <FeaturesItemView
            type="insurance"
            title="保单健诊"
            desc="保障情况，全面了解"
            icon={images.icDiagnoseInsurance}
            onPress={props.onYdPress}
          />
        )}
        {hasReportAuth && reportData && (
          <FeaturesItemView
            type="production"
            title="产能周报"
            desc={`本周关键词：${reportData.tagWeek || '--'}`}
            icon={images.icProductRexWeek}
            showNewIcon={Boolean(reportData.newFlag)}
            onPress={props.onWeeklyPress}
          />
        )}
        {hasTaskAuth && taskData && (
          <FeaturesItemView
            type="task"
            title="任务中心"
            desc={describeTasks(taskData)}
            icon={images.icProductRexTaskNew}
            onPress={props.onTaskCenterPress}
          />
        )}
      </View>
    </View>
  )
}

/**
 * No gap is set: two tiles are 8 narrower than the row, and space-between puts that rest between
 * them. A third tile wraps and stands at the left.
 */
const styles = StyleSheet.create({
  section: { width: dimensions.cw, marginTop: 30, marginHorizontal: dimensions.h },
  title: { marginLeft: 5, marginBottom: 12, fontSize: 16, fontWeight: fontWeights.Semibold, color: colors.title },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
})
