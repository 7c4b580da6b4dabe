/** The same in every chart of the diagnosis: what a friend holds, and what is suggested. */
export const diagnosisColors = { held: '#CFE0FC', suggested: '#3370DA' } as const
