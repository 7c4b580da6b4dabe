/** Letters small enough for a figure to fit its column: an ellipsis would make another amount of it. */
export const figureSize = (text: string, room: number, largest: number) => Math.min(largest, room / widthOf(text))

/** In times the size of its letters: Chinese signs are square, digits a little more than half as wide. */
const widthOf = (text: string) => [...text].reduce((width, sign) => width + (sign >= '\u2e80' ? 1 : 0.57), 0)
