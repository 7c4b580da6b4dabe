export type TwicePickerEntry = { label: string; value: string }
/** A row of the left wheel, with the rows that the right one has then. */
export type TwicePickerItem = TwicePickerEntry & { items: TwicePickerEntry[] }

const FIRST_YEAR = 2010

/** The months from 2010 to `now` for `PickerTwiceModal`. */
export function generateTwiceData(now: Date): TwicePickerItem[] {
  return Array.from({ length: now.getFullYear() - FIRST_YEAR + 1 }, (_row, index) => {
    const year = FIRST_YEAR + index
    const monthCount = year === now.getFullYear() ? now.getMonth() + 1 : 12
    return { ...entry(year), items: Array.from({ length: monthCount }, (_item, month) => entry(month + 1)) }
  })
}

const entry = (number: number): TwicePickerEntry => ({ label: String(number), value: String(number) })
