import { type Ref, useImperativeHandle, useState } from 'react'
import { useSafeAreaFrame } from 'react-native-safe-area-context'
import type { CustomModalHandle } from '@/components/dialogs/CustomModal'
import { Layer } from '@/components/Layer'
import { VQEntryView } from '@/screens/planning/entry/VQEntryView'

/** The menu of plans, over the friend's page. A plan that is begun there returns to the friend. */
export function VQEntryModal({ ref }: { ref: Ref<CustomModalHandle> }) {
  const [isVisible, setIsVisible] = useState(false)
  const { height } = useSafeAreaFrame()
  const dismiss = () => setIsVisible(false)
  useImperativeHandle(ref, () => ({ show: () => setIsVisible(true), dismiss }))
  return (
    <Layer isShown={isVisible} animation="slideUp" backdropOpacity={0} onBackKey={dismiss}>
      <VQEntryView style={{ height }} visible={isVisible} onBackPress={dismiss} />
    </Layer>
  )
}
