import { LayoutAnimation } from 'react-native'

/** What the next drawing adds or takes away fades in or out, and the rest moves over. */
export const fadeNextChange = () => LayoutAnimation.configureNext(FADE)

const FADE = LayoutAnimation.create(200, 'easeInEaseOut', 'opacity')
