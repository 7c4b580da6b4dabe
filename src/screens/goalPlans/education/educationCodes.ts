/** The kinds of education, by the server's codes. */
export const EduType = { Normal: '1', Elite: '2', Custom: '3' } as const
export type EduType = (typeof EduType)[keyof typeof EduType]

const eduTypeNames = { [EduType.Normal]: '普通教育', [EduType.Elite]: '精英教育', [EduType.Custom]: '自定义' }
export const getEduType = (type: EduType) => eduTypeNames[type]

/** The hint about the costs of the stages. */
export const EDU_TIP =
  '教育阶段的花费是依据过往经验从小学到博士毕业，选择不同类型的学校通常情况下需要花费的费用，包含学费、生活费等关联费用，可自行调整。'
