/*
 * Shows the company's web pages from one script, choosing the page by the part of the address
 * after "#". draw splits that part into path and parameters, looks the path up in the pages table
 * and replaces the whole body. A page function gets the heading and the parameters and returns a
 * list of elements. Pages with content from the server return an empty place at once and fill it
 * when the reply arrives. A change of the hash draws everything again.
 */
import { drawBridge } from './bridge.js'
import { card, facts, h, header, picture } from './elements.js'

const news = [
  ['市场回顾', '市场整体平稳，主要指数小幅波动。债券收益率略有下行，权益市场呈现结构性机会，成长与价值风格轮动加快。'],
  [
    '配置建议',
    '保持均衡配置，控制单一资产的比例。短期要用的钱放在灵活取用的账户里，三年以上不用的钱可以分批投入权益类资产。',
  ],
  ['与好友沟通', '先了解对方的资金用途和期限，再谈产品。市场波动时主动联系，比上涨时更能建立信任。'],
]
const rules = [
  ['适用范围', '本说明适用于所有在职理财师，统计口径以当月最后一个自然日的数据为准。'],
  ['计算方法', '当月成绩按新增存量、服务次数与学习时长三项合计，每项按权重折算为百分制。'],
  ['公布时间', '结果于次月第五个工作日公布。如有异议，请在公布后三个工作日内联系所在团队的负责人。'],
]

/**
 * The picture's tone depends on the class of the body, so draw has to set the class before it
 * calls this.
 */
const article = (title) => [
  card(
    '',
    h('img', { src: picture(title, document.body.className === 'planning' ? 'blue' : 'gold'), alt: '' }),
    ...paragraphs(news),
  ),
]
/** Loads the text for the page from the server. */
function told(address) {
  // The card is returned empty and filled later. The second function given to `then` handles a
  // failed request or a reply that isn't JSON.
  const place = card('')
  const show = ({ title, text }) => place.append(h('h2', {}, title), h('p', {}, text))
  fetch(`/wechat/texts/${address}`)
    .then((reply) => reply.json())
    .then(show, () => place.append('加载失败'))
  return [place]
}

/** A page about something that advisors share. */
const material = (kind) => (title, params) => [...told(`${kind}/${params.get('id')}`), ...article(title)]

/**
 * Like told, but `show` turns the reply into a list of elements. If another page has been drawn in
 * the meantime, the late reply fills a place that is no longer in the document.
 */
function loaded(address, show) {
  const place = h('div')
  fetch(address)
    .then((reply) => reply.json())
    .then((reply) => place.append(...show(reply)))
    .catch(() => place.append('加载失败'))
  return [place]
}

const portfolio = (_title, params) =>
  loaded(`/wechat/portfolios/${params.get('code')}`, ({ growth, risk, story, funds }) => [
    card(
      '',
      h('p', {}, '近一年收益率'),
      h('div', { className: 'figure' }, growth, h('small', {}, '%')),
      h('p', {}, story),
    ),
    card(
      '组合信息',
      facts([
        ['风险等级', risk],
        ['起投金额', '1,000.00 元'],
        ['调仓方式', '投顾自动调仓'],
      ]),
    ),
    card('持仓明细', facts(funds)),
  ])

const portfolios = () =>
  loaded('/wechat/portfolios', (all) =>
    all.map(({ name, url, story }) =>
      card(
        name,
        h('p', {}, story),
        h('button', { className: 'plain', onclick: () => location.assign(url) }, '查看组合'),
      ),
    ),
  )

const paragraphs = (texts) => texts.flatMap(([heading, text]) => [h('h2', {}, heading), h('p', {}, text)])

const explanation = () => [
  ...rules.map(([heading, text]) => card(heading, h('p', {}, text))),
  card(
    '等级与权重',
    table([
      ['项目', '权重', '满分标准'],
      ['新增存量', '50%', '200 万元'],
      ['服务次数', '30%', '40 次'],
      ['学习时长', '20%', '10 小时'],
    ]),
  ),
]

/**
 * The first row becomes the heading cells, the others plain cells.
 */
function table([heads, ...rows]) {
  const row = (cells, name) => h('tr', {}, ...cells.map((cell) => h(name, {}, cell)))
  return h('table', {}, row(heads, 'th'), ...rows.map((cells) => row(cells, 'td')))
}

