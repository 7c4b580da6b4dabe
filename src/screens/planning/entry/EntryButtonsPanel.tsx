import { useNavigation } from '@react-navigation/native'
import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { Navigation } from '@/core/navigation'
import { useHealthClinic } from '@/core/requests/healthClinic'
import { trackVqHomeIcon, trackVqHomePlan } from '@/platform/trackers'
import { DANGEROUS_AREA_HEIGHT, dimensions } from '@/res'
import { pushToAssetsDiagnoseCreateArchivesScreen } from '@/screens/assetDiagnosis/archives/createArchivesRoute'
import { pushToAssetsDiagnoseInspectOrderScreen } from '@/screens/assetDiagnosis/orders/inspectOrderRoute'
import { pushToHealthClinicWebScreen } from '@/web/healthClinic/healthClinicWebRoute'
import { pushToVQMainHistoryPlansScreen } from '../history/historyPlansRoute'
import { EntryButtonThreeGroup } from './EntryButtonThreeGroup'

type EntryButtonsPanelProps = { onSceneConfigPress: () => void; onDesPress: () => void }

/** The buttons that lead into planning. */
export function EntryButtonsPanel({ onSceneConfigPress, onDesPress }: EntryButtonsPanelProps) {
  const navigation = useNavigation<Navigation>()
  const { hasUQAuth, guaranteeDiagnosisUrl: policyPage } = useHealthClinic()
  const enter = (name: string, open: () => void) => () => {
    trackVqHomeIcon({ vq_home_icon_name: name })
    open()
  }
  const links = [
    { text: '计划介绍', open: onDesPress },
    { text: '历史计划', open: () => pushToVQMainHistoryPlansScreen(navigation) },
    { text: '检视订单', open: () => pushToAssetsDiagnoseInspectOrderScreen(navigation) },
  ]
  return (
    <View>
      <EntryButtonThreeGroup
        leftButton={{
          text: '资产配置',
          onPress: enter('全面资产视检', () => pushToAssetsDiagnoseCreateArchivesScreen(navigation)),
        }}
        rightButton={{ text: '场景配置', onPress: enter('场景配置', onSceneConfigPress) }}
        bottomButton={
          hasUQAuth
            ? {
                text: '保单健诊',
                onPress: enter('保单健诊', () => {
                  if (policyPage) pushToHealthClinicWebScreen(navigation, { uri: policyPage })
                }),
              }
            : undefined
        }
      />
      <View style={styles.links}>
        {links.map(({ text, open }, index) => (
          <Fragment key={text}>
            {index > 0 && <View style={styles.divider} />}
            <KQTouchableOpacity
              activeOpacity={0.6}
              style={styles.link}
              onPress={() => {
                trackVqHomePlan({ vq_home_plan_name: text })
                open()
              }}
            >
              <Text style={styles.linkText}>{text}</Text>
            </KQTouchableOpacity>
          </Fragment>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  links: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: dimensions.h,
    marginBottom: DANGEROUS_AREA_HEIGHT,
  },
  divider: { width: 1, height: 10, backgroundColor: '#C1C1C1' },
  link: { flex: 1, height: 77, justifyContent: 'center', alignItems: 'center' },
  linkText: { fontSize: 15, lineHeight: 22, color: '#7E7E7E' },
})
