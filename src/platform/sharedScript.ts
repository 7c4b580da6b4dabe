/** Does nothing on phones, where the whole script is one file. */
export function loadSharedScriptLater() {}
