/** The present state of a screen or panel that loads something. */
export type StatefulType = 'content' | 'loading' | 'empty' | 'error'
