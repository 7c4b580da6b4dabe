import { type FundSceneParam, useQueryFundSceneParamList } from './customerDetail'

/** The three parts of a family account, as the server names them. */
export const ProductShelfCode = {
  /** Cash at hand. */
  JTJR_LHQY: 'jtjr_lhqy',
  /** Steady growth. */
  JTJR_WJZZ: 'jtjr_wjzz',
  /** The pursuit of returns. */
  JTJR_ZQSY: 'jtjr_zqsy',
} as const
export type ProductShelfCode = (typeof ProductShelfCode)[keyof typeof ProductShelfCode]

/** The purpose of one part of the family account. */
export type FamilyAssetTheme = {
  categoryCode: ProductShelfCode
  title: string
  subtitle: string
  /** Paragraphs. */
  content: string[]
  /** The lowest and the highest annual return to expect, in percent; empty when none is promised. */
  expectedReturn: [lowest?: number, highest?: number]
  planTime: string
}

const THEMES = { sceneCode: 'ASSET_ANALYSE_THEME_TYPE', sceneType: 'ASSET_V2' }

export const useQueryFamilyAssetThemes = () =>
  useQueryFundSceneParamList({ params: THEMES, select: selectQuestionList })

/** People edit the text on the server: an unreadable one counts as no themes. */
export function selectQuestionList(rows: FundSceneParam[]): FamilyAssetTheme[] {
  try {
    const themes: unknown = JSON.parse(rows[0]?.sceneParam ?? '')
    if (!Array.isArray(themes)) return []
    return themes.map((theme) => ({
      ...theme,
      content: theme.content ?? [],
      expectedReturn: theme.expectedReturn ?? [],
    }))
  } catch {
    return []
  }
}
