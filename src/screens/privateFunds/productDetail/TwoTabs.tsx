/*
 * Switches a section between two contents by a tab bar. The chosen index lives here, and the
 * caller's renderTab turns it into content.
 */
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Divider } from '@/components/Divider'
import { KQTabBar } from '@/components/tabs/KQTabBar'
import { colors, dimensions, fontWeights } from '@/res'

type TwoTabsProps = { titles: [string, string]; isBold?: boolean; renderTab: (index: number) => ReactNode }

/** A section of the product page with two tabs. */
export function TwoTabs({ titles, isBold = false, renderTab }: TwoTabsProps) {
  // Starts at the first tab and is forgotten on unmount. renderTab is called with this index
  // alone, so the other tab's content is not rendered until it is chosen.
  const [index, setIndex] = useState(0)
  return (
    <View style={styles.section}>
      <Divider size="large" />
      <KQTabBar
        tabs={titles.map((text) => ({ text, textStyle: isBold && { fontWeight: fontWeights.Semibold } }))}
        tabWidth={dimensions.sw / 2}
        index={index}
        onTabChange={setIndex}
      />
      <Divider />
      {renderTab(index)}
    </View>
  )
}

const styles = StyleSheet.create({ section: { backgroundColor: colors.white } })
