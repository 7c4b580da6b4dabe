/** The costs of a child's education by level and kind of school, in yuan a year. */
export const levels = [
  { type: '1', name: '小学', fromAge: 6, years: 6, costs: [8000, 120_000, 180_000] },
  { type: '2', name: '初中', fromAge: 12, years: 3, costs: [12_000, 150_000, 220_000] },
  { type: '3', name: '高中', fromAge: 15, years: 3, costs: [15_000, 180_000, 260_000] },
  { type: '4', name: '大学', fromAge: 18, years: 4, costs: [25_000, 120_000, 320_000] },
  { type: '5', name: '硕士', fromAge: 22, years: 3, costs: [30_000, 150_000, 350_000] },
  { type: '6', name: '博士', fromAge: 25, years: 4, costs: [30_000, 150_000, 350_000] },
] as const
export type EducationLevel = (typeof levels)[number]

const schools = ['公立学校', '国际学校', '海外学校']

/** `school` is an index of `schools`. */
export const educationOption = ({ type, name, costs }: EducationLevel, school: number) => ({
  plansChildrenDictionaryId: Number(type) * 10 + school + 1,
  inEduLevelType: type,
  inEduLevelName: name,
  inEduLocationType: String(school + 1),
  inEduLocationName: schools[school]!,
  preAmount: costs[school]!,
})

/** One stage for each level at the given kind of school, with the other schools as options. */
export const educationStages = (school: number) =>
  levels.map((level) => ({
    ...educationOption(level, school),
    isShow: level.type === '6' ? '0' : '1',
    otherChildrenEdu: schools.map((_, index) => educationOption(level, index)),
  }))
