/** The kinds of insurance in a security plan, in the order in which they are shown; `type` is the server's number. */
export const coverKinds = [
  { kind: 'accident', type: '1', title: '意外险', exists: 'existsAccidentAssure' },
  { kind: 'medical', type: '2', title: '医疗险', exists: 'existsMedicalAssure' },
  { kind: 'critical', type: '3', title: '重疾险', exists: 'existsCriticalAssure' },
  { kind: 'life', type: '4', title: '定寿险', exists: 'existsLifeAssure' },
] as const

export type CoverKind = (typeof coverKinds)[number]['kind']
