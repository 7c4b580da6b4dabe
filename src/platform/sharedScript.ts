/** Only in a browser does the app's script come in pieces. */
export function loadSharedScriptLater() {}
