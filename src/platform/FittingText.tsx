/** One line of text whose letters shrink until all of it fits; phones do so when `adjustsFontSizeToFit` is set. */
export { Text as FittingText } from 'react-native'
