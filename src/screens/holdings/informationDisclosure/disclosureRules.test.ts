/*
 * Pins down that markup vanishes, &nbsp; becomes a space and bare markup leaves ''.
 */
import { formatReportDetail } from './disclosureRules'

test.each([
  ['<p>仓位&nbsp;中性</p>\r\n<p>&ldquo;震荡市&rdquo;</p><br />', '仓位 中性震荡市'],
  ['<br />\n', ''],
])('%p without its markup', (detail, expected) => expect(formatReportDetail(detail)).toBe(expected))
