import { Children, Fragment, isValidElement, type ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { KQCard } from '@/components/KQCard'
import { colors, dimensions } from '@/res'

/** Rows of a form, with lines between them. */
export function FieldCard({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  return (
    <KQCard style={style}>
      {Children.toArray(children).map((row, index) => (
        <Fragment key={isValidElement(row) ? row.key : index}>
          {index > 0 && <View style={styles.line} />}
          {row}
        </Fragment>
      ))}
    </KQCard>
  )
}

const styles = StyleSheet.create({
  line: { marginHorizontal: dimensions.h, borderTopWidth: dimensions.hair, borderTopColor: colors.line },
})
