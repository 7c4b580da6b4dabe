/** What the line under a list says. */
export type FooterType = 'none' | 'loading' | 'dragToLoadMore' | 'error' | 'done'
