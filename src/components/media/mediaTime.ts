/** "01:05" for 65000 milliseconds; minutes go on counting past the hour. Runs on the UI thread too. */
export function formatMediaTimeWorklet(milliseconds: number | null | undefined): string {
  'worklet'
  if (milliseconds === null || milliseconds === undefined) return '--:--'
  const seconds = Math.max(0, Math.floor(milliseconds / 1000))
  const twoDigits = (value: number) => String(value).padStart(2, '0')
  return `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`
}
