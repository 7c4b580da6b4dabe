import { type ReactNode, useState } from 'react'
import { type LayoutRectangle, type StyleProp, View, type ViewStyle } from 'react-native'

type OnLayoutProps = { renderChild: (layout: LayoutRectangle) => ReactNode; style?: StyleProp<ViewStyle> }

/** Draws its content once the size of the box is known. */
export function OnLayout({ renderChild, style }: OnLayoutProps) {
  const [layout, setLayout] = useState<LayoutRectangle>()
  return (
    <View style={style} onLayout={({ nativeEvent }) => setLayout(nativeEvent.layout)}>
      {layout && renderChild(layout)}
    </View>
  )
}
