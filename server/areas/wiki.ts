/*
 * Builds a fixed set of articles from a table of questions when the module loads, and serves it as
 * categories, pages of a category, single articles and a selection for the home page. The handlers
 * only filter and reshape that list. The HTML body isn't stored with an article: `contentOf` adds
 * it for the details and the home page, while the paged list goes without it.
 */
import { type Area, gateway, ok, page, refuse } from '../area'
import { moment } from '../data/days'
import { picture } from '../data/pictures'
import { webPage } from '../data/webPage'

/**
 * The position of a category decides its id and those of its articles, so moving one changes both.
 * The first banner links to article 1000, the first one of the first category. Titles must differ,
 * since the article counts are matched by title.
 */
const categories: [title: string, questions: string[]][] = [
  [
    '入门必读',
    ['什么是私募基金', '谁可以购买私募基金', '私募与公募有什么不同', '合格投资者怎么认定', '风险测评为什么重要'],
  ],
  ['交易规则', ['什么是封闭期', '开放日怎么看', '赎回款多久到账', '什么是业绩报酬', '预约申购是怎么回事']],
  ['策略百科', ['量化对冲是什么', '股票多头策略', '宏观策略怎么赚钱', '指数增强的增强在哪里', '多策略产品的特点']],
  ['风险提示', ['净值波动怎么理解', '流动性风险', '读懂产品合同', '警惕非法集资', '信息披露看哪里']],
]

/** Each question has several articles, so that a category fills more than one page. */
const articles = categories.flatMap(([category, questions], categoryIndex) =>
  Array.from({ length: categoryIndex === 0 ? 45 : 12 }, (_, index) => {
    // The questions repeat in turn. In the first category, which has 5 questions and 45 articles,
    // index 7 takes the third question (7 % 5 = 2).
    const question = questions[index % questions.length]!
    // Counts the finished rounds through the questions. Index 7 gives 1, so its title ends in
    // "（2）", while the first round keeps the plain question. Its id is 1007; ids stay unique as
    // long as a category has at most 1000 articles.
    const part = Math.floor(index / questions.length)
    return {
      articleId: String((categoryIndex + 1) * 1000 + index),
      categoryId: String(categoryIndex + 1),
      categoryTitle: category,
      articleTitle: part ? `${question}（${part + 1}）` : question,
      pubdate: moment(index * 4 + 2, '10:00:00'),
      picture_small: picture(question, { width: 360, height: 240, tone: 'slate' }),
      author: '私募研究团队',
      commend: index === 0 ? 1 : 0,
    }
  }),
)
type Article = (typeof articles)[number]

/**
 * Takes the heading and picture from the article; the two paragraphs are the same for all of them.
 */
const contentOf = ({ articleTitle, picture_small }: Article) =>
  `<h3>${articleTitle}</h3><p><img src="${picture_small}"></p>` +
  '<p>私募基金面向合格投资者募集，投资范围更灵活，波动也可能更大。了解规则，是做好选择的第一步。</p>' +
  '<p>投资前请阅读基金合同与风险揭示书，结合自身的资金期限和承受能力决定投入的比例。</p>'

/** Short articles that explain private funds. */
export const area: Area = {
  rest: {
    '/prifund/article/articleCategory': () =>
      ok({
        topCategoryList: articles
          .filter(({ commend }) => commend)
          .map(({ categoryTitle, articleTitle, articleId }) => ({ categoryTitle, articleTitle, articleId })),
        categoryList: categories.map(([categoryTitle], index) => ({
          categoryId: String(index + 1),
          categoryTitle,
          articleCount: articles.filter((article) => article.categoryTitle === categoryTitle).length,
        })),
      }),
    '/prifund/article/articleList': (call) =>
      ok(
        page(
          call,
          articles.filter(({ categoryId }) => categoryId === call.params.categoryId),
        ),
      ),
    '/prifund/article/articleDetail': ({ params }) => {
      const article = articles.find(({ articleId }) => articleId === params.articleId) ?? refuse('文章不存在')
      return ok({ ...article, content: contentOf(article) })
    },
    '/prifund/article/homePageArticle': () => {
      // The first article of each category is the commended one, so this gives one row per
      // category.
      const rows = articles
        .filter(({ commend }) => commend)
        .map((article) => ({ ...article, content: contentOf(article) }))
      return ok({ total: rows.length, rows })
    },
  },
  fundService: {
    /** Banners of the content service. Only the wiki has some. */
    CON0003: ({ params }) => {
      // The first banner has its picture in `FILEPATH` and the second in `CDNFilePath`, so a
      // reader of this list has to look at both fields.
      const banners = [
        {
          LINK: webPage('/private/baike', { articleId: '1000' }),
          CDNFilePath: '',
          FILEPATH: picture('私募基金第一课', { width: 1050, height: 315 }),
        },
        { LINK: '', CDNFilePath: picture('理性投资', { width: 1050, height: 315, tone: 'gold' }), FILEPATH: '' },
      ]
      // Another column code gets an empty list with a total of 0 instead of a refusal.
      const rows = params.COLUMNCODE === 'WikiBanner' ? banners : []
      return gateway({ rows, total: rows.length })
    },
  },
}
