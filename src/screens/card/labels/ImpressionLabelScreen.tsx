import { isEqual } from 'es-toolkit/predicate'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import { QueryContainer } from '@/components/lists/QueryContainer'
import { Scaffold } from '@/components/Scaffold'
import { closeScreen, type ScreenProps } from '@/core/navigation'
import { type ImpressionLabelRecord, useImpressionLabels } from '@/core/requests/personalCard'
import { useSend } from '@/core/useSend'
import { nativeToast } from '@/platform/host'
import { colors, dimensions, fontWeights } from '@/res'
import { WideButtonBar } from '../parts/WideButtonBar'
import { IMPRESSION_LABEL } from './impressionLabelRoute'
import { KQTag } from './KQTag'

const groups = [
  { type: 1, title: '擅长领域' },
  { type: 2, title: '个性特征' },
]

/** Labels that describe the advisor. */
function ImpressionLabelScreen({ navigation }: ScreenProps) {
  const [query, changeLabels] = useImpressionLabels()
  /** The labels that were switched here, by id. */
  const [touched, setTouched] = useState<Record<string, number>>({})
  const withTouched = (labels: ImpressionLabelRecord[]) =>
    labels.map((label) => ({ ...label, status: touched[label.ID] ?? label.status }))
  const stored = query.data ?? []
  const labels = withTouched(stored)

  const send = useSend(touched)
  const update = async () => {
    await changeLabels(withTouched)
    nativeToast('保存成功')
  }
  const save = () => send('保存中..', update, () => closeScreen(navigation), { onError: () => nativeToast('保存失败') })
  return (
    <Scaffold titleBar={{ title: '印象标签', bottomLine: true }}>
      <QueryContainer result={query}>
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
        <WideButtonBar text="保存" disable={!query.hasSaveFailed && isEqual(labels, stored)} onPress={save} />
      </QueryContainer>
    </Scaffold>
  )
}

const styles = StyleSheet.create({
  content: { padding: dimensions.h, paddingBottom: 24 },
  title: { marginTop: 12, marginBottom: 14, fontSize: 17, fontWeight: fontWeights.Semibold, color: colors.title },
  tags: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, rowGap: 12, marginBottom: 16 },
})

export const STACK_CONFIG = { name: IMPRESSION_LABEL, component: ImpressionLabelScreen }
