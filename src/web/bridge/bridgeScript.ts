/**
 * Gives the company's pages the object `Orvela` in their window, and the same under its older name `kqt`. Each of its
 * functions posts a message to the app. The pages depend on these names, arguments and messages, and the script must
 * run on old phones.
 */
export const BRIDGE_INJECT_JS = `(function () {
  function post(action, params) {
    window.ReactNativeWebView.postMessage(JSON.stringify({ action: action, params: params }))
  }
  function passOn(action) {
    return function (argument) { post(action, argument) }
  }
  function call(action) {
    return function () { post(action, {}) }
  }
  function callBack(action, slot) {
    return function (callback) {
      orvela[slot] = callback
      post(action, {})
    }
  }

  var orvela = {
    isWXAppInstalledCallBack: null,
    uploadAvatarCallback: null,
    uploadPhotoCallback: null,
    toast: function (message) { post('toast', { message: message }) },
    showLoading: function (message) { post('showLoading', { message: message }) },
    dismissLoading: call('dismissLoading'),
    shareWebViewScreenshot: call('shareWebViewScreenshot'),
    isWXAppInstalled: callBack('isWXAppInstalled', 'isWXAppInstalledCallBack'),
    shareWebpage: passOn('shareWebpage'),
    toGoShare: passOn('toGoShare'),
    addShareButton: passOn('addShareButton'),
    appFunction: passOn('appFunction'),
    uploadAvatar: callBack('uploadAvatar', 'uploadAvatarCallback'),
    uploadPhoto: callBack('uploadPhoto', 'uploadPhotoCallback'),
    goBack: call('goBack'),
    login: call('login'),
    previewOrDownloadFile: passOn('previewOrDownloadFile'),
    gotoPersonalCard: call('gotoPersonalCard'),
    gotoEditPersonalCard: call('gotoEditPersonalCard'),
    setRightButton: function (title, url, pageTitle) {
      post('setRightButton', { title: title, url: url, pageTitle: pageTitle })
    },
    downloadFile: passOn('downloadFile'),
    gotoCustomerDetail: passOn('gotoCustomerDetail'),
    refreshVqHealthClinicAuth: call('refreshVqHealthClinicAuth'),
    openExternalPage: function (url) { post('openExternalPage', { url: url }) },
    onFaceAuthSuccess: passOn('onFaceAuthSuccess')
  }
  window.Orvela = orvela
  window.kqt = {
    toast: orvela.toast,
    showLoading: orvela.showLoading,
    dismissLoading: orvela.dismissLoading,
    isWXAppInstalled: orvela.isWXAppInstalled,
    goBack: orvela.goBack,
    login: orvela.login,
    shareWebpage: orvela.shareWebpage,
    shareLongImage: orvela.shareWebViewScreenshot,
    goShare: orvela.toGoShare,
    toGoShare: orvela.toGoShare,
    addShareButton: orvela.addShareButton,
    appFunction: orvela.appFunction,
    uploadAvatar: orvela.uploadAvatar,
    uploadPhoto: orvela.uploadPhoto,
    previewOrDownloadFile: orvela.previewOrDownloadFile,
    gotoPersonalCard: orvela.gotoPersonalCard,
    gotoEditPersonalCard: orvela.gotoEditPersonalCard,
    gotoCustomerDetail: orvela.gotoCustomerDetail,
    refreshVqHealthClinicAuth: orvela.refreshVqHealthClinicAuth,
    setRightButton: orvela.setRightButton,
    downloadFile: orvela.downloadFile,
    openExternalPage: orvela.openExternalPage,
    onFaceAuthSuccess: orvela.onFaceAuthSuccess
  }
  if (typeof window.onOrvelaJsInjected === 'function') window.onOrvelaJsInjected()
  if (typeof window.onKqtJsInjected === 'function') window.onKqtJsInjected()
})(); true`

/** A script that calls a function of the page, such as "window.Orvela.name", if it exists. */
export function callInPage(name: string, ...values: (string | boolean)[]): string {
  // Everything before the last dot is the object that holds the function:
  // "window.Orvela.uploadPhotoCallback" gives "window.Orvela", and "window.uploadPhotoCallback"
  // gives "window". The name therefore needs at least one dot, because without one `lastIndexOf`
  // returns -1 and the slice merely loses its last letter. The name becomes part of the script as
  // code, without quoting, so it has to be a fixed path and not a value from a page.
  const owner = name.slice(0, name.lastIndexOf('.'))
  // JSON turns each value into a literal that the script can contain. The text /"b becomes "/\"b",
  // so its quotation mark can't end the string early, and false stays a boolean. Without values
  // the result is empty and the function is called with no arguments.
  const given = values.map((value) => JSON.stringify(value)).join(', ')
  // The owner is tested first, since reading a property of a missing object would throw. Only this
  // last owner is tested, not the objects before it. A callback slot that is still null isn't a
  // function, so nothing is called. The closing `true` gives the script a plain result, whatever
  // the page's function returns.
  return `if (${owner} && typeof ${name} === 'function') ${name}(${given}); true`
}
