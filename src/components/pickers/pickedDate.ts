export type PickedDate = {
  year: number
  month: number
  day: number
  /** "YYYY-MM-DD" */
  dateStr: string
}

type Selection = { selectedYear?: number; selectedMonth?: number; selectedDay?: number }
export type YearRange = { yearStart: number; yearEnd: number }

const pad = (number: number) => String(number).padStart(2, '0')

export function daysInMonth(year: number, month: number): number {
  return new Date(year, month, 0).getDate()
}

/** The nearest existing date within the range of the wheel. */
export function pickedDate(year: number, month: number, day: number, { yearStart, yearEnd }: YearRange): PickedDate {
  const offeredYear = Math.min(Math.max(year, yearStart), yearEnd)
  const realDay = Math.min(day, daysInMonth(offeredYear, month))
  return { year: offeredYear, month, day: realDay, dateStr: `${offeredYear}-${pad(month)}-${pad(realDay)}` }
}

/** The first date of the wheel. A selection that isn't complete is ignored. */
export function openingDate({ selectedYear, selectedMonth, selectedDay }: Selection, years: YearRange): PickedDate {
  return selectedYear && selectedMonth && selectedDay
    ? pickedDate(selectedYear, selectedMonth, selectedDay, years)
    : pickedDate(1990, 1, 1, years)
}
