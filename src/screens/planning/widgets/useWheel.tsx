import { useRef, useState } from 'react'
import { PickerModal, type PickerModalHandle } from '@/components/pickers/PickerModal'

type Offer = { data: string[]; selected: string; onPick: (text: string, index: number) => void }

/** One wheel that the rows of a page share. */
export function useWheel() {
  const sheet = useRef<PickerModalHandle>(null)
  const [{ data, selected, onPick }, setOffer] = useState<Offer>({ data: [], selected: '', onPick() {} })
  const pick = (offer: Offer) => {
    setOffer(offer)
    sheet.current?.show()
  }
  const pickerConfigs = { data, selectedIndex: data.indexOf(selected) }
  return { pick, wheel: <PickerModal ref={sheet} pickerConfigs={pickerConfigs} onRightPress={onPick} /> }
}

/** The numbers from "1" to the last one. */
export const yearsUpTo = (last: number) => Array.from({ length: last }, (_, index) => String(index + 1))
