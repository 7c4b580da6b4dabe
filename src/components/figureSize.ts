/** Letters small enough for a figure to fit its column: an ellipsis would make another amount of it. */
export const figureSize = (text: string, room: number, largest: number) =>
  Math.min(largest, room / (text.length * 0.57))
