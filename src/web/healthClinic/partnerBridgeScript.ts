/**
 * The functions for partners' pages, far fewer than for the company's own. A partner's page puts the content to share
 * into `__NRShare`, and the app reads it now and then. The script must run on old phones.
 */
export const BRIDGE_INJECT_JS = `(function () {
  function post(action, params) {
    window.ReactNativeWebView.postMessage(JSON.stringify({ action: action, params: params }))
  }
  function passOn(action) {
    return function (argument) { post(action, argument) }
  }

  var orvela = {
    toast: function (message) { post('toast', { message: message }) },
    addShareButton: passOn('addShareButton'),
    checkNRShare: function () {
      var page = window.__NRShare
      var share = page && page.getShare && page.getShare()
      if (!share || !share.link) return
      orvela.addShareButton(JSON.stringify({
        title: share.title,
        description: share.desc,
        thumbImageUrl: share.imgUrl,
        webpageUrl: share.link
      }))
    },
    onNRShare: function () {
      if (window.__NRShare && window.__NRShare.onShare) window.__NRShare.onShare()
    },
    onTitleChange: passOn('onTitleChange'),
    observeTitleChange: function () {
      var title = document.querySelector('title')
      if (!title) return
      new MutationObserver(function (changes) {
        orvela.onTitleChange({ title: changes[0].target.textContent, url: window.location.href })
      }).observe(title, { subtree: true, characterData: true, childList: true })
    },
    previewPDF: passOn('previewPDF'),
    previewExcel: passOn('previewExcel')
  }
  window.Orvela = orvela
  window.addEventListener('load', orvela.observeTitleChange)
})(); true`
