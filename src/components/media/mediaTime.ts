/** 65000 milliseconds are "01:05", and an hour is "60:00". It also runs on the UI thread. */
export function formatMediaTimeWorklet(milliseconds: number | null | undefined): string {
  'worklet'
  if (milliseconds === null || milliseconds === undefined) return '--:--'
  const seconds = Math.max(0, Math.floor(milliseconds / 1000))
  const twoDigits = (value: number) => String(value).padStart(2, '0')
  return `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`
}
