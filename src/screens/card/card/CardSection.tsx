import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions, fontWeights, images } from '@/res'

type CardSectionProps = {
  title: string
  /** Shown at the right of the title. */
  control?: ReactNode
  children: ReactNode
}

export const CardSection = ({ title, control, children }: CardSectionProps) => (
  <View style={styles.section}>
    <View style={styles.heading}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {control}
    </View>
    {children}
  </View>
)

export const EditButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <KQTouchableOpacity
    activeOpacity={0.6}
    accessibilityLabel={`编辑${label}`}
    hitSlop={dimensions.hitSlop}
    onPress={onPress}
  >
    <Image source={images.icCartEdit} style={styles.icon} />
  </KQTouchableOpacity>
)

const styles = StyleSheet.create({
  section: {
    marginHorizontal: dimensions.h,
    paddingTop: 10,
    paddingBottom: 20,
    borderTopWidth: dimensions.hair,
    borderTopColor: colors.line,
  },
  heading: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', height: 44 },
  title: { fontSize: 17, fontWeight: fontWeights.Semibold, color: colors.title },
  icon: { width: 20, height: 20 },
})
