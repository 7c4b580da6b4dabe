/** What a banner, a tool, a web page or a push wants the app to do; codes are texts. */
export type PlannerAction = {
  actionCode?: string
  url?: string
  title?: string
  phone?: string
  userName?: string
  path?: string
}

/** A banner of the server; `urlParam` is the JSON text of a planner action, or "{}". */
export type BannerRecord = { image?: string; title?: string; url?: string; urlParam?: string }
