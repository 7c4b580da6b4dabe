import type { EduLocationLists, EduStageItem, EduStageOption } from '@/core/requests/educationPlans'
import { EduType } from './educationCodes'

/** The kind of education and its stages. */
export type StagePlan = {
  eduType: string
  stages: EduStageItem[]
  /** The stages as changed by hand, which come back when "自定义" is chosen again. */
  customStages: EduStageItem[]
}

export const shownStages = (stages: EduStageItem[]) => stages.filter(({ isShow }) => isShow)

export const usualStages = ({ normal }: EduLocationLists): StagePlan => ({
  eduType: EduType.Normal,
  stages: normal,
  customStages: normal,
})

/** Changes the kind of education, and the stages with it. */
export function chooseType(plan: StagePlan, eduType: EduType, lists: EduLocationLists): StagePlan {
  const stages = {
    [EduType.Normal]: lists.normal,
    [EduType.Elite]: lists.elite,
    [EduType.Custom]: plan.customStages,
  }[eduType]
  return { ...plan, eduType, stages }
}

const changed = (plan: StagePlan, stages: EduStageItem[], eduType = plan.eduType): StagePlan => ({
  eduType,
  stages,
  customStages: stages,
})

const replace = ({ stages }: StagePlan, level: string, change: (stage: EduStageItem) => Partial<EduStageItem>) =>
  stages.map((stage) => (stage.inEduLevelType === level ? { ...stage, ...change(stage) } : stage))

/** The kind of education stays while an amount is typed. It becomes "自定义" when the field is left. */
export const typeAmount = (plan: StagePlan, level: string, preAmount: string) =>
  changed(
    plan,
    replace(plan, level, () => ({ preAmount })),
  )

/** Puts the chosen school in its stage, and adds the stage if it was left out. */
export function saveStage(plan: StagePlan, option: EduStageOption): StagePlan {
  const old = plan.stages.find(({ inEduLevelType }) => inEduLevelType === option.inEduLevelType)
  const isSame = old?.isShow && old.inEduLocationType === option.inEduLocationType
  const stages = replace(plan, option.inEduLevelType, () => ({ ...option, isShow: true }))
  return changed(plan, stages, isSame ? plan.eduType : EduType.Custom)
}

export const leaveOutStage = (plan: StagePlan, level: string) =>
  changed(
    plan,
    replace(plan, level, () => ({ isShow: false })),
    EduType.Custom,
  )

/** The stages as the server takes them; null while the cost of one is missing. */
export function sentStages(stages: EduStageItem[]): string | null {
  const shown = shownStages(stages)
  return shown.length > 0 && shown.every(({ preAmount }) => preAmount) ? stagesText(shown) : null
}

export const stagesText = (stages: EduStageItem[]) =>
  JSON.stringify(
    shownStages(stages).map(({ plansChildrenDictionaryId, preAmount }) => ({ plansChildrenDictionaryId, preAmount })),
  )
