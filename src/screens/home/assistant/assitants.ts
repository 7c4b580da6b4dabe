import { colors, dimensions } from '@/res'

/** The measures and waits that all pieces of the assistant share. */
export const assitants = {
  /** Side margin of messages, and the room inside the app's own. */
  h: 15,
  /** Room inside the advisor's messages and the help cards. */
  h2: 17,
  bgRadius: 8,
  /** The widest bubble. */
  bgWidth: dimensions.sw * 0.8,
  /** A card across the chat, and what it holds. */
  bgFullWidth: dimensions.sw - 30,
  contentFullWidth: dimensions.sw - 64,
  /** The gap between the parts of one message. */
  blank: 10,
  activityIndicatorColor: colors.primary,
  scrollToEndDelay: 200,
  /** Lets the advisor read what the assistant says before it opens a screen. */
  openDelay: 800,
} as const
