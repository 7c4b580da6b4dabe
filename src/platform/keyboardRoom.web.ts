/** Browsers make room for their keyboard themselves. */
export const useRoomForKeyboard = () => {}