const product = () => [
  card(
    '',
    h('p', {}, '业绩比较基准'),
    h('div', { className: 'figure' }, '4.20', h('small', {}, '%')),
    facts([
      ['风险等级', 'R3 中风险'],
      ['起投金额', '1,000,000.00 元'],
      ['封闭期', '12 个月'],
      ['开放日', '每季度末月 15 日'],
    ]),
  ),
  card('产品亮点', h('p', {}, '以中短久期债券为底仓，辅以少量权益资产，力求在控制回撤的前提下稳步增值。')),
  card('风险提示', h('p', {}, '本产品不保证本金与收益，过往业绩不代表未来表现。')),
]

const insurance = () => [
  card(
    '投保须知',
    facts([
      ['投保年龄', '30 天至 60 周岁'],
      ['等待期', '90 天'],
      ['犹豫期', '15 天'],
      ['理赔方式', '线上申请，5 个工作日内答复'],
    ]),
  ),
  card('产品亮点', h('p', {}, '投保前如实告知健康状况，保障期内按合同约定赔付。保费随年龄与保额而定。')),
  card('风险提示', h('p', {}, '保障责任、责任免除与退保损失以保险合同为准。')),
]

/** Calculates the monthly savings until the age of sixty that are needed for twenty-five years after it. */
function calculator() {
  const result = h('div', { className: 'figure' })
  // calculate can be named here before its definition because function declarations are hoisted.
  // It reads both inputs, so it may run only after they exist.
  const ask = (name, value) => h('input', { name, value, type: 'number', inputMode: 'numeric', oninput: calculate })
  const age = ask('age', 35)
  const need = ask('need', 5200)
  function calculate() {
    // At least one month, so that an age of sixty or more neither divides by zero nor gives a
    // negative amount.
    const months = Math.max(1, (60 - age.value) * 12)
    // At 45 with 5200 a month: 5200 * 300 / 180 gives 8,667. At 35 there are 300 months on both
    // sides, so the result is the 5200 itself.
    const saving = Math.round((need.value * 12 * 25) / months)
    result.replaceChildren(saving.toLocaleString('en'), h('small', {}, '元/月'))
  }
  // Fills in the result for the preset values before anything is typed.
  calculate()
  return [
    card('您的情况', h('label', {}, '现在的年龄', age), h('label', {}, '退休后每月还需（元）', need)),
    card('现在开始每月储备', result, h('p', {}, '按 60 岁退休、领取 25 年估算，未计投资收益。')),
  ]
}

function faceCheck(_title, params) {
  // Makes a click handler that reports the result to the app, with 1 for passed and 0 for not
  // passed. Outside the app it does nothing.
  const finish = (result, msg) => () => window.Orvela?.onFaceAuthSuccess({ userId: params.get('userId'), result, msg })
  return [
    card(
      '请正对屏幕',
      h('p', {}, '保持光线充足，不要遮挡面部。'),
      h('button', { className: 'main', onclick: finish(1, '认证成功') }, '认证通过'),
      h('button', { className: 'plain', onclick: finish(0, '人脸比对未通过') }, '认证不通过'),
    ),
  ]
}

function points() {
  const note = h('p', {}, '已达标任务的积分将一次发放到您的账户。')
  const claim = async () => {
    const reply = await fetch('/fundmobile/rest/wd/taskCenter/addBounty', { method: 'POST' })
    // Only the status of the reply decides the message; its content isn't read.
    note.replaceChildren(reply.ok ? '积分已到账' : '领取失败，请稍后再试')
  }
  return [card('任务积分', note, h('button', { className: 'main', onclick: claim }, '全部领取'))]
}

/**
 * The position is the card's state, so several states share a label and the order must stay.
 */
const cardStates = ['未激活', '已激活', '已过期', '已过期', '已过期', '已转赠']

/** A health card. Its owner can activate it here, and a friend who got it can accept it. */
function healthCard(_title, params) {
  // The presence of phoneNum marks the owner, whatever its value, and the requests pass on only
  // the key.
  const isOwner = params.has('phoneNum')
  const address = `/wechat/star/cards/${params.get('id')}/${params.get('scene')}`
  const place = h('div')
  // GET reads the card, and POST activates or accepts it. Both replies are drawn in the same way,
  // so the card shows its new state after a click.
  const show = async (method) => {
    const reply = await fetch(`${address}${isOwner ? '?phoneNum=' : ''}`, { method })
    const { state, number, useBy } = await reply.json()
    // Only the date part of useBy is shown, and the row is left out if there is none.
    const rows = [['卡号', number], ['状态', cardStates[state]], ...(useBy ? [['有效期至', useBy.slice(0, 10)]] : [])]
    const button = h(
      'button',
      { className: 'main', onclick: () => show('POST') },
      isOwner ? '立即激活' : '收下这份心意',
    )
    // The button appears only in state "0", so it is gone once the reply to the click has another
    // state.
    place.replaceChildren(
      card(params.get('scene') === '0' ? '陪诊卡' : '洁牙卡', facts(rows), ...(state === '0' ? [button] : [])),
    )
  }
  show('GET').catch(() => place.append('加载失败'))
  return [place]
}

