import { action, card, facts, h, header } from './elements.js'

const [host = '', ...path] = location.pathname.split('/').slice(2)
const site = location.origin

const calls = [
  ['显示提示', 'toast', '来自合作方的提示'],
  ['预览 PDF', 'previewPDF', { title: '体检报告', uri: `${site}/documents/体检报告.pdf` }],
  ['预览 Excel', 'previewExcel', { title: '保单明细', uri: `${site}/documents/保单明细.xlsx` }],
  ['预览不存在的文件', 'previewPDF', { title: '体检报告', uri: '' }],
]

document.title = '保单健诊'
document.body.className = 'planning'
document.body.append(
  header('保单健诊', `${host}/${path.join('/')}`),
  card(
    '家庭保障',
    h('div', { className: 'figure' }, '82', h('small', {}, '分')),
    facts([
      ['已有保单', '5 份'],
      ['年缴保费', '23,600.00 元'],
      ['待补充', '重疾保障'],
    ]),
  ),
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

// The app looks for this some time after the page has loaded.
if (!path.includes('next')) {
  window.__NRShare = {
    getShare: () => ({
      title: '保单健诊报告',
      desc: '看看您的家庭保障',
      imgUrl: `${site}/pictures/drawn.svg?title=保&width=200&height=200&tone=blue`,
      link: `https://${host}/policy`,
    }),
    onShare: () => document.querySelector('header p').append(' · 已分享'),
  }
}
