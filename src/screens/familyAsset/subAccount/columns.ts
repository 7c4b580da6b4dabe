import { StyleSheet } from 'react-native'

const { name, value, profit } = StyleSheet.create({
  name: { width: '40%' },
  value: { width: '30%', textAlign: 'center' },
  profit: { width: '30%', textAlign: 'right' },
})

/** The products' columns and the titles above them. */
export const columns = [name, value, profit] as const
