import { createRef } from 'react'

export type GuideParams = {
  /** The spot that stays bright, in points of the screen. */
  hollowArea: { x: number; y: number; width: number; height: number }
  /** What a tap anywhere does. It is up to it to dismiss the guide. */
  onPress: () => void
}

type Guide = { show(params?: GuideParams): void; dismiss(): void }

/** Filled while the main tabs are there; without them the calls below do nothing. */
export const guideRef = createRef<Guide>()

/** The guide to the star grades, which each advisor sees once. */
export const GuideViewController: Guide = {
  show: (params) => guideRef.current?.show(params),
  dismiss: () => guideRef.current?.dismiss(),
}
