/** The state that the line below a list shows. */
export type FooterType = 'none' | 'loading' | 'dragToLoadMore' | 'error' | 'done'
