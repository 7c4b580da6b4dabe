// @ts-expect-error The library comes without types.
import elements from 'react-native-web/dist/modules/AccessibilityUtil'

// A <button> may not hold another one, as pressable rows do: what can be pressed is a <div> with a button's role.
const elementFor: (props: object) => string | undefined = elements.propsToAccessibilityComponent
elements.propsToAccessibilityComponent = (props: object) => {
  const element = elementFor(props)
  return element === 'button' ? undefined : element
}
