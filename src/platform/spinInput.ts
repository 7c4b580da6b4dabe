type SpinInput = {
  /** Called with the number of steps. Down and forwards are positive. */
  onSteps: (steps: number) => void
}

/** Lets a mouse wheel and the arrow keys turn a wheel on the screen. Phones have neither. */
export const spinInput: (input: SpinInput) => object = () => ({})
