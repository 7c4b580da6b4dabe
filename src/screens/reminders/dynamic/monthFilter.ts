import type { TwicePickerItem } from '@/components/pickers/generateTwiceData'

/** The month of a row of the year and month picker, as "YYYY-MM". */
export const pickedMonth = (year: TwicePickerItem, monthIndex: number) =>
  `${year.value}-${String(monthIndex + 1).padStart(2, '0')}`

/** "2023年5月" for "2023-05". */
export function monthLabel(month: string): string {
  const [year, number] = month.split('-').map(Number)
  return `${year}年${number}月`
}

/** The picker's first position: the chosen month, or the present one. */
export function pickerPosition(month: string, years: TwicePickerItem[]) {
  const [year, number] = month.split('-')
  const leftIndex = years.findIndex(({ value }) => value === year)
  if (leftIndex >= 0) return { leftIndex, rightIndex: Number(number) - 1 }
  return { leftIndex: years.length - 1, rightIndex: years.at(-1)!.items.length - 1 }
}
