import { useRef } from 'react'
import { Cell } from '@/components/Cell'
import { PickerDateModal, type PickerDateModalHandle } from '@/components/pickers/PickerDateModal'
import { parseDateStrToSelectedDate } from '@/platform/dates'
import { useNow } from '@/platform/useNow'

type DateCellProps = {
  title: string
  /** "YYYY-MM-DD" */
  date: string
  yearStart: number
  onChange: (date: string) => void
}

/** A row with a date up to this year. */
export function DateCell({ title, date, yearStart, onChange }: DateCellProps) {
  const picker = useRef<PickerDateModalHandle>(null)
  const now = useNow()
  return (
    <>
      <Cell title={title} valueText={date} showArrow onPress={() => picker.current?.show()} />
      <PickerDateModal
        ref={picker}
        pickerConfigs={{ ...parseDateStrToSelectedDate(date, now), yearStart, yearEnd: now.getFullYear() }}
        onRightPress={({ dateStr }) => dateStr !== date && onChange(dateStr)}
      />
    </>
  )
}
