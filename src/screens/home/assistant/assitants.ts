import { colors, dimensions } from '@/res'

/** Sizes and delays that all parts of the assistant share. */
export const assitants = {
  /** The side margin of messages, and the padding of the assistant's. */
  h: 15,
  /** The padding of the advisor's messages and of the help cards. */
  h2: 17,
  bgRadius: 8,
  /** The widest bubble. */
  bgWidth: dimensions.sw * 0.8,
  /** The width of a card across the chat, and of its content. */
  bgFullWidth: dimensions.sw - 30,
  contentFullWidth: dimensions.sw - 64,
  /** The gap between the parts of one message. */
  blank: 10,
  activityIndicatorColor: colors.primary,
  scrollToEndDelay: 200,
  /** Lets the advisor read what the assistant says before it opens a screen. */
  openDelay: 800,
} as const
