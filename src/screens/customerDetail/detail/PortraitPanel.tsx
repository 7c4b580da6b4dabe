import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import type { FooterType } from '@/components/footerType'
import type { AccessRecord } from '@/core/requests/customerDetail'
import type { UserPortrait } from '@/core/requests/customers'
import { colors, dimensions, fontWeights } from '@/res'
import { AccessRecordView } from '../behaviour/AccessRecordView'
import { SmartInvestAdvise } from '../behaviour/SmartInvestAdvise'
import { UserPortraitTags } from '../behaviour/UserPortraitTags'

type PortraitPanelProps = {
  userPortrait: UserPortrait | null
  records: AccessRecord[]
  footType: FooterType
  onlyOffline: number
}

/** What the server makes of the friend, and what the friend has read. */
export function PortraitPanel({ userPortrait, records, footType, onlyOffline }: PortraitPanelProps) {
  const advise = `${userPortrait?.vqAdviceLifecycle ?? ''}${userPortrait?.vqAdviceFavVisitHour ?? ''}`
  return (
    <View>
      <UserPortraitTags userPortrait={userPortrait} onlyOffline={onlyOffline} />
      {userPortrait && <SmartInvestAdvise advise={advise} />}
      {onlyOffline !== 1 && <Divider size="small" />}
      <Text style={styles.title}>访问记录</Text>
      <AccessRecordView data={records} footType={footType} onlyOffline={onlyOffline} />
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
