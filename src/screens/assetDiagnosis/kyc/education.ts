import type { EduStageItem, EduStageOption } from '@/core/requests/educationPlans'
import type { ChildrenEducationInfo, EducationPlanSettings, EducationStageEntry } from '@/core/store/slices/kycAnswers'

/** A stage with the member names that the lists of schools and the dialog use. */
export const toOption = (stage: EducationStageEntry): EduStageOption => ({
  plansChildrenDictionaryId: stage.educationId,
  inEduLevelType: stage.eduLevelType,
  inEduLevelName: stage.eduLevelName,
  inEduLocationType: stage.eduLocationType,
  inEduLocationName: stage.eduLocationName,
  preAmount: stage.forecastAmount,
})

export const toStage = (option: EduStageOption): EducationStageEntry => ({
  educationId: option.plansChildrenDictionaryId,
  eduLevelType: option.inEduLevelType,
  eduLevelName: option.inEduLevelName,
  eduLocationType: option.inEduLocationType,
  eduLocationName: option.inEduLocationName,
  forecastAmount: option.preAmount,
})

export const schoolsFor = (option: EduStageOption, levels: EduStageItem[]): EduStageOption[] =>
  levels.find(({ inEduLevelType }) => inEduLevelType === option.inEduLevelType)?.otherChildrenEdu ?? []

/** The level after the last stage, if there is one. */
export function nextStage(stages: EducationStageEntry[], levels: EduStageItem[]): EduStageOption | undefined {
  const last = stages.at(-1)
  return last && levels.find(({ inEduLevelType }) => Number(inEduLevelType) === Number(last.eduLevelType) + 1)
}

/** Replaces the stage of the same level, or adds it at the end. */
export const withStage = (stages: EducationStageEntry[], stage: EducationStageEntry) =>
  stages.some(({ eduLevelType }) => eduLevelType === stage.eduLevelType)
    ? stages.map((each) => (each.eduLevelType === stage.eduLevelType ? stage : each))
    : [...stages, stage]

export const withoutStage = (stages: EducationStageEntry[], level: string) =>
  stages.filter(({ eduLevelType }) => eduLevelType !== level)

/** The first missing answer as a message, or null when the page can be saved. */
export function educationFault(settings: EducationPlanSettings | undefined): string | null {
  if (!settings) return '请完善子女教育'
  if (!settings.incomeIncreaseRate) return '请输入家庭收入增长率'
  if (!settings.incomeIncreaseYears) return '请选择家庭收入增长持续时间'
  return settings.otherChildrenProject ? null : '请输入其他教育规划'
}

export const sentSettings = ({ education = {} }: ChildrenEducationInfo) => ({
  incomeIncreaseRate: education.incomeIncreaseRate ?? '',
  incomeIncreaseYears: education.incomeIncreaseYears ?? '',
  moreChildren: education.moreChildren ?? '0',
  childrenCount: education.childrenCount ?? '0',
  otherChildrenProject: education.otherChildrenProject ?? '',
})

/** The server wants each child's stages as JSON text within the JSON text. */
export const sentStages = ({ membersEducation }: ChildrenEducationInfo) =>
  JSON.stringify(
    membersEducation.map(({ memberId, educationStage }) => ({
      memberId,
      educationStage: JSON.stringify(
        educationStage.map(({ educationId, forecastAmount }) => ({ educationId, forecastAmount })),
      ),
    })),
  )
