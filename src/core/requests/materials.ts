/** Codes for the kinds of material that advisors pass on and the servers count. */
export const NewspaperType = {
  MorningPaper: 1,
  WeekPaper: 2,
  SharedArticle: 3,
  PersonalCard: 4,
  PartnerPaper: 5,
  PartnerArticle: 6,
  FamilyPlan: 7,
  SecurityPlan: 8,
  EducationPlan: 9,
  PensionPlan: 10,
  FreedomPlan: 11,
  DailyPaper: 12,
  OtherDailyPaper: 13,
  Video: 14,
  Article: 15,
  Live: 16,
} as const

type Material = {
  /** Stands in for a title. */
  name?: string
  /** Its name in the sums of visits, where that differs. */
  visits?: string
  /** Its label beside a single visit. */
  mark?: string
  /** The company's page that shows it, with the page's title. */
  page?: [name: string, title: string]
}

const { PersonalCard, SharedArticle, FamilyPlan, Video, Article, Live } = NewspaperType
const { MorningPaper, WeekPaper, PartnerPaper, PartnerArticle, DailyPaper, OtherDailyPaper } = NewspaperType

export const materials: Record<number, Material> = {
  [MorningPaper]: { name: 'Tavric早报', mark: '日报', page: ['morningNews', 'Tavric日报'] },
  [WeekPaper]: { name: 'Tavric周报', mark: '周报', page: ['weekNews', 'Tavric周报'] },
  [SharedArticle]: { visits: '分享助手', mark: '文章', page: ['previewShareArticle', ''] },
  [PersonalCard]: { name: '个人名片', mark: '个人名片' },
  [PartnerPaper]: {
    name: 'nerita早报',
    visits: 'Tavric早报',
    mark: '早报',
    page: ['morningNews/nerita', 'Tavric早报'],
  },
  [PartnerArticle]: { name: 'nerita早报', mark: '文章', page: ['morningNews/newsdetail', ''] },
  [FamilyPlan]: { visits: '产品库' },
  [DailyPaper]: { name: 'nerita早报', visits: 'Tavric早报', page: ['morningNews/detail', 'Tavric早报'] },
  [OtherDailyPaper]: { name: 'nerita早报', visits: 'Tavric早报', page: ['morningNews/detail', 'Tavric早报'] },
  [Video]: { name: '短视频' },
  [Article]: { name: '获客文章', visits: 'Tavric文章' },
  [Live]: { name: '直播' },
}
