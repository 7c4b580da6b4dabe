/** An explanation without its markup; empty when there is nothing else in it. */
export const formatReportDetail = (detail: string) =>
  detail.replace(/\r|\n|\t|<br \/>|&mdash;|&ldquo;|&rdquo;|<\/?p>|<\/?img>/g, '').replaceAll('&nbsp;', ' ')
