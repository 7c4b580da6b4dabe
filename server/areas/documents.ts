/*
 * Turns a requested file name into a download. A PDF carries the agreement found for its title or
 * else the general paragraphs, a workbook ignores the title, and other endings are refused.
 */
import { type Area, anyone, file, refuse } from '../area'
import { agreementParagraphs } from '../data/agreementTexts'
import { drawPdf } from '../data/pdf'
import { drawWorkbook } from '../data/workbook'

const paragraphs = [
  '本文件介绍产品的投资范围、费用结构与主要风险，供理财师与好友沟通时参考。',
  '一、投资范围：国内依法发行上市的股票、债券、货币市场工具，以及监管机构允许投资的其他金融工具。',
  '二、费用结构：申购费按申请金额分档计算，持有满两年免收赎回费；管理费与托管费按日计提，从基金资产中支付。',
  '三、主要风险：市场风险、信用风险、流动性风险和管理风险。净值可能出现较大波动，投资者应当选择与自身承受能力相当的产品。',
  '四、信息披露：净值于每个交易日次日公布，季度报告于季度结束后十五个工作日内公布。',
  '五、投诉与咨询：如有疑问，请联系为您服务的理财师，或拨打客服热线。',
  '过往业绩不代表未来表现，投资需谨慎。',
]

/** Answers any file name. The ending decides about the content. */
export const area: Area = {
  paths: {
    '/documents/:name': anyone(({ params: { name = '' } }) => {
      // Splits at the last dot only, because \w can't match a dot: "a.b.pdf" gives "a.b" and
      // "pdf". A name without such an ending leaves ending undefined and is refused.
      const [title = '', ending] = name.split(/\.(?=\w+$)/)
      if (ending === 'pdf') return file('application/pdf', drawPdf(title, agreementParagraphs(title) ?? paragraphs))
      if (ending === 'xlsx') return file('application/vnd.ms-excel', drawWorkbook())
      return refuse('文件不存在')
    }),
  },
}
