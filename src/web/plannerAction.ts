/** An action that a banner, a tool, a web page or a push requests from the app. Codes are texts. */
export type PlannerAction = {
  actionCode?: string
  url?: string
  title?: string
  phone?: string
  userName?: string
  path?: string
}

/** A banner from the server. `urlParam` is a planner action as a JSON text, or "{}". */
export type BannerRecord = { image?: string; title?: string; url?: string; urlParam?: string }
