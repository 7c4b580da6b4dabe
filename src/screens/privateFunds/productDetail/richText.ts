/** Tidies what the fund site's editor leaves in its texts. */
export function tidyHtml(html: string): string {
  return (
    html
      // Between the attributes of a tag a line break counts as a blank.
      .replace(/<[^<>]*>/g, (tag) => tag.replace(/[\r\n\t]+/g, ' '))
      .replace(/[\r\n\t]/g, '')
      .replace(/(<br \/>){2,}/g, '<br />')
      .replaceAll('&mdash;', '-')
      .replaceAll('&ldquo;', '“')
      .replaceAll('&rdquo;', '”')
      .replaceAll('&nbsp;', '<br />')
  )
}

export type LinkTarget = { opens: 'page' | 'dialer'; address: string } | null

/** Editors write phone numbers as links without a scheme. */
export function linkTarget(href = ''): LinkTarget {
  const address = href.trim()
  if (/^https?:/i.test(address)) return { opens: 'page', address }
  // Text with a web address in its middle is neither a page nor a phone number.
  if (!address || address.includes('http')) return null
  return { opens: 'dialer', address: address.startsWith('tel:') ? address : `tel:${address}` }
}
