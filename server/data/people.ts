/*
 * Invents people with matching name, pinyin, sex, birthday, phone and identity number. The name
 * lists are parsed once when the module loads. `createPerson` draws from the given dice and uses
 * `serial` for the numbers, so the caller has to hand out a different serial for each person.
 * `idCardNumber` then completes the identity number with its check digit.
 */
import { daysAgo } from './days'
import type { Dice } from './random'

export type Person = {
  name: string
  /** "shen yuan", for sorting by name. */
  pinyin: string
  isMale: boolean
  /** "YYYY-MM-DD". */
  birthday: string
  age: number
  phone: string
  /** A valid number, but of a region that doesn't exist. */
  idCard: string
}

/**
 * Each entry is the characters followed directly by their pinyin in small letters, with one space
 * between entries. `read` depends on this; surnames of two characters work as well.
 */
const surnames =
  '林lin 沈shen 程cheng 陆lu 温wen 贺he 苏su 江jiang 顾gu 宋song 许xu 叶ye 方fang 周zhou 陈chen 王wang 李li 张zhang 刘liu 杨yang 赵zhao 黄huang 吴wu 徐xu 孙sun 胡hu 朱zhu 高gao 何he 郭guo 马ma 罗luo 梁liang 谢xie 唐tang 韩han 冯feng 邓deng 曹cao 彭peng 曾zeng 萧xiao 田tian 董dong 潘pan 袁yuan 蒋jiang 蔡cai 余yu 杜du 戴dai 夏xia 钟zhong 汪wang 姜jiang 范fan 石shi 姚yao 谭tan 廖liao 邹zou 熊xiong 金jin 郝hao 孔kong 白bai 崔cui 康kang 毛mao 邱qiu 秦qin 史shi 侯hou 邵shao 孟meng 龙long 万wan 段duan 钱qian 汤tang 尹yin 易yi 常chang 武wu 乔qiao 赖lai 文wen 欧阳ouyang 司徒situ'
const female =
  '婉wan 清qing 书shu 瑶yao 若ruo 溪xi 思si 雨yu 晓xiao 梦meng 雅ya 静jing 诗shi 语yu 佳jia 怡yi 欣xin 悦yue 心xin 妍yan 芷zhi 兰lan 月yue 琳lin 慧hui 敏min 淑shu 芳fang 丽li 秀xiu 玉yu 蓉rong 云yun 霞xia 燕yan 萍ping 洁jie 颖ying 晴qing 宁ning'
const male =
  '一yi 舟zhou 砚yan 川chuan 予yu 安an 子zi 轩xuan 浩hao 然ran 宇yu 航hang 俊jun 杰jie 志zhi 远yuan 明ming 哲zhe 文wen 博bo 建jian 国guo 卫wei 东dong 海hai 涛tao 伟wei 强qiang 军jun 磊lei 鹏peng 飞fei 天tian 佑you 立li 诚cheng 嘉jia 树shu 启qi 正zheng'

type Character = { sign: string; sound: string }
const read = (list: string): Character[] =>
  list.split(' ').map((each) => ({ sign: each.replace(/[a-z]/g, ''), sound: each.replace(/[^a-z]/g, '') }))
const characters = { surnames: read(surnames), female: read(female), male: read(male) }

/** `serial` makes the phone number unique. */
export function createPerson(dice: Dice, serial: number): Person {
  const isMale = dice.happens(0.46)
  const given = isMale ? characters.male : characters.female
  const first = dice.pick(given)
  const signs = [dice.pick(characters.surnames), first]
  // A second character in 82 of 100 cases. The first is left out of the choice, so it is never
  // doubled.
  if (dice.happens(0.82)) signs.push(dice.pick(given.filter((each) => each !== first)))
  const age = dice.int(24, 68)
  // Leap days aren't counted, so the person may be a year younger than the number drawn: 40 * 365
  // days fall ten short of 40 years. The age is therefore calculated again from the birthday.
  const birthday = daysAgo(age * 365 + dice.int(0, 364))
  // 7919 shares no factor with 1e8, so phone numbers repeat only after 1e8 serials; serial 1 ends
  // in 20487919. The identity number gets an odd serial for men and an even one for women, at most
  // 998, so three digits suffice.
  return {
    name: signs.map(({ sign }) => sign).join(''),
    pinyin: `${signs[0]!.sound} ${signs
      .slice(1)
      .map(({ sound }) => sound)
      .join('')}`,
    isMale,
    birthday: birthday.format('YYYY-MM-DD'),
    age: daysAgo(0).diff(birthday, 'year'),
    phone: `168${String((serial * 7919 + 20_480_000) % 1e8).padStart(8, '0')}`,
    idCard: idCardNumber(birthday.format('YYYYMMDD'), (serial % 499) * 2 + (isMale ? 1 : 2)),
  }
}

/** The last character is the check digit, which the app tests. */
function idCardNumber(birthday: string, serial: number): string {
  // Six digits for the region, eight for the birthday and three for the serial make the 17 that
  // the weights need.
  const digits = `990101${birthday}${String(serial).padStart(3, '0')}`
  const weights = [7, 9, 10, 5, 8, 4, 2, 1, 6, 3, 7, 9, 10, 5, 8, 4, 2]
  const sum = weights.reduce((total, weight, position) => total + weight * Number(digits[position]), 0)
  // The remainder selects the character: 0 gives "1", 2 gives "X", 10 gives "2".
  return digits + '10X98765432'[sum % 11]
}
