import { type Area, anyone, ok, refuse } from '../area'
import { findAdvisor } from '../data/advisors'
import { cardOf, impressionLabels, showCard } from '../data/cards'

/** Replaces the fields that were sent. */
function update<Name extends string>(fields: Record<Name, string>, sent: Record<string, string>) {
  for (const name of Object.keys(fields) as Name[]) fields[name] = sent[name] ?? fields[name]
}

type SentLabel = { ID?: number | string; status?: number }

/** An advisor's business card. */
export const area: Area = {
  rest: {
    '/wd/MorningPaper/queryPersonInfo': ({ advisor }) => ok({ personInfoMap: showCard(advisor) }),
    '/wd/MorningPaper/updatePersonInfo': ({ advisor, params }) => {
      update(cardOf(advisor).fields, params)
      return ok()
    },
    '/wd/MorningPaper/querySocialInfoByIndex': ({ advisor }) => ok(cardOf(advisor).social),
    '/wd/MorningPaper/saveSocialInfo': ({ advisor, params }) => {
      update(cardOf(advisor).social, params)
      return ok()
    },

    '/wd/impressionlabel/showImpressionLabelEdit': ({ advisor }) =>
      ok(
        impressionLabels.map(({ id, name, type }) => ({
          ID: id,
          LABLE_NAME: name,
          LABLE_TYPE: type,
          status: cardOf(advisor).labelIds.includes(id) ? 1 : 0,
        })),
      ),
    /** The whole list is sent; the chosen labels have status 1. */
    '/wd/impressionlabel/addDeleteImpressionLabel': ({ advisor, json }) => {
      const { datas } = (json ?? {}) as { datas?: SentLabel[] }
      if (!Array.isArray(datas)) return refuse('标签有误')
      cardOf(advisor).labelIds = datas.filter(({ status }) => status === 1).map(({ ID }) => Number(ID))
      return ok()
    },
  },
  paths: {
    /** The card's web page for friends. */
    '/wechat/texts/card/:id': anyone(({ params }) => {
      const { NICK_NAME, USER_CNAME, INTRODUCTION } = showCard(findAdvisor(params.id!) ?? refuse('名片不存在'))
      return { title: NICK_NAME || USER_CNAME, text: INTRODUCTION }
    }),
  },
}
