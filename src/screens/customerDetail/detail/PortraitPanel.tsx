import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import type { UserPortrait } from '@/core/requests/customers'
import type { StatefulType } from '@/core/statefulType'
import { colors, dimensions, fontWeights } from '@/res'
import { AccessRecordView } from '../behaviour/AccessRecordView'
import { SmartInvestAdvise } from '../behaviour/SmartInvestAdvise'
import { UserPortraitTags } from '../behaviour/UserPortraitTags'
import type { AccessRecords } from './useAccessRecords'

type PortraitPanelProps = {
  portrait: { type: StatefulType; data: UserPortrait | null; load: () => void }
  records: AccessRecords
  onlyOffline: number
}

/** The friend's tags, and the material that the friend has opened. */
export function PortraitPanel({ portrait, records, onlyOffline }: PortraitPanelProps) {
  const { data: userPortrait } = portrait
  const advise = `${userPortrait?.vqAdviceLifecycle ?? ''}${userPortrait?.vqAdviceFavVisitHour ?? ''}`
  const isOfflineOnly = onlyOffline === 1
  return (
    <View>
      <StatefulContainer type={isOfflineOnly ? 'content' : portrait.type} onErrorPress={portrait.load}>
        <UserPortraitTags userPortrait={userPortrait} onlyOffline={onlyOffline} />
        <SmartInvestAdvise advise={advise} />
      </StatefulContainer>
      {!isOfflineOnly && <Divider size="small" />}
      <Text style={styles.title}>访问记录</Text>
      <StatefulContainer
        type={isOfflineOnly || records.face === 'empty' ? 'content' : records.face}
        onErrorPress={records.reload}
      >
        <AccessRecordView
          data={records.rows}
          footType={records.footer}
          onlyOffline={onlyOffline}
          onLoadMore={records.loadMore}
        />
      </StatefulContainer>
    </View>
  )
}

const styles = StyleSheet.create({
  title: {
    marginTop: 20,
    marginHorizontal: dimensions.h,
    fontSize: 20,
    fontWeight: fontWeights.Bold,
    color: colors.title,
  },
})
