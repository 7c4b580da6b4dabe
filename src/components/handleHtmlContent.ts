const DROPPED = /<br \/>|&mdash;|&ldquo;|&rdquo;/g

/** The plain text of a title that the server keeps as HTML. */
export function handleHtmlContent({ htmlContent }: { htmlContent?: string | null }): string {
  return (htmlContent ?? '')
    .replace(/[\r\n\t]/g, '')
    .replace(DROPPED, '')
    .replaceAll('&nbsp;', ' ')
    .replace(/<[^<>]*>/g, '')
    .replace(/<.*?>/g, '')
    .replaceAll('</str', '') // titles are cut at a fixed length, sometimes within a closing tag
}
