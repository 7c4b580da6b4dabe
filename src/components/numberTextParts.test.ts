/*
 * Checks the sign and digits joined as a reader sees them, and the colour apart from them. In the
 * second row "-12345.678" is split into "-" and "12,345.68", the latter rounded to the two
 * decimals of the thousand format.
 */
import { colors } from '@/res'
import { type NumberFormat, numberTextParts } from './numberTextParts'

const { positive, negative, zero } = colors
const signed = { format: 'thousand', autoPrefix: true, colorByMoney: true } as const

// 0.00000001 is below the limit of 1e-7, so it counts as zero: no plus and the zero colour, though
// its digits stay.
test.each<[NumberFormat, string, string | undefined]>([
  [{ text: '1234.5', ...signed }, '+1,234.50', positive],
  [{ text: '-12345.678', ...signed }, '-12,345.68', negative],
  [{ text: '2.3456', ...signed, toFixed: 4 }, '+2.3456', positive],
  [{ text: '0', ...signed }, '0.00', zero],
  [{ text: '0.00000001', autoPrefix: true, colorByMoney: true }, '0.00000001', zero],
  [{ text: '-12.3', toFixed: 2 }, '-12.30', undefined],
  [{ text: '1234', toFixed: 2 }, '1234.00', undefined],
  // Texts that aren't plain numbers stay as they are.
  [{ text: '+1.5', ...signed }, '+1.5', undefined],
  [{ text: '1,234.5', ...signed, toFixed: 2 }, '1,234.5', undefined],
  [{ text: '暂无', ...signed, toFixed: 2 }, '暂无', undefined],
  [{ text: '', ...signed }, '--', undefined],
  [{ text: null, toFixed: 2 }, '--', undefined],
])('%j reads %s', (format, expected, color) => {
  const parts = numberTextParts(format)
  expect(parts.sign + parts.digits).toBe(expected)
  expect(parts.color).toBe(color)
})
