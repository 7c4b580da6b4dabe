/*
 * Serves the star programme: ratings and privileges, the stock behind them, gift cards, the link
 * to a business school account and the rankings. Most handlers shape what the data modules return
 * for the signed-in advisor. Binding an account takes three steps that share the session and the
 * sent code: a picture code, a text message and the bind request itself. The cards' web page and
 * the pictures are served without signing in.
 */
import { randomBytes } from 'node:crypto'
import { type Area, anyone, file, type OpenCall, ok, refuse } from '../area'
import { type Advisor, findAdvisor } from '../data/advisors'
import { forgetCode, isRightCode, sendCode } from '../data/codes'
import { day } from '../data/days'
import { giftsOf, hasWaitingCard, showGift, takeCard } from '../data/healthGifts'
import { awardLists, showRanking } from '../data/honorRoll'
import { drawPictureCode } from '../data/pictureCode'
import { drawQrCode } from '../data/qrCode'
import { bindingOf, bindSchool, coinGrantsOf, findSchoolAccount } from '../data/schoolCoins'
import { ratedFriends, showPrivileges, showRating, stockToKeep } from '../data/starGrades'
import { stockHistory } from '../data/stockHistory'

/** Services that a QR code explains. The one of the club isn't ready yet. */
const services: Record<string, string> = {
  exclusive_tougu_serve_group: '专属投顾群',
  exclusive_customer_service: '专属1V1客服',
  fund_qualification_kao_zheng_serve: '基从考证服务',
  fund_qualification_gua_kao_serve: '基金从业服务',
  brisel_club: 'Brisel俱乐部',
}

/**
 * An unknown code gives null rather than a refusal. A service that isn't ready keeps its name but
 * gets state "0" and no picture address.
 */
function explain(code = '') {
  const name = services[code]
  if (!name) return null
  const isReady = code !== 'brisel_club'
  // The link has its own question mark and a Chinese name, so it must be encoded to travel as the
  // single parameter text of the picture's address. The handler of /pictures/qr.png draws that
  // text.
  const query = new URLSearchParams({ text: `https://www.orvela.example/wechat/#/star/power?name=${name}` })
  return { quanyiName: name, qrCodeState: isReady ? '1' : '0', qrCodeUrl: isReady ? `/pictures/qr.png?${query}` : '' }
}

/**
 * The key is the type that the app sends. Type 2 stands for 8 periods of 3 months, so 24 months in
 * total.
 */
const periods: Record<string, [months: 1 | 3 | 12, count: number]> = { 1: [1, 12], 2: [3, 8], 3: [12, 4] }

function showStock(advisor: Advisor, type = '1') {
  // A missing or unknown type falls back on the twelve single months. The lists below are all
  // built from this history, so the same index means the same date in each of them.
  const history = stockHistory(advisor, ...(periods[type] ?? periods[1]!))
  return {
    dataDate: day(1),
    stockScaleStar: stockToKeep(advisor),
    dataDateList: history.map(({ date }) => date),
    fhjStockAmountList: history.map(({ stock }) => stock.public),
    simuStockAmountList: history.map(({ stock }) => stock.private),
    fhjgpInvestAmountList: history.map(({ invested }) => invested.portfolios),
    fhjInvestAmountList: history.map(({ invested }) => invested.public),
    simuInvestAmountList: history.map(({ invested }) => invested.private),
  }
}

/** A friend is listed if this amount isn't 0. */
const listed = { 0: 'fhjSimuStockAmount', 1: 'fhjStockAmount', 2: 'simuStockAmount' } as const

/** Creates the token with which an advisor signs in to the partner's site to use a card. */
function issueToken(advisor: Advisor, { scene, code, secret }: Record<string, string>) {
  // Every scene other than "PZC" is treated as dental care.
  const kind = scene === 'PZC' ? 'accompany' : 'teeth'
  // Searches the advisor's own gifts, so the number of someone else's card finds nothing.
  const card = giftsOf(advisor).find(({ cards }) => cards[kind].number === code)?.cards[kind]
  // A card that wasn't found has no state and fails the first test as well. A dental card must
  // also come with its password, while a companion card needs just its number.
  if (card?.state !== '1' || (kind === 'teeth' && card.password !== secret)) return refuse('该卡暂不可使用')
  // Sixteen random bytes give a token of 32 hexadecimal characters.
  return { token: randomBytes(16).toString('hex') }
}

