/** What a screen or panel that loads something shows at the moment. */
export type StatefulType = 'content' | 'loading' | 'empty' | 'error'
