type Operations = {
  /** `onCompleted` runs when the countdown ends or is skipped. */
  show: (options?: { onCompleted?: () => void }) => void
  dismiss: () => void
  isShowing: () => boolean
}

/** The app's one opening modal; its operations are there once the modal has been drawn. */
export const RefRootVideoModal: { [Name in keyof Operations]: Operations[Name] | null } = {
  show: null,
  dismiss: null,
  isShowing: null,
}
