import type { ImageSourcePropType } from 'react-native'
import { ApplicationCode } from '@/core/requests/applications'
import { images } from '@/res'

export type ToolEntryConfig = {
  text: string
  /** For light grounds. */
  icon: ImageSourcePropType
  /** For the dark band of the home tab. */
  iconHome: ImageSourcePropType
}

const entry = (text: string, icon: ImageSourcePropType, iconHome: ImageSourcePropType) => ({ text, icon, iconHome })

const entries = new Map<string, ToolEntryConfig>([
  [ApplicationCode.PersonalCard, entry('个人名片', images.icToolPersonalCard, images.icToolPersonalCardHome)],
  [ApplicationCode.PromoteLink, entry('推广链接', images.icToolLinks, images.icToolLinksHome)],
  [ApplicationCode.CustomerPoster, entry('获客海报', images.icToolPoster, images.icToolPosterHome)],
  [ApplicationCode.ShareAssistant, entry('分享助手', images.icToolShareAssistant, images.icToolShareAssistantHome)],
  [ApplicationCode.MarketClues, entry('营销线索', images.icToolMarketClues, images.icToolMarketCluesHome)],
  [ApplicationCode.PrivateProduct, entry('产品库', images.icToolPrivateProduct, images.icToolPrivateProductHome)],
  [ApplicationCode.Leaderboard, entry('排行榜', images.icToolLeaderboard, images.icToolLeaderboardHome)],
  [ApplicationCode.Studio, entry('工作室', images.icToolStudio, images.icToolStudioHome)],
  [
    ApplicationCode.BusinessCollege,
    entry('Tavric商学', images.icToolKqBusinessSchool, images.icToolKqBusinessSchoolHome),
  ],
  [ApplicationCode.TavricCollege, entry('Tavric学院', images.icToolKqSchool, images.icToolKqSchoolHome)],
  [ApplicationCode.Certification, entry('资格认证', images.icToolCertification, images.icToolCertificationHome)],
  [ApplicationCode.PrivateWhitelist, entry('私募白名单', images.icToolWhitelist, images.icToolWhitelistHome)],
  [ApplicationCode.Database, entry('资料库', images.icToolDatabase, images.icToolDatabaseHome)],
  [ApplicationCode.PensionCalculator, entry('养老计算器', images.icToolCalculator, images.icToolCalculatorHome)],
  [ApplicationCode.ServiceCharge, entry('服务费', images.icToolServiceCharge, images.icToolServiceChargeHome)],
  [ApplicationCode.Achievement, entry('业绩', images.icToolAchievement, images.icToolAchievementHome)],
  [ApplicationCode.Technology, entry('科技领先', images.icToolTechnology, images.icToolTechnologyHome)],
  [ApplicationCode.DataBoard, entry('数据看板', images.icToolDataBoard, images.icToolDataBoardHome)],
  [
    ApplicationCode.MarketingProgram,
    entry('营销方案', images.icToolMarketingProgram, images.icToolMarketingProgramHome),
  ],
  [ApplicationCode.More, entry('更多', images.icHomeToolMore, images.icHomeToolMore)],
])

/** Undefined for tools of another version of the app; callers leave those out. */
export const getToolEntryConfig = (code: string) => entries.get(code)

/** The number of tools on the home tab, not counting "更多". */
export const TOOL_ENTRYS_NUM = 7

/** The usual tools, for an advisor who has chosen none or too few. */
export const TOOL_CODES_STICKY: readonly string[] = [
  ApplicationCode.CustomerPoster,
  ApplicationCode.PromoteLink,
  ApplicationCode.ShareAssistant,
  ApplicationCode.MarketClues,
  ApplicationCode.MarketingProgram,
  ApplicationCode.PersonalCard,
  ApplicationCode.BusinessCollege,
]
export const TOOL_CODES_CUSTOMER: readonly string[] = [
  ApplicationCode.PersonalCard,
  ApplicationCode.PromoteLink,
  ApplicationCode.CustomerPoster,
  ApplicationCode.ShareAssistant,
  ApplicationCode.MarketClues,
  ApplicationCode.PrivateProduct,
]
export const TOOL_CODES_EDUCATION: readonly string[] = [
  ApplicationCode.BusinessCollege,
  ApplicationCode.TavricCollege,
  ApplicationCode.Certification,
  ApplicationCode.PrivateWhitelist,
]
export const TOOL_CODES_OTHER: readonly string[] = [
  ApplicationCode.Database,
  ApplicationCode.PensionCalculator,
  ApplicationCode.ServiceCharge,
  ApplicationCode.Achievement,
]
