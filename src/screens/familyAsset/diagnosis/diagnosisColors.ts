/** The colours of held and suggested amounts in all charts of the diagnosis. */
export const diagnosisColors = { held: '#CFE0FC', suggested: '#3370DA' } as const