const health = () => [
  card('预约服务', h('p', {}, '您已登录。请选择城市与日期，客服将在一个工作日内与您确认。')),
  card(
    '使用须知',
    facts([
      ['服务时间', '周一至周六'],
      ['提前预约', '至少 2 天'],
    ]),
  ),
]

/** The title and content of each route. The app shows the title as well. */
const pages = {
  '/bridge': ['页面与应用', drawBridge],
  '/faceAuth': ['人脸识别', faceCheck],
  '/login': ['领取积分', points],
  '/health': ['', health],
  '/star/card': ['', healthCard],
  '/star/rating': ['评星说明', explanation],
  '/star/rating/data': ['数据说明', explanation],
  '/star/power': ['权益说明', explanation],
  '/pensionFirst': ['养老计算器', calculator],
  '/private/detail': ['', product],
  '/fundinfo': ['', product],
  '/fund/detail': ['', product],
  '/group/detail': ['', portfolio],
  '/article/tougu/area': ['投顾产品专区', portfolios],
  '/insurance/detail': ['', insurance],
  '/insurance/combination': ['', product],
  '/privacy': ['隐私政策', explanation],
  '/tavricschool': ['Tavric学院', article],
  '/superwallet/intro': ['Cofferly', explanation],
  '/shop/kpialert/explain': ['考核办法', explanation],
  '/shop/basicegal/explain': ['入围办法', explanation],
  '/shop/basicegal': ['活动详情', explanation],
  '/shop/feeInstruction': ['服务费说明', explanation],
  '/shop/perfStatement': ['业绩说明', explanation],
  '/shop/office/detail': ['寻找合伙人', article],
  '/shop/morningNews/nerita': ['Tavric早报', article],
  '/shop/morningNews/detail': ['Tavric早报', material('paper')],
  '/shop/acquireArticle/detail': ['好文分享', material('article')],
  '/shop/videocenter/detail': ['视频分享', material('video')],
  '/shop/weekNews': ['市场概况', article],
  '/expert-report': ['家庭资产配置建议书', (_title, params) => told(`expertReport/${params.get('id')}`)],
  '/shop/personprofile': ['个人名片', (_title, params) => told(`card/${params.get('serialnum')}`)],
  '/shop/updatingdetail': ['提醒详情', (_title, params) => told(`reminder/${params.get('id')}`)],
  '/shop/xtproposal': ['续投建议书', product],
  '/shop/previewShareArticle': ['文章预览', article],
}

function draw() {
  // Splits at the first "?" only: "/star/rating?id=7&title=A?B" gives the path "/star/rating" and
  // the query "id=7&title=A?B".
  const [path, query = ''] = location.hash.slice(1).split(/\?(.*)/s)
  // An article's address is at the end and isn't encoded, so it may contain "?" and "#".
  const [ownQuery, shareUrl] = query.split(/&?shareUrl=(.*)/s)
  // Only the part before shareUrl is decoded. From "id=3&shareUrl=/a?b=1&c=2" come id 3 and the
  // whole of "/a?b=1&c=2", which would otherwise lose its "&c=2" to a parameter of its own.
  const params = new URLSearchParams(ownQuery)
  if (shareUrl) params.set('shareUrl', shareUrl)
  const help = path.split('/shop/helpcenter/')[1]
  // A path that isn't in the table shows a help text if it lies under the help center, and
  // otherwise the general article.
  const [name, drawContent] = pages[path] ?? ['', help ? () => told(`help/${help}`) : article]
  const title = params.get('title') || name
  // Without a title, the app keeps the one with which it opened the page.
  document.title = title
  // Parameters whose names end in "Token" aren't listed on the page, but the page function still
  // receives them.
  const shown = [...params].filter(([name]) => !name.endsWith('Token'))
  // The heading on the page has fallbacks that the document's title doesn't get, so a page without
  // a title still shows something at the top.
  const heading = title || params.get('name') || '内容详情'
  document.body.className = path.startsWith('/miravo') ? 'planning' : ''
  document.body.replaceChildren(
    header(heading, path || '/'),
    ...drawContent(heading, params),
    ...(shown.length ? [card('页面参数', facts(shown))] : []),
  )
}

// A change after "#" doesn't reload the page, so it has to be drawn again here.
window.addEventListener('hashchange', draw)
// This has to stay at the end: the page functions and tables are constants, which can't be read
// before their own lines have run.
draw()
