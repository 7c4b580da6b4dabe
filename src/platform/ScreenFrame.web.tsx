import { createElement } from 'react'
import type { ScreenFrameProps } from './ScreenFrame'

/** A browser knows its size from the start. */
export const ScreenFrame = ({ loadApp }: ScreenFrameProps) => createElement(loadApp())
