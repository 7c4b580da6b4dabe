import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, ScrollView, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { DialogModal, type DialogModalHandle } from '@/components/dialogs/DialogModal'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import { act } from '@/core/act'
import type { ScreenProps } from '@/core/navigation'
import {
  type KycExpertRow,
  requestExpertList,
  requestSelectExpert,
  requestSelfConfig,
} from '@/core/requests/expertOrders'
import { useLoad } from '@/core/useLoad'
import { colors, dimensions, fontWeights, images } from '@/res'
import { changeOrder } from './changeOrder'
import { ExpertCard } from './ExpertCard'
import { pushToAssetsDiagnoseInspectOrderScreen } from './inspectOrderRoute'
import { ASSETS_DIAGNOSE_SELECT_EXPORT } from './selectExportRoute'
import { pushAssetsDiagnoseSubmitOrderScreen } from './submitOrderRoute'
import type { OrderParams } from './viewOrderRoute'

/** The advisor chooses an expert for the report, or writes it alone. */
function SelectExportScreen({ navigation, route }: ScreenProps<OrderParams>) {
  const { orderId } = route.params
  const { type, data, load } = useLoad(requestExpertList)
  const dialog = useRef<DialogModalHandle>(null)

  const ask = (message: string, onConfirm: () => void) => {
    const buttons = [
      { text: '否', textStyle: styles.no },
      { text: '是', onPress: onConfirm },
    ]
    dialog.current?.show({ dialogView: { message, messageTextStyle: styles.question, buttons } })
  }
  const choose = ({ expertUserId }: KycExpertRow) =>
    ask('是否确认选择此专家？', () =>
      act(
        '加载中...',
        { id: orderId, expertUserId },
        (choice) => changeOrder(orderId, () => requestSelectExpert(choice)),
        (time) => pushAssetsDiagnoseSubmitOrderScreen(navigation, { orderId, time }),
      ),
    )
  const writeAlone = () =>
    ask('是否确认自行完成配置报告？', () =>
      act(
        '加载中...',
        { id: orderId },
        (order) => changeOrder(orderId, () => requestSelfConfig(order)),
        () => pushToAssetsDiagnoseInspectOrderScreen(navigation),
      ),
    )
  return (
    <Scaffold titleBar={{ title: '选择专家', bottomLine: true }} modals={<DialogModal ref={dialog} />}>
      <StatefulContainer type={type} onErrorPress={load}>
        <ScrollView contentContainerStyle={styles.page}>
          <KQTouchableOpacity activeOpacity={0.6} style={styles.self} onPress={writeAlone}>
            <Section
              title="自行完成配置报告"
              text="基于KYC客户情况，前往PC后台完成配置建议、产品搭配，并输出配置报告。"
            />
            <Image source={images.icArrowRight} tintColor={colors.subtitle} style={styles.arrow} />
          </KQTouchableOpacity>
          {data && !data.isSelfOnly && (
            <>
              <Divider size="middle" />
              <Section
                title="选择专家完成配置报告"
                text="由专业的投资顾问制作配置报告书，您可选择下列专家为您的客户制作配置报告。"
              />
              {data.experts.map((expert) => (
                <ExpertCard key={expert.expertUserId} expert={expert} onPress={() => choose(expert)} />
              ))}
            </>
          )}
        </ScrollView>
      </StatefulContainer>
    </Scaffold>
  )
}

const Section = ({ title, text }: { title: string; text: string }) => (
  <View style={styles.section}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <Text style={styles.text}>{text}</Text>
  </View>
)

const styles = StyleSheet.create({
  page: { paddingBottom: 32 },
  self: { flexDirection: 'row', alignItems: 'center', paddingRight: dimensions.h },
  arrow: { width: 20, height: 20 },
  section: { flexShrink: 1, paddingVertical: 20, paddingHorizontal: dimensions.h },
  title: { fontSize: 17, fontWeight: fontWeights.Semibold, color: colors.title },
  text: { marginTop: 8, fontSize: 14, lineHeight: 22, color: colors.contentLight },
  question: { fontWeight: fontWeights.Semibold },
  no: { color: colors.content },
})

export const STACK_CONFIG = { name: ASSETS_DIAGNOSE_SELECT_EXPORT, component: SelectExportScreen }
