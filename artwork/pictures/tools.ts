import { disc, icon, inset, over, paint, picture } from '../kit'

// The advisor's tools. A subject has the same icon in the tool panel, in the assistant's menu and among the todos.

const signs = {
  birthday: 'cake',
  card: 'identification-card',
  clues: 'user-focus',
  links: 'link-simple',
  poster: 'image-square',
  products: 'package',
  privateHelp: 'hand-heart',
  privateTerm: 'hourglass-medium',
  trades: 'chart-line-up',
}

/**
 * Each entry yields two keys, for example `icToolLinks` and `icToolLinksHome`. The names Add,
 * Remove and Selected are taken by the marks, which share the prefix.
 */
const tools = {
  Achievement: 'trophy',
  Calculator: 'calculator',
  Certification: 'certificate',
  Database: 'folder-open',
  DataBoard: 'presentation-chart',
  KqBusinessSchool: 'graduation-cap',
  KqSchool: 'book-open-text',
  Leaderboard: 'ranking',
  Links: signs.links,
  MarketClues: signs.clues,
  MarketingProgram: 'megaphone',
  PersonalCard: signs.card,
  Poster: signs.poster,
  PrivateProduct: signs.products,
  ServiceCharge: 'hand-coins',
  ShareAssistant: 'share-network',
  Studio: 'storefront',
  Technology: 'rocket-launch',
  Whitelist: 'shield-check',
}

/**
 * Entries become keys such as `icMenuMorningNews`, so renaming one renames its picture.
 */
const menu = {
  BirthdayRemind: signs.birthday,
  BusinessCard: signs.card,
  MorningNews: 'newspaper',
  OperateSummary: 'chart-pie-slice',
  PrivateFund: signs.privateTerm,
  PrivateHelper: signs.privateHelp,
  ProductsRepo: signs.products,
  PromoteLinks: signs.links,
  TradingDynamic: signs.trades,
}

/**
 * Where a name ends in New, that ending is part of the key, as in `icTodoRiskTipNew`.
 */
const todos = {
  BirthdayRemindNew: signs.birthday,
  DeductRemindNew: 'credit-card',
  FeaturedMaterial: signs.poster,
  PrivateExistenceNew: signs.privateTerm,
  PrivateHelperNew: signs.privateHelp,
  RegisterTipNew: 'user-plus',
  RiskTipNew: 'gauge',
  TradingDynamicNew: signs.trades,
  TradingFollowNew: 'phone-call',
  Yingxiao: signs.clues,
}

/** The mark at the corner of a tool that is being arranged. */
const mark = (name: string, color: string) => over(disc(color), inset(2, icon(name, paint.white, 'bold')))

export const pictures = [
  ...Object.entries(tools).flatMap(([name, sign]) => [
    picture(`icTool${name}`, 40, 30, icon(sign, paint.primary, 'duotone')),
    // On the dark band of the home tab
    picture(`icTool${name}Home`, 40, 30, icon(sign, paint.gold, 'fill')),
  ]),
  picture('icToolAdd', 12, 12, mark('plus', paint.gold)),
  picture('icToolRemove', 12, 12, mark('minus', paint.positive)),
  picture('icToolSelected', 12, 12, mark('check', paint.placeholderGrey)),

  ...Object.entries(menu).map(([name, sign]) => picture(`icMenu${name}`, 24, 24, icon(sign, paint.primary, 'duotone'))),
  ...Object.entries(todos).map(([name, sign]) => picture(`icTodo${name}`, 15, 16, icon(sign, paint.primary, 'fill'))),
]
