/*
 * Holds the wording of the agreements as clauses and builds HTML from them. `agreementParagraphs`
 * goes the other way for the PDF: it builds the HTML, removes the title, splits at the closing
 * tags of rows, headings and paragraphs, and strips the remaining tags. Changes to the markup in
 * `agreement` or `parties` therefore have to fit those patterns too.
 */
import { day } from './days'

type Clause = [heading: string, ...paragraphs: string[]]

const company = 'MorlenTavric基金销售有限公司'

/** The inner HTML of a page, as the real servers send it. */
function agreement(name: string, clauses: Clause[], table = '') {
  const body = clauses.map(([heading, ...paragraphs], index) => {
    // Numbers a paragraph by clause and place, so the first paragraph of the second clause starts
    // with "2.1".
    const lines = paragraphs.map((paragraph, place) => `<p>${index + 1}.${place + 1} ${paragraph}</p>`)
    // There are numerals for six clauses; a seventh would print "undefined" in its heading.
    return `<h3>第${'一二三四五六'[index]}条 ${heading}</h3>${lines.join('')}`
  })
  return `<h2 style="text-align:center">${name}</h2>${table}${body.join('')}`
}

/**
 * The date is that of the call, not a stored one. `agreementParagraphs` finds this row by its
 * label, so renaming the label would let the date into the PDF. The other rows become lines with a
 * "：" between label and value.
 */
const parties = (advisorName: string) => `
<table border="1" width="100%" cellpadding="6">
<tr><td width="30%">甲方</td><td>${company}</td></tr>
<tr><td>乙方</td><td>${advisorName}</td></tr>
<tr><td>签署日期</td><td>${day(0)}</td></tr>
</table>`

export const intermediaryAgreement = (advisorName: string) =>
  agreement(
    '理财师居间协议',
    [
      [
        '合作内容',
        '乙方向甲方推荐有投资意向的客户，并向客户介绍甲方代销的产品。',
        '乙方不得代替客户作出投资决定，不得代客户操作账户。',
      ],
      [
        '服务费用',
        '甲方按双方确认的规则向乙方支付服务费，每月结算一次。',
        '服务费的计算办法如有调整，甲方提前三十日通知乙方。',
      ],
      [
        '合规要求',
        '乙方应如实介绍产品风险，不得承诺收益或者承担损失。',
        '乙方对在合作中知悉的客户信息负有保密义务，本协议终止后仍然有效。',
      ],
      ['协议期限', '本协议自签署之日起生效，有效期一年；期满前双方均无异议的，自动续期一年。'],
    ],
    parties(advisorName),
  )

export const studioAgreement = (advisorName: string) =>
  agreement(
    '财富工作室协议',
    [
      ['工作室管理', '乙方负责所在工作室的日常管理，并定期组织成员参加培训。'],
      ['品牌使用', '乙方仅可在甲方许可的范围内使用其名称和标识。', '协议终止后，乙方应停止使用并交还相关物料。'],
      ['违约责任', '任何一方违反本协议给对方造成损失的，应承担赔偿责任。'],
    ],
    parties(advisorName),
  )

export const signatureServiceAgreement = () =>
  agreement('电子签名服务协议', [
    ['服务说明', '电子签名服务用于在线签署协议，签署后的文件与纸质文件具有同等法律效力。'],
    ['身份核验', '签署前需要通过人脸识别确认本人身份。', '请勿委托他人代为操作。'],
    ['文件保存', '已签署的文件会为您保存，您可以随时在应用内查看。'],
  ])

export const certificateServiceAgreement = () =>
  agreement('数字证书服务协议', [
    ['证书申请', '您授权服务方以您的身份信息申请数字证书，证书仅用于本次签署。'],
    ['证书使用', '证书由服务方加密保管，签署完成后自动失效。'],
    ['信息保护', '您的身份信息仅用于证书申请，不会用于其他用途。'],
  ])

/**
 * The keys are the names by which `agreementParagraphs` is asked for a text; another name gives
 * undefined there.
 */
const texts: Record<string, () => string> = {
  // These two need a name for the parties table, and since no advisor is known here, a general
  // term takes its place.
  理财师居间协议: () => intermediaryAgreement('理财师本人'),
  财富工作室协议: () => studioAgreement('理财师本人'),
  电子签名服务协议: signatureServiceAgreement,
  数字证书服务协议: certificateServiceAgreement,
}

/** The paragraphs of an agreement as plain text for its PDF file, without the title. */
export const agreementParagraphs = (name: string): string[] | undefined =>
  texts[name]?.()
    .replace(/<h2.*?<\/h2>/, '')
    .replace(/<\/td><td/g, '</td>：<td')
    .split(/<\/(?:tr|h3|p)>/)
    .map((part) => part.replace(/<[^>]*>/g, '').trim())
    // The date is shown in the list of signed agreements.
    .filter((part) => part && !part.startsWith('签署日期'))
