/*
 * Shows switches for the kinds of WeChat messages and saves each change at once. The query result
 * is the only copy of the settings: a touched switch calls `switchTo`, which changes that result,
 * and the switches are drawn from it again. There is no button to confirm and no local draft.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import { KQSwitch } from '@/components/KQSwitch'
import { QueryListContainer } from '@/components/lists/QueryListContainer'
import { act } from '@/core/act'
import { type MessageFlag, type MessageSettingFlags, useMessageSetting } from '@/core/requests/promotions'
import { hapticSoft } from '@/platform/haptics'
import { nativeToast } from '@/platform/host'
import { colors, dimensions, stylez } from '@/res'

/** The events about which the advisor gets messages in WeChat. */
export function MessageSettingRoute() {
  const [result, change] = useMessageSetting()
  // Changes one flag and leaves the others as they are. The toast comes only after `change` has
  // resolved; if it throws, the line with the toast isn't reached.
  const switchTo = (flag: MessageFlag, isOn: boolean) =>
    act('更新中..', { flag, isOn }, async () => {
      // The new settings are worked out from the current ones and not from those of the last
      // render. Turning on BK_FLAG in `{ RE_FLAG: true, BK_FLAG: false }` gives both true. If
      // nothing is loaded, `now &&` passes the missing value on instead of building settings with
      // a single flag.
      await change((now) => now && { ...now, [flag]: isOn })
      nativeToast('更新成功')
    })
  return (
    <QueryListContainer
      style={stylez.flex1}
      result={result}
      renderContent={({ data, refreshControl }) => (
        <Switches setting={data} refreshControl={refreshControl} onChange={switchTo} />
      )}
    />
  )
}

type SwitchesProps = {
  setting: MessageSettingFlags
  refreshControl: ComponentProps<typeof ScrollView>['refreshControl']
  onChange: (flag: MessageFlag, isOn: boolean) => void
}

function Switches({ setting, refreshControl, onChange }: SwitchesProps) {
  // A plain function and not a component, so it can read `setting` and `onChange` directly. The
  // flag is both the key that is read and the one that is reported, so a row can't show one
  // setting and change another.
  const row = (flag: MessageFlag, text: string, note?: string) => (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={styles.text}>{text}</Text>
        {note && <Text style={styles.note}>{note}</Text>}
      </View>
      <KQSwitch
        label={text}
        value={setting[flag]}
        onHapticTrigger={hapticSoft}
        onChangeValue={(isOn) => onChange(flag, isOn)}
      />
    </View>
  )
  // The lines are placed by hand between the rows of a card, so a new row needs its own line.
  // `refreshControl` comes from the container and must sit on this scroll view for pulling to
  // work.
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
