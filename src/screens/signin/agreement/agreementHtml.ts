/*
 * Builds the HTML for reading and signing agreements and carries the press of its button back to
 * the app. checkPageBody joins the texts and the button, and agreementPage wraps a body in a
 * styled document. The button calls the object that BRIDGE_INJECT_JS defines, which posts a JSON
 * message that isSignMessage recognises.
 */
import type { NeedSignAgree } from '@/core/requests/agreements'
import { colors } from '@/res'
import { pageFont } from '@/res/pageFont'

/** The page around an agreement's text. */
export function agreementPage(body: string): string {
  return `<!doctype html>
<html lang="zh-CN">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, minimum-scale=1, maximum-scale=1, user-scalable=no">
<style>
  body { margin: 0; padding: 16px; background: #fff; color: ${colors.content}; font: 15px/1.75 ${pageFont}; overflow-wrap: anywhere; }
  a { color: inherit; text-decoration: none; }
  h1, h2, h3 { color: ${colors.title}; }
  table { border-collapse: collapse; }
  th, td { border-color: ${colors.grey300}; }
  img { width: 100%; height: auto; }
  .gap { height: 70px; }
  .sign { display: block; width: 100%; height: 48px; margin-top: 24px; border: 0; border-radius: 2px; background: ${colors.primary}; color: #fff; font: 500 16px ${pageFont}; }
</style>
</head>
<body>${body}</body>
</html>`
}

/**
 * Until the injected script has defined window.Orvela, a press does nothing instead of raising an
 * error.
 */
const SIGN_BUTTON = '<button class="sign" onclick="window.Orvela && Orvela.onAgreen()">同意签署</button>'

type Texts = { jujianAgreeHtml: string; teamMngAgreeHtml: string }

/** The agreements that are to be signed, one after another, and the button that signs them. */
export function checkPageBody(needSignAgree: NeedSignAgree, { jujianAgreeHtml, teamMngAgreeHtml }: Texts): string {
  const intermediary = needSignAgree.isNeedSignJujianAgree ? jujianAgreeHtml : ''
  // The gap belongs to the second text, so it disappears with it when that text is not needed or
  // is empty.
  const studio =
    needSignAgree.isNeedSignTeamMngAgree && teamMngAgreeHtml ? `<div class="gap"></div>${teamMngAgreeHtml}` : ''
  return intermediary + studio + SIGN_BUTTON
}

/** Gives the page its only function: to tell the app that the button was pressed. */
export const BRIDGE_INJECT_JS = `
window.Orvela = {
  onAgreen: function () {
    window.ReactNativeWebView.postMessage(JSON.stringify({ action: 'onAgreen' }))
  }
};
true;`

/**
 * The action name must match the one posted by BRIDGE_INJECT_JS. JSON without that action, even
 * null, gives false.
 */
export function isSignMessage(message: string): boolean {
  try {
    return JSON.parse(message)?.action === 'onAgreen'
  } catch {
    // Text that is not JSON counts as some other message.
    return false
  }
}
