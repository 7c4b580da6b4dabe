/** One line of text whose letters shrink until all of it fits. On phones `adjustsFontSizeToFit` does this. */
export { Text as FittingText } from 'react-native'
