import { LayoutAnimation } from 'react-native'

/** Animates the next change of the layout: views fade in and out, and the others move to their new places. */
export const fadeNextChange = () => LayoutAnimation.configureNext(FADE)

const FADE = LayoutAnimation.create(200, 'easeInEaseOut', 'opacity')
