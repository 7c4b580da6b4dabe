/*
 * Builds a partner's service page from its own address: the path names the host to show and the
 * service, and the query may carry a fund code. The chosen service draws its cards, then the page
 * adds buttons that call the app or move elsewhere. Fund data arrives after drawing, so the fund
 * functions hand back a place at once and fill it later. Where window.Orvela is absent, the app
 * buttons do nothing.
 */
import { action, card, facts, h, header } from './elements.js'

/**
 * The empty piece before the leading slash and the first segment are dropped: /a/b/funds/next
 * gives host 'b' and path ['funds', 'next'].
 */
const [host = '', ...path] = location.pathname.split('/').slice(2)
const site = location.origin

const calls = [
  ['显示提示', 'toast', '来自合作方的提示'],
  ['预览 PDF', 'previewPDF', { title: '体检报告', uri: `${site}/documents/体检报告.pdf` }],
  ['预览 Excel', 'previewExcel', { title: '保单明细', uri: `${site}/documents/保单明细.xlsx` }],
  ['预览不存在的文件', 'previewPDF', { title: '体检报告', uri: '' }],
]

const result = (title, score, rows) =>
  card(title, h('div', { className: 'figure' }, score, h('small', {}, '分')), facts(rows))

/** The partner's services by the address of their page. */
const services = {
  funds: {
    title: '基金诊断',
    text: '看看这只基金表现如何',
    // Without a code the list is shown, and its buttons reload this page with one, which leads to
    // fundResult. Both branches give an array because the caller spreads it.
    draw: (code) => (code ? fundResult(code) : [fundList()]),
  },
  holdings: {
    title: '持仓诊断',
    text: '看看您的持仓是否均衡',
    draw: () => [
      result('持仓健康度', '78', [
        ['持有产品', '6 只'],
        ['权益占比', '46%'],
        ['待改善', '行业过于集中'],
      ]),
    ],
  },
  policy: {
    title: '保单健诊',
    text: '看看您的家庭保障',
    draw: () => [
      result('家庭保障', '82', [
        ['已有保单', '5 份'],
        ['年缴保费', '23,600.00 元'],
        ['待补充', '重疾保障'],
      ]),
    ],
  },
}

function fundResult(code) {
  const place = h('div')
  fetch(`/wechat/funds/${code}`)
    .then((reply) => reply.json())
    .then(({ name, score, facts: rows, story }) => {
      place.append(result(name, score, rows), card('诊断意见', h('p', {}, story)))
    })
    .catch(() => place.append('加载失败'))
  return [place]
}

function fundList() {
  const place = card('热门基金')
  fetch('/wechat/funds')
    .then((reply) => reply.json())
    .then((funds) => {
      for (const { name, code } of funds) {
        place.append(action(name, code, () => location.assign(`${location.pathname}?code=${code}`)))
      }
    })
    .catch(() => place.append('加载失败'))
  return place
}

/**
 * A missing or unlisted service name falls back to policy.
 */
const { title, text, draw } = services[path[0]] ?? services.policy

document.title = title
document.body.className = 'planning'
document.body.append(
  header(title, `${host}/${path.join('/')}`),
  ...draw(new URLSearchParams(location.search).get('code')),
  card('应用功能', ...calls.map(([label, name, value]) => action(label, name, () => window.Orvela?.[name]?.(value)))),
  card(
    '页面',
    action('下一页', '', () => location.assign(`${location.pathname.replace(/\/$/, '')}/next`)),
    action('回到公司的页面', '', () => location.assign(`${site}/wechat/#/shop/perfStatement`)),
    action('修改标题', '', () => {
      document.title = '诊断结果'
    }),
  ),
)

// The app reads this some time after the page has loaded.
if (!path.includes('next')) {
  window.__NRShare = {
    getShare: () => ({
      title: `${title}报告`,
      desc: text,
      imgUrl: `${site}/pictures/drawn.svg?title=保&width=200&height=200&tone=blue`,
      link: `https://${host}/${path.join('/')}${location.search}`,
    }),
    onShare: () => document.querySelector('header p').append(' · 已分享'),
  }
}
