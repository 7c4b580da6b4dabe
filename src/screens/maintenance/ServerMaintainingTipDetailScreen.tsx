import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics'
import { Scaffold } from '@/components/Scaffold'
import { useRootSelector } from '@/core/store/hooks'
import { colors } from '@/res'
import { MAINTENANCE_DETAIL } from './maintenanceRoute'

function ServerMaintainingTipDetailScreen() {
  const tip = useRootSelector((state) => state.serverMaintainingMessages?.tipMessage)
  return (
    <Scaffold titleBar={{ title: '系统升级提示' }} useScrollViewAsBody>
      <Text style={styles.tip}>{tip ?? ''}</Text>
    </Scaffold>
  )
}

const styles = StyleSheet.create({
  tip: {
    paddingHorizontal: 12,
    paddingVertical: 20,
    color: colors.title,
    fontSize: 16,
    lineHeight: 26,
    textAlign: 'justify',
  },
})

export const STACK_CONFIG = { name: MAINTENANCE_DETAIL, component: ServerMaintainingTipDetailScreen }
