import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { ApplicationCode } from '@/core/requests/applications'
import { getTestStatusDesc, type WhiteListTestStatus } from '@/core/requests/whiteList'
import { colors, dimensions, fontWeights } from '@/res'
import { ApplicationButton } from './ApplicationButton'
import { getToolEntryConfig } from './toolEntries'

type ApplicationPanelProps = {
  category: string
  categoryCodes: readonly string[]
  /** The tools on the home tab. */
  codes: readonly string[]
  testStatus: WhiteListTestStatus | null
  isEditing: boolean
  onAddPress: (code: string) => void
  onButtonPress: (code: string) => void
}

export function ApplicationPanel({
  category,
  categoryCodes,
  codes,
  testStatus,
  isEditing,
  onAddPress,
  onButtonPress,
}: ApplicationPanelProps) {
  if (categoryCodes.length === 0) return null
  return (
    <View style={styles.panel}>
      <Text accessibilityRole="header" style={styles.title}>
        {category}
      </Text>
      <View style={styles.tools}>
        {categoryCodes.map((code) => {
          const tool = getToolEntryConfig(code)
          return (
            tool && (
              <ApplicationButton
                key={code}
                icon={tool.icon}
                text={tool.text}
                tip={code === ApplicationCode.PrivateWhitelist ? getTestStatusDesc(testStatus?.state) : ''}
                isEditing={isEditing}
                isAdded={codes.includes(code)}
                onAddPress={() => onAddPress(code)}
                onButtonPress={() => onButtonPress(code)}
              />
            )
          )
        })}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  panel: { paddingTop: 16 },
  title: {
    marginBottom: 8,
    marginHorizontal: dimensions.h,
    fontSize: 16,
    fontWeight: fontWeights.Bold,
    color: colors.title,
  },
  // Aligned with the home tab's tools above, which have a gap on either side.
  tools: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: dimensions.h / 2 },
})
