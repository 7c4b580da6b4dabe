/*
 * Shows a banner to users whose permission type is other than LCS, and opens the dashboard that
 * fits the type. The type comes from a query that is tied to the visit counter by
 * useRefetchAtVisit. Until it is known, nothing is drawn.
 */
import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { Navigation } from '@/core/navigation'
import { useRefetchAtVisit } from '@/core/query/queryHooks'
import { LoginPermissionType, useQueryLoginPermission } from '@/core/requests/dashboard'
import { colors, dimensions, images } from '@/res'
import { pushToAdvisorDashboardScreen, pushToLeaderDashboardScreen } from '@/screens/dashboard/boards/dashboardRoute'

/**
 * Keeps the banner's ratio of 88 to 351; the background picture has the same size and is stretched
 * to it.
 */
const HEIGHT = (dimensions.cw * 88) / 351

/** Managers open the figures of their teams here. */
export function DataDashboardRoute({ visit }: { visit: number }) {
  const navigation = useNavigation<Navigation>()
  const permission = useQueryLoginPermission()
  useRefetchAtVisit(visit, [permission])

  // Missing data, while loading or after a failure, counts as LCS, so the banner stays hidden
  // rather than appearing for someone who may not use it.
  const permissionType = permission.data?.type ?? LoginPermissionType.LCS
  if (permissionType === LoginPermissionType.LCS) return null
  // FZR gets the leader board, and whatever other type passed the check above gets the advisor
  // board. A new type would therefore land there too. The type goes along as a route param.
  const push = permissionType === LoginPermissionType.FZR ? pushToLeaderDashboardScreen : pushToAdvisorDashboardScreen
  return (
    <KQTouchableOpacity aria-label="数据看板" style={styles.card} onPress={() => push(navigation, { permissionType })}>
      <Image source={images.icDashboardBg} resizeMode="stretch" style={styles.ground} />
      <Image source={images.icDashboardTitle} style={styles.title} />
      <Text style={styles.text}>帮助理财师实现专业沉淀职业跃升</Text>
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  card: {
    width: dimensions.cw,
    height: HEIGHT,
    marginTop: dimensions.h2,
    marginHorizontal: dimensions.h,
    paddingLeft: 20,
    justifyContent: 'center',
    borderRadius: 8,
    overflow: 'hidden',
  },
  ground: { position: 'absolute', top: 0, left: 0, width: dimensions.cw, height: HEIGHT },
  title: { width: 91, height: 22 },
  text: { marginTop: 7, fontSize: 13, color: colors.content },
})
