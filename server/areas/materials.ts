/*
 * Serves the material that advisors pass on to friends, and counts how often they share it. Lists
 * and details are drawn from the data modules, renamed where the app expects other fields, and cut
 * into pages for the longer lists. The daily recommendation combines a paper, posters, videos and
 * articles in one reply. The operations under `rest` serve the app, while those under `paths`
 * supply web pages with texts and a sample video, open to anyone.
 */
import { randomUUID } from 'node:crypto'
import { readFileSync } from 'node:fs'
import path from 'node:path'
import { type Area, anyone, type Call, file, ok, page, refuse } from '../area'
import { daysAgo } from '../data/days'
import { articleMaterials, countShare, videoChannels, videoMaterials } from '../data/materials'
import { articles, morningBrief, morningPapers } from '../data/papers'
import { type Poster, posterPath, postersOf, posterTags, posterTime } from '../data/posters'

/**
 * The tag whose posters make up the daily recommendation. It is also sent with each of them, so
 * that the app can ask for the poster under the same tag.
 */
const DAILY_TAG = '1'
/**
 * True for posters that are 0 to 4 days old. The mark in the list and the count of new posters
 * share this rule.
 */
const isNew = ({ daysAgo }: Poster) => daysAgo < 5

/**
 * The picture's path is made without an advisor, so the list shows the plain poster. makePoster
 * adds the advisor.
 */
const showTemplate = (poster: Poster) => ({
  TEMPLATE_ID: poster.id,
  TEMPLATE_NAME: poster.title,
  TEMPLATE_URL: posterPath(poster),
  isNew: isNew(poster) ? '1' : '0',
  TEMPLATE_PUBTATE: posterTime(poster),
})

/** The poster at the position `page`, with the advisor's name on it. */
function makePoster({ advisor, params }: Call) {
  // Positions count from 1 through the whole list for these tags, in the same order as in
  // hbTemplateList: '1' is the first poster. A missing or too large position finds nothing and is
  // refused.
  const poster = postersOf(params.TAG_ID, params.secondTagId)[Number(params.page) - 1] ?? refuse('海报不存在')
  return ok({ POSTER_URL: posterPath(poster, advisor), TEMPLATE_NAME: poster.title, verbalTrick: poster.words })
}

/** Material for winning friends: posters, papers, videos and articles. */
export const area: Area = {
  rest: {
    '/wd/haibao/hbClassifyTagListNew': () =>
      ok(
        posterTags.map(({ id, name, parts }) => ({
          TAG_ID: id,
          TAG_NAME: name,
          hbSecondTagList: parts.map((part) => ({ secondTagId: part.id, secondTagName: part.name })),
        })),
      ),
    /** In this reply the page isn't inside `data`. */
    '/wd/haibao/hbTemplateList': (call) => ({
      ...ok(),
      ...page(call, postersOf(call.params.TAG_ID, call.params.secondTagId).map(showTemplate)),
    }),
    '/wd/haibao/newMakePoster': makePoster,
    '/wd/haibao/newMakePosterForMRTJ': makePoster,
    '/wd/haibao/queryNewHaiBaoCount': () => ok(postersOf().filter(isNew).length),

    '/wd/materialLibraryController/queryArticleAndVideoNum': () =>
      ok({ articleNum: articles().filter(({ daysAgo }) => daysAgo === 0).length, videoNum: videoMaterials().length }),
    '/wd/materialLibraryController/queryDailyRecommendation': () => {
      // There may be no paper. Then the id is undefined and the time falls on today at eight,
      // given in seconds as the other times are.
      const [first] = morningPapers()
      const posters = postersOf(DAILY_TAG)
      // The posters are cut to four before they are reversed: of posters 1 to 6, the reply has 4,
      // 3, 2, 1, and the app shows 1 first. `total` still counts all six.
      return ok({
        morningPaperDetail: {
          id: first?.id,
          brief: morningBrief(),
          ctime: daysAgo(first?.daysAgo ?? 0)
            .hour(8)
            .unix(),
          articleVerbalTrick: '早上好，今天的财经早报请查收，有问题随时找我。',
        },
        hotspotPosterDetailPageMap: {
          // The app shows them in reverse order.
          hotspotPosterDetail: posters
            .slice(0, 4)
            .reverse()
            .map((poster) => ({ posterId: poster.id, tagId: DAILY_TAG, backimgUrl: posterPath(poster) })),
          total: posters.length,
        },
        hotspotVideoDetail: videoMaterials().slice(0, 3),
        hotspotArticleDetail: articleMaterials().slice(0, 4),
      })
    },
    '/wd/materialLibraryController/queryVideoChannelIdList': () =>
      ok(videoChannels.map(({ id, name }) => ({ videoChannelId: id, channelName: name }))),
    '/wd/materialLibraryController/queryVideoPageList': (call) =>
      ok(
        page(
          call,
          videoMaterials().filter(({ videoChannelId }) => videoChannelId === call.params.videoChannelId),
        ),
      ),
    '/wd/materialLibraryController/queryVideoDetails': ({ params }) =>
      ok(videoMaterials().find(({ videoId }) => videoId === params.videoId) ?? refuse('视频不存在')),
    '/wd/materialLibraryController/queryArticleList': (call) =>
      ok(
        page(
          call,
          articleMaterials().map(({ content, ...article }) => article),
        ),
      ),
    '/wd/materialLibraryController/queryArticleDetails': ({ params }) =>
      ok(articleMaterials().find(({ articleId }) => articleId === params.articleId) ?? refuse('文章不存在')),
    /** The app reports what the advisor has opened. It is never read again. */
    '/wd/materialLibraryController/readMaterialRecord': () => ok(),
    '/wd/shopManagerReport/shareReport/:type/:id': ({ advisor, params: { type = '', id = '' } }) => {
      // Each call counts, including a repeated one for the same material.
      countShare(advisor, { type, id })
      // A new id for every share. It isn't passed to countShare, so the count can't be traced back
      // to it.
      return ok({ SHARE_ID: randomUUID() })
    },
  },
  paths: {
    /** The texts of the company's web pages about the material. */
    '/wechat/texts/paper/:id': anyone(({ params }) => {
      // The text is the current brief whichever paper was asked for; only the title depends on the
      // id. An unknown id gets a general title instead of a refusal.
      const paper = morningPapers().find(({ id }) => id === params.id)
      return { title: paper?.title ?? '早报', text: morningBrief() }
    }),
    '/wechat/texts/article/:id': anyone(({ params }) => {
      // Only the brief is shown, not the content. Unlike queryArticleDetails, an unknown id isn't
      // refused but gives a general title and an empty text.
      const article = articleMaterials().find(({ articleId }) => articleId === params.id)
      return { title: article?.articleTitle ?? '文章', text: article?.articleBrief ?? '' }
    }),
    '/wechat/texts/video/:id': anyone(({ params }) => {
      // The page gives the title and a hint to open the video in WeChat, without a link to the
      // video itself.
      const video = videoMaterials().find(({ videoId }) => videoId === params.id)
      return { title: video?.videoTitle ?? '视频', text: '请在微信中打开并播放。' }
    }),
    '/videos/sample.webm': anyone(() =>
      file('video/webm', readFileSync(path.join(__dirname, '../videos/sample.webm'))),
    ),
  },
}
