// @ts-expect-error The library comes without types.
import elements from 'react-native-web/dist/modules/AccessibilityUtil'

// The page may not have a <button> inside another one, but pressable rows contain buttons. So every button becomes a
// <div> with the role of a button.
const elementFor: (props: object) => string | undefined = elements.propsToAccessibilityComponent
elements.propsToAccessibilityComponent = (props: object) => {
  const element = elementFor(props)
  return element === 'button' ? undefined : element
}
