import { type ReactNode, useState } from 'react'
import { type LayoutRectangle, type StyleProp, View, type ViewStyle } from 'react-native'

type OnLayoutProps = { renderChild: (layout: LayoutRectangle) => ReactNode; style?: StyleProp<ViewStyle> }

/** For content that must know its room: it is drawn once the box has its size. */
export function OnLayout({ renderChild, style }: OnLayoutProps) {
  const [layout, setLayout] = useState<LayoutRectangle>()
  return (
    <View style={style} onLayout={({ nativeEvent }) => setLayout(nativeEvent.layout)}>
      {layout && renderChild(layout)}
    </View>
  )
}
