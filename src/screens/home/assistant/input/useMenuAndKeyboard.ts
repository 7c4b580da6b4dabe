import { useRef, useState } from 'react'
import { Keyboard, type KeyboardEvent, LayoutAnimation } from 'react-native'
import { isKeyboardUp } from '@/platform/keyboardEvents'
import { useKeyboardDidHide, useKeyboardWillHide, useKeyboardWillShow } from '@/platform/useKeyboard'
import { dimensions } from '@/res'

/** The menu and the keyboard are never open together: each waits until the other has closed. */
export function useMenuAndKeyboard() {
  const [showEntries, setShowEntries] = useState(false)
  const [isOpen, setIsOpen] = useState(false)
  const opensWhenHidden = useRef(false)

  const toggle = () => {
    const opens = !showEntries
    opensWhenHidden.current = opens && isKeyboardUp()
    setShowEntries(opens)
    setIsOpen(opens && !opensWhenHidden.current)
    Keyboard.dismiss()
  }
  useKeyboardDidHide(() => {
    if (!opensWhenHidden.current) return
    opensWhenHidden.current = false
    setTimeout(() => setIsOpen(true), 100)
  })
  return {
    menu: { isOpen, onClose: () => setIsOpen(false), onCloseEnd: () => setShowEntries(false) },
    field: { showEntries, onAddPress: toggle },
    keyboardHeight: useKeyboardHeight(),
  }
}

/** The room that an iPhone's keyboard takes; on Android the whole app makes room. */
function useKeyboardHeight() {
  const [height, setHeight] = useState(0)
  const follow = ({ duration, easing }: KeyboardEvent, newHeight: number) => {
    LayoutAnimation.configureNext({ duration, update: { duration, type: LayoutAnimation.Types[easing] } })
    setHeight(newHeight)
  }
  useKeyboardWillShow((event) => follow(event, event.endCoordinates.height - dimensions.insetsBottom))
  useKeyboardWillHide((event) => follow(event, 0))
  return height
}