/** The card that its web page shows. Scene 0 is a companion at the hospital, scene 1 dental care. */
function findCard({ params }: Pick<OpenCall, 'params'>) {
  // The first six characters of a gift's id are the id of its owner, which tells whose gifts to
  // search. The whole id must still match one of them.
  const owner = findAdvisor(params.id?.slice(0, 6) ?? '')
  const gift = owner && giftsOf(owner).find(({ id }) => id === params.id)
  // Here the scene is a digit from the page's address, unlike the scene that issueToken reads.
  // Values other than "0" select the dental card.
  return gift?.cards[params.scene === '0' ? 'accompany' : 'teeth'] ?? refuse('权益卡不存在')
}

/** The star programme: the ratings of advisors and their benefits. */
export const area: Area = {
  rest: {
    '/star/detail': ({ advisor }) => ok(showRating(advisor)),
    '/star/criterionPower': ({ advisor }) => ok(showPrivileges(advisor)),
    '/star/findQuanyiByCode': ({ params }) => ok(explain(params.quanyiCode)),
    '/star/newStock': ({ advisor, params }) => ok(showStock(advisor, params.type)),
    '/star/customerDetails': ({ advisor, params }) => {
      // The parameter arrives as text, and the cast merely satisfies the type checker. A missing
      // or unknown type uses the combined amount.
      const amount = listed[params.type as unknown as keyof typeof listed] ?? listed[0]
      const friends = ratedFriends(advisor).filter((friend) => friend[amount] > 0)
      // Sorts the new array that filter made, the largest amount first, so the list from
      // ratedFriends keeps its order.
      return ok(friends.sort((one, other) => other[amount] - one[amount]))
    },

    '/star/checkUserGiftNotActivate': ({ advisor }) => ok({ isActivate: hasWaitingCard(advisor) ? 1 : 0 }),
    '/star/tervaleGiftsList': ({ advisor }) => ok({ rows: giftsOf(advisor).map(showGift) }),
    '/star/autoLoginToken': ({ advisor, params }) => ok(issueToken(advisor, params)),

    '/star/findBizcollegeBinding': ({ advisor }) => {
      // Without a bound account, item is undefined and the flag is 0.
      const account = bindingOf(advisor)
      const item = account && { bizcollegeAccount: account.phone, bizcollegeNickName: account.nickName }
      return ok({ bindingBizcollege: account ? 1 : 0, item })
    },
    '/star/lcsGiftsRecordList': ({ advisor }) => ok({ rows: coinGrantsOf(advisor) }),
    '/star/findBizcollegeUser': ({ params }) =>
      ok(findSchoolAccount(params.phoneNum) ?? refuse('该手机号尚未注册商学')),
    '/star/sendCode/bindCode': anyone(({ advisor, params, session }) => {
      // This handler is wrapped in anyone, so the advisor can be missing and has to be checked
      // here.
      if (!advisor) return refuse('请先登录')
      if (!session.isRightPictureCode(params.codeImg)) refuse('图形验证码不正确')
      const account = findSchoolAccount(params.phoneNum) ?? refuse('该手机号尚未注册商学')
      // The message goes to the phone of the account that was found, and the bind request checks
      // the code against that same phone.
      sendCode(account.phone, '绑定商学账户')
      return ok(undefined, '验证码已发送')
    }),
    '/star/bind': ({ advisor, params }) => {
      const account = findSchoolAccount(params.phoneNum)
      // The account is looked up again, since this is a separate request. A missing account and a
      // wrong code give the same answer.
      if (!account || !isRightCode(account.phone, params.codeSms)) return refuse('短信验证码不正确')
      // The code is used up before the account is bound.
      forgetCode(account.phone)
      bindSchool(advisor, account)
      return ok()
    },

    '/wd/ptot/rank/listCategory': ({ advisor }) => ok({ categoryList: awardLists(advisor) }),
    '/wd/ptot/rank/listRank': ({ advisor, params }) => ok(showRanking(advisor, params.categoryName)),
  },
  paths: {
    '/fundmobile/star/bindCodeImg': anyone(({ session }) =>
      file('image/png', drawPictureCode(session.newPictureCode())),
    ),
    '/pictures/qr.png': anyone(({ params }) => file('image/png', drawQrCode(params.text ?? ''))),
    /** Requests of the cards' web page. A friend can accept a card without an account. */
    '/wechat/star/cards/:id/:scene': anyone((call) => {
      const card = findCard(call)
      // The second argument is true when the request has no phoneNum at all. An empty one still
      // counts as given. The reply is built afterwards, so it includes what takeCard changes on
      // the card.
      if (call.method === 'POST') takeCard(card, call.params.phoneNum === undefined)
      return { state: card.state, number: card.number, useBy: card.useBy }
    }),
  },
}
