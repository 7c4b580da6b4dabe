import type { EduOption, EduStageItem } from '@/core/requests/educationPlans'
import type { ChildrenEducationInfo, EducationSettings, EducationStageEntry } from '@/core/store/slices/kycAnswers'

const schoolOf = (option: EduOption) => ({
  educationId: option.plansChildrenDictionaryId,
  eduLocationType: option.inEduLocationType,
  eduLocationName: option.inEduLocationName,
  forecastAmount: option.preAmount,
})

export const toStage = (option: EduOption): EducationStageEntry => ({
  ...schoolOf(option),
  eduLevelType: option.inEduLevelType,
  eduLevelName: option.inEduLevelName,
})

/** Another school costs what it costs, whatever has been typed. */
export const atSchool = (stage: EducationStageEntry, school: EduOption): EducationStageEntry => ({
  ...stage,
  ...schoolOf(school),
})

export const schoolsFor = ({ eduLevelType }: EducationStageEntry, levels: EduStageItem[]): EduOption[] =>
  levels.find(({ inEduLevelType }) => inEduLevelType === eduLevelType)?.otherChildrenEdu ?? []

/** The stage after the last one, if there is a higher level. */
export function nextStage(stages: EducationStageEntry[], levels: EduStageItem[]): EducationStageEntry | undefined {
  const last = stages.at(-1)
  const next = last && levels.find(({ inEduLevelType }) => Number(inEduLevelType) === Number(last.eduLevelType) + 1)
  return next && toStage(next)
}

const hasLevelOf = (stage: EducationStageEntry) => (other: EducationStageEntry) =>
  other.eduLevelType === stage.eduLevelType

/** In place of the stage at its level, or after the others. */
export const withStage = (stages: EducationStageEntry[], stage: EducationStageEntry) =>
  stages.some(hasLevelOf(stage)) ? stages.map((each) => (hasLevelOf(stage)(each) ? stage : each)) : [...stages, stage]

export const withoutStage = (stages: EducationStageEntry[], stage: EducationStageEntry) =>
  stages.filter((each) => !hasLevelOf(stage)(each))

/** What keeps the page from being saved. */
export function educationFault(settings: EducationSettings | undefined): string | null {
  if (!settings) return '请完善子女教育'
  if (!settings.incomeIncreaseRate) return '请输入家庭收入增长率'
  if (!settings.incomeIncreaseYears) return '请选择家庭收入增长持续时间'
  return settings.otherChildrenProject ? null : '请输入其他教育规划'
}

/** The children's stages are texts within the text. */
export const sentStages = ({ membersEducation }: ChildrenEducationInfo) =>
  JSON.stringify(
    membersEducation.map(({ memberId, educationStage }) => ({
      memberId,
      educationStage: JSON.stringify(
        educationStage.map(({ educationId, forecastAmount }) => ({ educationId, forecastAmount })),
      ),
    })),
  )
