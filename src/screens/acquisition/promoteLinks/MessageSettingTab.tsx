import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import { KQSwitch } from '@/components/KQSwitch'
import { QueryListContainer } from '@/components/lists/QueryListContainer'
import { act } from '@/core/act'
import { inTurn } from '@/core/inTurn'
import { queryClient } from '@/core/query/queryClient'
import { QueryKeys } from '@/core/query/queryKeys'
import {
  type MessageFlag,
  type MessageSettingFlags,
  updateMessageSetting,
  useQueryMessageSetting,
} from '@/core/requests/promotions'
import { useLogin } from '@/core/store/hooks'
import { hapticSoft } from '@/platform/haptics'
import { nativeToast } from '@/platform/host'
import { colors, dimensions, stylez } from '@/res'

/** What the advisor is told by WeChat. */
export function MessageSettingRoute() {
  const result = useQueryMessageSetting()
  const { userId } = useLogin()
  return (
    <QueryListContainer
      style={stylez.flex1}
      result={result}
      renderContent={({ data, refreshControl }) => (
        <Switches
          setting={data}
          readAt={result.dataUpdatedAt}
          refreshControl={refreshControl}
          onChange={(flag, isOn) => onUpdateMessageSetting(userId, flag, isOn)}
        />
      )}
    />
  )
}

/** The screen shows the change at once, and the old setting again when the servers refuse it. */
function onUpdateMessageSetting(userId: string, flag: MessageFlag, isOn: boolean) {
  const queryKey = [QueryKeys.MessageSetting, userId]
  const show = (value: boolean) =>
    queryClient.setQueryData<MessageSettingFlags>(queryKey, (shown) => shown && { ...shown, [flag]: value })
  const update = async () => {
    // A reading that began before would bring the old setting back.
    await queryClient.cancelQueries({ queryKey })
    show(isOn)
    try {
      // The servers take the settings as a whole: as they stand when the change before has been answered.
      await inTurn('message settings', () =>
        updateMessageSetting(queryClient.getQueryData<MessageSettingFlags>(queryKey)!),
      )
    } catch (error) {
      show(!isOn)
      throw error
    }
    nativeToast('更新成功')
    void inTurn('message settings', () => queryClient.invalidateQueries({ queryKey }))
  }
  act('更新中..', flag, update)
}

type SwitchesProps = {
  setting: MessageSettingFlags
  /** Changes with every answer of the servers, and whenever a change is taken back. */
  readAt: number
  refreshControl: ComponentProps<typeof ScrollView>['refreshControl']
  onChange: (flag: MessageFlag, isOn: boolean) => void
}

function Switches({ setting, readAt, refreshControl, onChange }: SwitchesProps) {
  const row = (flag: MessageFlag, text: string, note?: string) => (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={styles.text}>{text}</Text>
        {note && <Text style={styles.note}>{note}</Text>}
      </View>
      <KQSwitch
        // A switch keeps what was chosen, also when the servers have refused it.
        key={readAt}
        label={text}
        value={setting[flag]}
        onHapticTrigger={hapticSoft}
        onChangeValue={(isOn) => onChange(flag, isOn)}
      />
    </View>
  )
  return (
    <ScrollView refreshControl={refreshControl}>
      <Text style={styles.heading}>好友动态微信推送</Text>
      <View style={styles.card}>
        {row('RE_FLAG', '名下新增注册用户')}
        <View style={styles.line} />
        {row('BK_FLAG', '好友首次基金绑卡')}
        <View style={styles.line} />
        {row('DT_FLAG', '好友投资行为', '含单只基金及组合等产品的申购、定投、赎回')}
      </View>
      <Text style={styles.heading}>资金动态微信推送</Text>
      <View style={styles.card}>{row('YJ_FLAG', '每月服务费')}</View>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  heading: { marginTop: 16, marginBottom: 8, marginHorizontal: 20, fontSize: 13, color: colors.subtitle },
  card: { marginHorizontal: dimensions.h, paddingHorizontal: 16, borderRadius: 12, backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, paddingVertical: 10 },
  texts: { flex: 1, gap: 4 },
  text: { fontSize: 16, color: colors.title },
  note: { fontSize: 12, lineHeight: 17, color: colors.subtitle },
  line: { borderTopWidth: dimensions.hair, borderTopColor: colors.line },
})
