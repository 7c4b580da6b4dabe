type SpinInput = {
  /** Turned by so many steps: down and forwards is positive. */
  onSteps: (steps: number) => void
}

/** Lets a mouse wheel and the arrow keys turn a view; a phone has neither. */
export const spinInput: (input: SpinInput) => object = () => ({})
