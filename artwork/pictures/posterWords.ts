import { at, fill, letters, linear, over, picture } from '../kit'

// Lettering of the poster that shows what an advisor has achieved. Its ground is dark.

const shine = linear(['#FFF6D8', '#F0CF85'], 90)

/**
 * `width` is in pixels of the poster, which is 1080 wide. Pictures have three pixels to a unit, so this takes a third.
 */
const title = (key: string, width: number, text: string) =>
  picture(key, width / 3, 71 / 3, letters(text, { size: width / 3 / text.length, color: shine }))

const opinion = (key: string, first: string, second: string) =>
  picture(
    key,
    335,
    78,
    over(
      fill(linear(['#1F1B29/0', '#1F1B29/0.85', '#1F1B29/0.95'], 90)),
      at(8, 6, 40, 40, letters('“', { size: 46, color: '#F0CF8566' })),
      at(0, 16, 335, 20, letters(first, { size: 15, weight: 600, color: '#F6E4B4', spacing: 1 })),
      at(0, 42, 335, 18, letters(second, { size: 13, weight: 400, color: '#E4C79B', spacing: 1 })),
    ),
  )

export const pictures = [
  title('icTitleOne', 455, '累计服务好友数'),
  title('icTitleOneCompliance', 397, '累计邀请好友'),
  title('icTitleTwo', 453, '累计为好友盈利'),
  title('icTitleTwoCompliance', 356, '好友满意度'),
  title('icTitleThree', 488, '累计新增资产规模'),
  title('icTitleThreeCompliance', 357, '好友热力值'),

  opinion('icOpinionOne', '专业是底气，陪伴是温度', '每一份信任，都值得认真对待'),
  opinion('icOpinionTwo', '把时间交给长期，把计划交给专业', '与好友一起，慢慢变富'),
  opinion('icOpinionThree', '懂市场，更懂每一个家庭', '用心规划，稳稳前行'),
]
