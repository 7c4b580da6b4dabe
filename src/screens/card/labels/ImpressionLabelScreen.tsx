import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import { setHttpCache } from '@/core/cache/requestCache'
import { useRequest } from '@/core/cache/useRequest'
import { closeScreen, type ScreenProps } from '@/core/navigation'
import { doUpdateImpressionLabel } from '@/core/requests/personalCard'
import { useSend } from '@/core/useSend'
import { nativeToast } from '@/platform/host'
import { colors, dimensions, fontWeights } from '@/res'
import { WideButtonBar } from '../parts/WideButtonBar'
import { IMPRESSION_LABEL, type ImpressionLabelParams } from './impressionLabelRoute'
import { KQTag } from './KQTag'

/** Goes back to the server as it came, but for the status. */
type ImpressionLabelRecord = { ID: string | number; LABLE_NAME: string; LABLE_TYPE: number; status: number }
type LabelsReply = { data?: ImpressionLabelRecord[] | null }

const PATH = '/wd/impressionlabel/showImpressionLabelEdit'
const groups = [
  { type: 1, title: '擅长领域' },
  { type: 2, title: '个性特征' },
]

/** What describes the advisor best. */
function ImpressionLabelScreen({ navigation, route }: ScreenProps<ImpressionLabelParams | undefined>) {
  const { defaultImpression = [], onUpdateImpression } = route.params ?? {}
  const { statefulType, data, performRequest } = useRequest({
    path: PATH,
    beforeInteractions: true,
    cacheable: 'enable-with-user-id',
    formatResultToData: (reply: LabelsReply) => reply.data ?? [],
  })
  /** By the label's id. Kept apart, so that a fresh list doesn't undo what has been touched meanwhile. */
  const [touched, setTouched] = useState<Record<string, number>>({})
  const labels = (data ?? []).map((label) => ({ ...label, status: touched[label.ID] ?? label.status }))
  const chosen = labels.filter(({ status }) => status === 1)

  const send = useSend(touched)
  const update = async () => {
    await doUpdateImpressionLabel({ datas: JSON.stringify(labels) })
    void setHttpCache({ path: PATH, autoWithUserId: true, data: { data: labels } })
    nativeToast('保存成功')
    onUpdateImpression?.()
  }
  const save = () => send('保存中..', update, () => closeScreen(navigation), { onError: () => nativeToast('保存失败') })
  return (
    <Scaffold titleBar={{ title: '印象标签', bottomLine: true }}>
      <StatefulContainer type={statefulType} onErrorPress={() => void performRequest()}>
        <ScrollView contentContainerStyle={styles.content}>
          {groups.map(({ type, title }) => {
            const ofType = labels.filter(({ LABLE_TYPE }) => LABLE_TYPE === type)
            if (ofType.length === 0) return null
            return (
              <View key={type}>
                <Text accessibilityRole="header" style={styles.title}>
                  {title}
                </Text>
                <View style={styles.tags}>
                  {ofType.map(({ ID, LABLE_NAME, status }) => (
                    <KQTag
                      key={ID}
                      text={LABLE_NAME}
                      selected={status === 1}
                      onSelectChanged={(isChosen) => setTouched({ ...touched, [ID]: isChosen ? 1 : 0 })}
                    />
                  ))}
                </View>
              </View>
            )
          })}
        </ScrollView>
        {labels.length > 0 && (
          <WideButtonBar text="保存" disable={namesOf(chosen) === namesOf(defaultImpression)} onPress={save} />
        )}
      </StatefulContainer>
    </Scaffold>
  )
}

const namesOf = (labels: { LABLE_NAME: string }[]) => labels.map(({ LABLE_NAME }) => LABLE_NAME).join(',')

const styles = StyleSheet.create({
  content: { padding: dimensions.h, paddingBottom: 24 },
  title: { marginTop: 12, marginBottom: 14, fontSize: 17, fontWeight: fontWeights.Semibold, color: colors.title },
  tags: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, rowGap: 12, marginBottom: 16 },
})

export const STACK_CONFIG = { name: IMPRESSION_LABEL, component: ImpressionLabelScreen }
