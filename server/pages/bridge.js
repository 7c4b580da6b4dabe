/*
 * Draws a page of buttons that try out the functions the app offers as `window.Orvela`. drawBridge
 * turns each entry of the groups into a button; a click notes the call and passes it on. Answers
 * come back through callbacks made by answerOf and appear in one shared output.
 */
import { action, card, h } from './elements.js'

const site = location.origin
const json = JSON.stringify
const link = `${site}/wechat/#/shop/weekNews?id=1`
const image = `${site}/pictures/drawn.svg?title=Orvela&tone=gold`
const share = { title: '稳健起航', summary: '给家人的一份长期计划', imageUrl: image, url: link }

/** The app's answers, the newest first. */
const answers = h('output', {}, '请在应用内打开本页')
/**
 * Replaces everything in the output, an earlier picture too.
 */
const note = (text) => answers.replaceChildren(text)
const answerOf =
  (name) =>
  (...values) => {
    // This has to come before the picture is added, because note would remove it again.
    note(`${name} → ${values.map((value) => json(value)).join(', ')}`)
    // The first text that isn't empty is taken for a picture's address. An answer such as `true`
    // shows no picture.
    const picture = values.find((value) => typeof value === 'string' && value)
    if (picture) answers.append(h('img', { src: picture, alt: '上传的图片' }))
  }

/** Each entry has a label, the function of `window.Orvela` and its arguments. */
const groups = {
  提示: [
    ['显示提示', 'toast', () => ['来自页面的提示']],
    ['显示加载框，一秒后关闭', 'showLoading', () => [void setTimeout(() => window.Orvela.dismissLoading(), 1000)]],
    ['关闭加载框', 'dismissLoading'],
  ],
  分享: [
    ['是否装有微信', 'isWXAppInstalled', () => [answerOf('isWXAppInstalled')]],
    [
      '分享网页',
      'shareWebpage',
      () => [{ webpageUrl: link, title: share.title, description: share.summary, thumbImageUrl: image }],
    ],
    [
      '分享并统计访客',
      'toGoShare',
      () => [json({ ...share, url: 'wechat/#/shop/weekNews?id=1', newstype: 2, newsid: 1 })],
    ],
    ['分享整页截图', 'shareWebViewScreenshot'],
  ],
  标题栏: [
    ['加分享按钮', 'addShareButton', () => [json(share)]],
    ['加文字按钮', 'setRightButton', () => ['说明', `${site}/wechat/#/shop/perfStatement`, '业绩说明']],
  ],
  图片与文件: [
    ['上传头像', 'uploadAvatar', () => [answerOf('uploadAvatar')]],
    ['上传图片', 'uploadPhoto', () => [null]],
    ['预览文件', 'previewOrDownloadFile', () => [json({ name: '产品说明书', url: '/documents/产品说明书.pdf' })]],
    ['下载文件', 'downloadFile', () => [json({ url: `${site}/documents/基金净值.xlsx` })]],
  ],
  打开页面: [
    ['拨打客服热线', 'appFunction', () => [json({ functionId: 14, phone: '4000000000' })]],
    ['好友详情', 'gotoCustomerDetail', () => [json({ userId: '2000010001' })]],
    ['个人名片', 'gotoPersonalCard'],
    ['编辑个人名片', 'gotoEditPersonalCard'],
    ['合作方页面', 'openExternalPage', () => ['https://clinic.example/policy']],
    ['刷新诊断授权', 'refreshVqHealthClinicAuth'],
  ],
  离开: [
    ['返回', 'goBack'],
    ['返回人脸识别结果', 'onFaceAuthSuccess', () => [{ userId: '100001', result: 1, msg: '认证成功' }]],
    ['重新登录', 'login'],
  ],
}

window.onOrvelaJsInjected = () => note('应用已连接')
// The app answers through this function, and not through the one in the arguments.
window.uploadPhotoCallback = answerOf('uploadPhotoCallback')

export function drawBridge() {
  // The arguments are made at the click and not while drawing. The loading entry needs this,
  // because making its argument starts the timer that closes the loading box a second later.
  // Outside the app, where `window.Orvela` is missing, the call and its arguments are skipped and
  // only the note appears.
  const call = (name, values) => () => {
    note(`${name} 已发送`)
    window.Orvela?.[name](...values())
  }
  // Entries without a third item are called without arguments.
  const draw = ([label, name, values = () => []]) => action(label, name, call(name, values))
  return [
    h('section', { className: 'answers' }, answers),
    ...Object.entries(groups).map(([title, rows]) => card(title, ...rows.map(draw))),
    card(
      '链接',
      action('打开文件', '.pdf', () => location.assign('/documents/产品说明书.pdf')),
      action('拨打电话', 'tel:', () => location.assign('tel:4000000000')),
    ),
  ]
}
