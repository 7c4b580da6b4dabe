/** A browser makes room for its keyboard by itself. */
export const useRoomForKeyboard = () => {}
