import { WXScene } from '@/platform/wechat'
import { shareWebpage } from '@/web/shareWebpage'
import { HealthCardType } from './healthCards'

type CardShare = { title: string; description: string; webpageUrl: string }

/** Sends a card's page to a friend. */
export const shareCard = (share: CardShare) => shareWebpage(share, WXScene.Session)

export const shareTitle = (type: string) =>
  type === HealthCardType.Accompany ? '您的专属陪诊卡权益' : '您的专属洁牙卡权益'

/** Texts to choose from for a card that is given away. */
export const blessings = (type: string) =>
  type === HealthCardType.Accompany
    ? [
        '送您一张陪诊卡，替您跑腿，为您分忧！',
        '送您一张陪诊卡，全程陪护，温暖服务！',
        '送您一张陪诊卡，为您的健康保驾护航！',
        '送您一张陪诊卡，陪伴是一份无言的关爱！',
        '送您一张陪诊卡，感谢您一直以来对我工作的支持！',
      ]
    : [
        '送您一张洁牙卡，健康生活，从齿开始！',
        '送您一张洁牙卡，您每一次微笑都让我感受到无比的信任！',
        '送您一张洁牙卡，为您的笑容增添光彩！',
        '送您一张洁牙卡，闪耀您的笑容！',
        '送您一张洁牙卡，感谢您一直以来对我工作的支持！',
      ]

/** The text for a card that is shared again. */
export const usualBlessing = (type: string) => blessings(type)[type === HealthCardType.Accompany ? 1 : 2] ?? ''
