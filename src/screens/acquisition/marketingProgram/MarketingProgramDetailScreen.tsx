/*
 * Shows one marketing programme: the same row as in the list, then its HTML content, in a body
 * that scrolls.
 */
import { StyleSheet, View } from 'react-native'
import { HtmlText } from '@/components/HtmlText'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { colors, dimensions } from '@/res'
import { MarketingItemView } from './MarketingItemView'
import { MARKETING_PROGRAM_DETAIL, type MarketingProgramDetailParams } from './marketingProgramListRoute'

function MarketingProgramDetailScreen({ route }: ScreenProps<MarketingProgramDetailParams>) {
  // The whole item travels in the route params, so the screen makes no request of its own and
  // shows the item as the list had it.
  const { item } = route.params
  return (
    <Scaffold useScrollViewAsBody titleBar={{ title: '营销方案详情', bottomLine: true }} safeAreaStyle={styles.ground}>
      <MarketingItemView item={item} />
      <View style={styles.content}>
        <HtmlText html={item.programContent} width={dimensions.cw} />
      </View>
    </Scaffold>
  )
}

/**
 * The padding at the sides goes with the width of dimensions.cw given to the HTML; change them
 * together.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: colors.background },
  content: { marginTop: 8, padding: dimensions.h, backgroundColor: colors.white },
})

export const STACK_CONFIG = { name: MARKETING_PROGRAM_DETAIL, component: MarketingProgramDetailScreen }
