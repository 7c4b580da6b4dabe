/** Removes the markup from an explanation. */
export const formatReportDetail = (detail: string) =>
  detail.replace(/\r|\n|\t|<br \/>|&mdash;|&ldquo;|&rdquo;|<\/?p>|<\/?img>/g, '').replaceAll('&nbsp;', ' ')
