import { createElement } from 'react'
import type { ScreenFrameProps } from './ScreenFrame'

/** In a browser the size is known from the start. */
export const ScreenFrame = ({ loadApp }: ScreenFrameProps) => createElement(loadApp())
