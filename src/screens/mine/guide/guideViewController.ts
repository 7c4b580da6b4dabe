import { createRef } from 'react'

export type GuideParams = {
  /** The spot that stays bright, in points of the screen. */
  hollowArea: { x: number; y: number; width: number; height: number }
  /** Called at a tap anywhere. It has to dismiss the guide itself. */
  onPress: () => void
}

type Guide = { show(params?: GuideParams): void; dismiss(): void }

/** Set while the main tabs are mounted; without them the calls below do nothing. */
export const guideRef = createRef<Guide>()

/** The guide to the star grades, which each advisor sees once. */
export const GuideViewController: Guide = {
  show: (params) => guideRef.current?.show(params),
  dismiss: () => guideRef.current?.dismiss(),
}
