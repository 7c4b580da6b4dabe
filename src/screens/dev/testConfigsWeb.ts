/*
 * Builds a test page as one HTML string and opens it in the web screen. Each entry of controls
 * names a label, a function and its arguments; button turns the entry into an element with an
 * onclick call, and testPage sets these between its fixed links and its script. The site's domain
 * is read each time the page is opened and runs through all the addresses in it.
 */
import { getOVLDomainByRedux } from '@/core/http/domains'
import type { Navigation } from '@/core/navigation'
import { pushToWebScreen } from '@/web/webRoute'

/** Opens a page with a button for each function that the app offers to web pages. */
export function testConfigsWeb(navigation: Navigation) {
  pushToWebScreen(navigation, { html: testPage(getOVLDomainByRedux()) })
}

/**
 * The call is the name of a function as the page's script sees it, and the values become its
 * arguments in the same order.
 */
type Control = [label: string, call: string, ...values: unknown[]]

function controls(site: string): Control[] {
  const page = `${site}/wechat/#/shop/weekNews?id=1`
  const share = {
    title: '分享标题',
    summary: '分享描述',
    imageUrl: `${site}/pictures/drawn.svg?title=Orvela`,
    url: page,
  }
  // The same content as share, under the field names that this one call is given.
  const webpage = {
    title: share.title,
    description: share.summary,
    thumbImageUrl: share.imageUrl,
    webpageUrl: share.url,
  }
  // Values are serialised once more in button. An entry that already uses JSON.stringify therefore
  // reaches its function as a string, while webpage arrives as an object. showLoadingForAMoment is
  // defined in the page's script; the other calls need the objects Orvela and kqt to be present in
  // the page.
  return [
    ['toast', 'Orvela.toast', '哈哈哈'],
    ['弹出Loading3秒', 'showLoadingForAMoment'],
    ['分享网页截图', 'Orvela.shareWebViewScreenshot'],
    ['增加分享按钮', 'Orvela.addShareButton', JSON.stringify(share)],
    ['分享链接', 'Orvela.shareWebpage', webpage],
    ['oShare', 'kqt.goShare', JSON.stringify({ ...share, newsid: 123, newstype: 456 })],
    ['测试登录跳转', 'Orvela.login'],
    ['跳转个人名片', 'Orvela.gotoPersonalCard'],
    ['跳转编辑个人名片', 'Orvela.gotoEditPersonalCard'],
    [
      'previewOrDownloadFile',
      'Orvela.previewOrDownloadFile',
      JSON.stringify({ name: '这是标题', url: `${site}/documents/示例文件.pdf` }),
    ],
    ['refreshVqHealthClinicAuth', 'Orvela.refreshVqHealthClinicAuth'],
    ['setRightButton', 'kqt.setRightButton', '测试', page, '这是标题'],
    ['appFunction 14', 'Orvela.appFunction', JSON.stringify({ functionId: '14', phone: '4000000000' })],
    ['appFunction 15', 'kqt.appFunction', JSON.stringify({ functionId: '15' })],
  ]
}

/**
 * The ampersand has to be replaced first, or the one in each new &quot; would be escaped again.
 */
const escaped = (text: string) => text.replaceAll('&', '&amp;').replaceAll('"', '&quot;')

/**
 * JSON.stringify makes each value a JavaScript literal, and the escaping keeps its quotes from
 * ending the attribute. The toast entry becomes Orvela.toast(&quot;哈哈哈&quot;), which the browser
 * reads with plain quotes; an entry without values gives empty parentheses, as in Orvela.login().
 */
const button = ([label, call, ...values]: Control) =>
  `<button onclick="${escaped(`${call}(${values.map((value) => JSON.stringify(value)).join(', ')})`)}">${label}</button>`

/**
 * The user agent is filled in on load, but the second line keeps its "Loading.." until
 * onOrvelaJsInjected is called and isWXAppInstalled answers, because Orvela cannot be used before
 * that.
 */
const testPage = (site: string) => `<!DOCTYPE html>
<html>
<head>
<meta charset="UTF-8">
<meta name="viewport" content="width=320, user-scalable=no">
<title>Configs Testing</title>
<style>
body { margin: 12px; color: #23263A; font: 13px/1.5 sans-serif; word-break: break-all }
a { display: block; margin: 8px 0; color: #3F66E0 }
button { display: block; width: 100%; margin: 8px 0; padding: 10px; border: 0; border-radius: 8px; background: #F3E8CE; color: inherit; font: inherit }
</style>
</head>
<body>
<p id="agent">Loading..</p>
<p id="wechat">Loading..</p>
<a href="tel://1234">拨打电话1</a>
<a href="tel:5678">拨打电话2</a>
${controls(site).map(button).join('\n')}
<script>
window.onload = function () {
  document.getElementById('agent').textContent = navigator.userAgent
}
window.onOrvelaJsInjected = function () {
  Orvela.isWXAppInstalled(function (isInstalled) {
    document.getElementById('wechat').textContent = isInstalled ? '已安装微信' : '未安装微信'
  })
}
function showLoadingForAMoment() {
  Orvela.showLoading('来自网页..')
  setTimeout(Orvela.dismissLoading, 3000)
}
</script>
</body>
</html>`
